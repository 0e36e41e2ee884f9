import { StyleSheet, View } from 'react-native';
import { FIELD_TYPE_COMPONENT } from '@/community/components/contactCard/fieldPreviews';
import type { ContactCardField } from '@/community/types';
import { Text } from '@/components/text/Text';
import { T60 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

/** The fields of a contact card, one below the other. */
export function DynamicPersonDetails({ person }: { person: ContactCardField[] }) {
  const { mainTitleColor, mainTextColor } = useTheme().colors;
  return person.map(({ key, type, displayName, value }) => {
    const Preview = FIELD_TYPE_COMPONENT[type];
    if (!Preview) return null;
    return (
      <View key={key} style={styles.field}>
        <Text style={[T60, { color: mainTitleColor }]}>{displayName}</Text>
        <Preview value={value} keyName={key} textColor={mainTextColor} />
      </View>
    );
  });
}

const styles = StyleSheet.create({ field: { gap: 12, marginBottom: 24 } });
