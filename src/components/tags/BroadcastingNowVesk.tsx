import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { Text } from '@/components/text/Text';
import { agenda } from '@/foundation/texts';
import { INDICATOR_COLOR_CURRENT, WHITE } from '@/foundation/theme/colors';
import { CARD_BORDER_SMALL_CURRENT } from '@/foundation/theme/sizes';
import { T70 } from '@/foundation/theme/textStyles';

type Props = { style?: StyleProp<ViewStyle>; iconSize?: number; textStyle?: StyleProp<TextStyle> };

/** The badge of a session that is running. */
export const BroadcastingNowVesk = ({ style, iconSize = 10, textStyle }: Props) => (
  <View style={[styles.badge, style]}>
    <CustomIcon name="Broadcasting_circle" size={iconSize} color={WHITE} />
    <Text style={[T70, textStyle, styles.text]}>{agenda.broadcastingNow}</Text>
  </View>
);

const styles = StyleSheet.create({
  badge: {
    ...CARD_BORDER_SMALL_CURRENT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 28,
    paddingHorizontal: 8,
    backgroundColor: INDICATOR_COLOR_CURRENT,
  },
  text: { color: WHITE },
});
