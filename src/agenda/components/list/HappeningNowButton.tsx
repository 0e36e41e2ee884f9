/*
 * Floats a button over the list while today's sessions are under way, and draws nothing otherwise.
 * The decision is made from the store and the clock together; what a press does is left to the
 * caller.
 */
import { StyleSheet } from 'react-native';
import {
  filterSessionsByTypeAndDaySelector,
  getIndexOfToday,
  type ListType,
} from '@/agenda/daySelectors';
import { getNarrowing } from '@/agenda/filterSelectors';
import { hasBegun } from '@/agenda/sessionWindow';
import { VeskPrimaryButton } from '@/components/buttons/VeskPrimaryButton';
import { FloatVesk } from '@/components/screen/FloatVesk';
import { usePeriodicRerender } from '@/foundation/hooks/usePeriodicRerender';
import type { RootState } from '@/foundation/store/types';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { agenda } from '@/foundation/texts';
import { useTheme } from '@/foundation/theme/useTheme';

/** Whether today's list has begun and hasn't ended. Whoever has narrowed it looks for other things. */
function isUnderWay(state: RootState, sessionsListIndex: ListType) {
  const selectedIndex = getIndexOfToday(state);
  // A negative index means that today isn't among the days.
  if (selectedIndex < 0 || getNarrowing(state)) return false;
  const sessions = filterSessionsByTypeAndDaySelector(state, { sessionsListIndex, selectedIndex });
  const now = Date.now();
  // One session that ends later is enough. At 1000, ends of 900 and 1100 count as under way; a
  // session without an end time is taken as 0 and can't keep the button up.
  return (
    hasBegun(sessions, now) && sessions.some(({ absoluteEndTime }) => (absoluteEndTime ?? 0) > now)
  );
}

/** Leads back to what is on, from wherever somebody has scrolled. */
export function HappeningNowButton(props: { listType: ListType; onPress: () => void }) {
  // Time passing changes nothing in the store, so without this the button would neither appear nor
  // go until something else caused a render.
  usePeriodicRerender(); // the hour decides too
  const { colors } = useTheme();
  if (!useStoreSelector((state) => isUnderWay(state, props.listType))) return null;
  return (
    <FloatVesk position={styles.place}>
      <VeskPrimaryButton
        text={agenda.onNow}
        onPress={props.onPress}
        backgroundColor={colors.mainColor}
        borderColor={colors.mainColor}
        buttonTextColor={colors.buttonTextColor}
        pressedDarken
        style={styles.button}
      />
    </FloatVesk>
  );
}

const styles = StyleSheet.create({
  place: { right: 16, bottom: 16 },
  button: { boxShadow: '0 2px 12px rgba(0, 0, 0, 0.25)' },
});
