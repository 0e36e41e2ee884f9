import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/components/text/Text';
import { COUNTER_RED, WHITE } from '@/foundation/theme/colors';
import { ICON_SIZE_CURRENT } from '@/foundation/theme/sizes';
import { T80 } from '@/foundation/theme/textStyles';

type Props = { pendingInvitesNumber: number; style?: StyleProp<ViewStyle> };

export const PendingInvitesCounter = ({ pendingInvitesNumber, style }: Props) => (
  <View style={[styles.disc, style]}>
    <Text style={[T80, styles.number]}>{pendingInvitesNumber}</Text>
  </View>
);

const styles = StyleSheet.create({
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: ICON_SIZE_CURRENT,
    height: ICON_SIZE_CURRENT,
    borderRadius: ICON_SIZE_CURRENT / 2,
    backgroundColor: COUNTER_RED,
  },
  number: { color: WHITE },
});
