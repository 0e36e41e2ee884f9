import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { T60 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { PendingInvitesCounter } from '@/meetings/components/invites/PendingInvitesCounter';

/** A title with the number of invitations that wait for an answer. */
export function CountedTitle({ title, count }: { title: string; count: number }) {
  const { mainTitleColor } = useTheme().colors;
  return (
    <View style={styles.row}>
      <Text role="heading" style={[T60, { color: mainTitleColor }]}>
        {title}
      </Text>
      {count > 0 ? <PendingInvitesCounter pendingInvitesNumber={count} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 8 } });
