import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '@/components/text/Text';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { TARVOMAIN_TITLE_COLOR_CURRENT } from '@/foundation/theme/colors';
import { T60 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = {
  /** The group's own header text when left out; an empty one shows nothing. */
  headerText?: string;
  titleStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
};

export function HeaderTitleVesk({ headerText, titleStyle, style }: Props) {
  const color = useTheme().colors.mainTitleColor || TARVOMAIN_TITLE_COLOR_CURRENT;
  const groupText = useStoreSelector((state) => state.eventGroupConfig.headerText);
  const text = headerText ?? groupText;
  if (!text) return null;
  return (
    <View style={[styles.box, style]}>
      <Text
        role="heading"
        selectable
        numberOfLines={2}
        style={[T60, styles.text, titleStyle, { color }]}
      >
        {text}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  text: { textAlign: 'center' },
});
