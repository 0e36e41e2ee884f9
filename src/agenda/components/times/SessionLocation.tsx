import { StyleSheet } from 'react-native';
import type { DecoratedSession } from '@/agenda/types';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { Text } from '@/components/text/Text';
import {
  TARVOMAIN_SMALL_TEXT_COLOR_CURRENT,
  TERTIARY_TEXT_COLOR_CURRENT,
} from '@/foundation/theme/colors';
import { ICON_SMALL_SIZE_CURRENT } from '@/foundation/theme/sizes';
import { T81 } from '@/foundation/theme/textStyles';

type Props = {
  location: DecoratedSession['location'];
  iconColor?: string;
  textColor?: string;
};

/** Where a session takes place. */
export const SessionLocation = ({
  location: { location, sublocation },
  iconColor = TERTIARY_TEXT_COLOR_CURRENT,
  textColor = TARVOMAIN_SMALL_TEXT_COLOR_CURRENT,
}: Props) => (
  <Text numberOfLines={2} style={[T81, styles.line, { color: textColor }]}>
    <CustomIcon name="map-pin-line-vesk" size={ICON_SMALL_SIZE_CURRENT} color={iconColor} />
    {` ${sublocation ? `${location}, ${sublocation}` : location}`}
  </Text>
);

const styles = StyleSheet.create({ line: { marginBottom: 12 } });
