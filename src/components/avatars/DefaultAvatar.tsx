import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { Text } from '@/components/text/Text';
import { DEFAULT_AVATAR_COLOR, WHITE } from '@/foundation/theme/colors';
import {
  H1_24_LANORD_MEDIUM,
  T20_MEDIUM,
  T50_MEDIUM,
  T71_LANORD_MEDIUM,
} from '@/foundation/theme/textStyles';
import { getFirstLetter } from '@/foundation/utilities/names';

type Props = {
  size?: number;
  firstName?: string | null;
  lastName?: string | null;
  style?: StyleProp<ViewStyle>;
};

function textStyleFor(size: number) {
  if (size <= 40) return T71_LANORD_MEDIUM;
  if (size <= 60) return T50_MEDIUM;
  return size <= 80 ? H1_24_LANORD_MEDIUM : T20_MEDIUM;
}

/** The initials of a person without a picture. One letter alone would say little: a figure stands in. */
export function DefaultAvatar({ size = 120, firstName, lastName, style }: Props) {
  const initials = [firstName, lastName].map(getFirstLetter);
  return (
    <View style={[styles.circle, { width: size, height: size, borderRadius: size / 2 }, style]}>
      {initials.every(Boolean) ? (
        <Text style={[textStyleFor(size), styles.initials]}>{initials.join('')}</Text>
      ) : (
        <CustomIcon name="user-line-vesk" size={size / 2} color={WHITE} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: DEFAULT_AVATAR_COLOR,
  },
  initials: { color: WHITE },
});
