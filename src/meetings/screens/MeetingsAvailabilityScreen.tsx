/*
 * Lets the person edit the time slots of each scheduling day, one picker per day. Settings, faults
 * and the change handler come from useSharedSettingsForm, which the meetings settings screen calls
 * as well, and no state is kept here. An edit goes back to the form as the day's position together
 * with the changed day.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ErrorBoundaryWithNavigation } from '@/components/screen/ErrorBoundaryWithNavigation';
import { Text } from '@/components/text/Text';
import { errors, meetingSettings } from '@/foundation/texts';
import {
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { T40, T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { FormStateWrapper } from '@/meetings/components/settings/FormStateWrapper';
import { TimeSlotsPicker } from '@/meetings/components/settings/TimeSlotsPicker';
import { useSharedSettingsForm } from '@/meetings/components/settings/useSettingsForm';

/**
 * Kept apart from the exported screen so that its hooks run below the error boundary, which
 * catches only what its children throw.
 */
function MeetingsAvailability() {
  const { mainTitleColor, mainTextColor } = useTheme().colors;
  // Added to the padding of the list, so that the last picker can be scrolled clear of the
  // device's bottom edge.
  const { bottom } = useSafeAreaInsets();
  const { settings, faults, timeZone, isLoading, changeDay } = useSharedSettingsForm();
  // Faults and changes are matched to days by index, so this list must keep the form's order:
  // sorting or filtering it here would edit the wrong day. It is also empty while there are no
  // settings, which makes hasEventEnded true then too; isLoading and isEmpty tell the wrapper
  // those cases apart.
  const days = settings?.schedulingHours ?? [];

  return (
    <View style={styles.page}>
      <View style={styles.head}>
        <Text role="heading" style={[T40, { color: mainTitleColor }]}>
          {meetingSettings.availabilityTitle}
        </Text>
        <Text style={[T71, { color: mainTextColor }]}>
          {meetingSettings.availabilityDescription}
        </Text>
      </View>
      <FormStateWrapper isLoading={isLoading} isEmpty={!settings} hasEventEnded={days.length === 0}>
        <ScrollView
          contentContainerStyle={[styles.days, { paddingBottom: bottom + VERTICAL_MARGIN_CURRENT }]}
        >
          {days.map((day, index) => (
            <TimeSlotsPicker
              key={day.date}
              day={day}
              timeZone={timeZone}
              faults={faults[index]}
              onChange={(changed) => changeDay(index, changed)}
            />
          ))}
        </ScrollView>
      </FormStateWrapper>
    </View>
  );
}

/** At which times of the event's days others may ask to meet the person. */
export const MeetingsAvailabilityScreen = () => (
  <ErrorBoundaryWithNavigation message={errors.generalError}>
    <MeetingsAvailability />
  </ErrorBoundaryWithNavigation>
);

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: VERTICAL_MARGIN_CURRENT },
  head: {
    gap: VERTICAL_MARGIN_CURRENT / 2,
    paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT,
    paddingBottom: VERTICAL_MARGIN_CURRENT,
  },
  days: {
    gap: 2 * VERTICAL_MARGIN_CURRENT,
    paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT,
  },
});
