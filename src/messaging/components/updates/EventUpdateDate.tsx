/*
 * Formats one timestamp in two parts, day and time, and draws nothing if it is not valid.
 */
import { Text } from '@/components/text/Text';
import { T80, T81 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { getDeviceTimeZone } from '@/foundation/time/deviceTimeZone';
import { formatDate } from '@/foundation/time/formatDate';
import { isTimeStampValid, type TimeValue } from '@/foundation/time/timestamps';

/** "Mar 07 at 3:05PM", on the device's clock. */
export function EventUpdateDate({ timestamp }: { timestamp: TimeValue }) {
  const { colors } = useTheme();
  if (!isTimeStampValid(timestamp)) return null;
  // Both parts go through this helper, so they share timestamp and time zone; being separate lets
  // the word between them have a style of its own.
  const text = (pattern: string) => formatDate(timestamp, pattern, getDeviceTimeZone());
  const color = { color: colors.mainTextColor };
  return (
    <Text style={[T80, color]}>
      {text('MMM DD')}
      <Text style={[T81, color]}> at </Text>
      {text('h:mmA')}
    </Text>
  );
}
