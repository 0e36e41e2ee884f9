/*
 * Loads the meeting settings of the open event, keeps the edits in one form and shares that form
 * with two screens through a provider. The header buttons live here and not in the screens, so
 * saving and cancelling act on the edits from either. Data runs from the query into the form, and
 * from the form's submit into the mutation; leaving the stack follows only a successful save or a
 * cancel.
 */
import { StyleSheet } from 'react-native';
import { failureText } from '@/api/failures';
import { PrimaryAccessibilityButton } from '@/components/buttons/PrimaryAccessibilityButton';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { BackButton } from '@/components/headers/BackButton';
import { withCustomHeader } from '@/components/headers/CustomHeader';
import { ThemeStatusBar } from '@/components/screen/ThemeStatusBar';
import { HeaderLogo } from '@/events/embeds/HeaderLogo';
import { eventIdSelector } from '@/foundation/event/selectors';
import { useOnFailure } from '@/foundation/hooks/useOnFailure';
import { createStack } from '@/foundation/navigation/createStack';
import type { MeetingsSettingsRoutes } from '@/foundation/navigation/routes';
import type { OfScreen } from '@/foundation/navigation/types';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { meetingSettings } from '@/foundation/texts';
import { useTheme } from '@/foundation/theme/useTheme';
import { showToast } from '@/foundation/toast';
import {
  SettingsFormProvider,
  useSettingsForm,
} from '@/meetings/components/settings/useSettingsForm';
import { MeetingsAvailabilityScreen } from '@/meetings/screens/MeetingsAvailabilityScreen';
import { MeetingsSettingsScreen } from '@/meetings/screens/MeetingsSettingsScreen';
import {
  useGetMeetingSettingsQuery,
  useUpdateMeetingSettingsMutation,
} from '@/meetings/services/meetingSettingsApi';

const Stack = createStack<MeetingsSettingsRoutes>();

/**
 * Settings already in the cache are asked for anew when the stack mounts or the event changes.
 */
const refetching = {
  refetchOnFocus: true,
  refetchOnMountOrArgChange: true,
};

/** How the person wants to meet others at the open event. */
export function MeetingsSettingsStack({ navigation }: OfScreen) {
  const { backgroundSkinColor: backgroundColor } = useTheme().colors;
  const eventId = useStoreSelector(eventIdSelector);
  // currentData is empty while another event's settings are on their way, whereas data would still
  // hold those of the event before. Without an event id no request is made.
  const { currentData, error, isFetching, refetch } = useGetMeetingSettingsQuery(eventId, {
    ...refetching,
    skip: !eventId,
  });
  const [update, { isLoading: isSaving }] = useUpdateMeetingSettingsMutation();
  const form = useSettingsForm(currentData);

  useOnFailure(error, () => showToast(failureText(error)));

  async function save() {
    // When submit gives nothing, nothing is sent and the person stays on the page.
    const settings = form.submit();
    if (!settings) return;
    // The mutation resolves with an error field instead of rejecting, so no try is needed. After a
    // failure the stack stays open with the edits in it.
    const answer = await update({ eventId, data: settings });
    if (answer.error) showToast(failureText(answer.error));
    else navigation.goBack();
  }

  function cancel() {
    // The edits are thrown away before leaving.
    form.reset();
    navigation.goBack();
  }

  // A failed query that is being fetched again doesn't count as loading, as long as its error
  // stands. The check of eventId in retry matters because refetch throws for a query that was
  // skipped and so never started.
  return (
    <SettingsFormProvider
      value={{ ...form, isLoading: isFetching && !error, retry: async () => eventId && refetch() }}
    >
      <ThemeStatusBar />
      <Stack.Navigator
        screenOptions={{
          ...withCustomHeader,
          headerTitle: () => <HeaderLogo />,
          contentStyle: { backgroundColor },
        }}
      >
        <Stack.Screen
          name="MeetingsSettingsScreen"
          component={MeetingsSettingsScreen}
          options={{
            headerLeft: () => (
              <TertiaryButtonVesk
                textButton={meetingSettings.settingsCancelButton}
                marginLeft={-6} // its word stands at the margin, and its tint reaches beyond
                disabled={isSaving}
                onPress={cancel}
              />
            ),
            // Saving is blocked while a save is under way, which prevents a second one, and while
            // nothing differs from what was loaded.
            headerRight: () => (
              <PrimaryAccessibilityButton
                text={meetingSettings.settingsSaveButton}
                disabled={isSaving || !form.hasChanges}
                isLoading={isSaving}
                onPress={save}
                style={styles.save}
              />
            ),
          }}
        />
        <Stack.Screen
          name="MeetingsAvailabilityScreen"
          component={MeetingsAvailabilityScreen}
          options={(screen) => ({
            // This goes back with the inner screen's navigation, to the settings page. The outer
            // navigation used by save and cancel would leave the whole stack.
            headerLeft: () => <BackButton onPress={() => screen.navigation.goBack()} />,
          })}
        />
      </Stack.Navigator>
    </SettingsFormProvider>
  );
}

const styles = StyleSheet.create({ save: { height: 32, paddingHorizontal: 16 } });
