import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import type { UserSettings } from '@/api/records/profiles';
import { updateProfileSettings } from '@/community/actions';
import { SettingCard } from '@/community/components/settings/SettingCard';
import { usePushSetting } from '@/community/components/settings/usePushSetting';
import { ErrorBoundaryWithNavigation } from '@/components/screen/ErrorBoundaryWithNavigation';
import { ScreenWithCustomHardwareBack } from '@/components/screen/ScreenWithCustomHardwareBack';
import { networkValidator } from '@/foundation/connection/connectivity';
import { useHasCachedEvent } from '@/foundation/event/selectors';
import { leaveToPreviousStack } from '@/foundation/navigation/previousStack';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { errors, settings as texts } from '@/foundation/texts';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { SystemButtons } from '@/platform/systemButtons';

/** A change shows at once, and no longer when it can't be saved. */
function useSettings() {
  const dispatch = useStoreDispatch();
  const saved = useStoreSelector((state) => state.settings.userProfileSettings);
  const [changes, setChanges] = useState<Partial<UserSettings>[]>([]);
  async function change(one: Partial<UserSettings>) {
    setChanges((others) => [...others, one]);
    const answer = await dispatch(updateProfileSettings(one));
    setChanges((all) => all.filter((other) => other !== one));
    return answer;
  }
  const settings: UserSettings = Object.assign({}, saved, ...changes);
  return { settings, change };
}

function Switches() {
  const hasEvent = useHasCachedEvent();
  const { settings, change } = useSettings();
  const push = usePushSetting(settings.notificationsPush, change);
  return (
    <ScrollView contentContainerStyle={styles.page}>
      {hasEvent ? (
        <>
          <SettingCard
            title={texts.receivePushTitle}
            note={texts.receivePushText}
            isOn={settings.profileViewPush}
            onChange={(profileViewPush) => networkValidator(() => change({ profileViewPush }))}
          />
          <SettingCard
            title={texts.shareProfileTitle}
            note={texts.shareProfileText}
            isOn={settings.profileViewActivity}
            onChange={(profileViewActivity) =>
              networkValidator(() => change({ profileViewActivity }))
            }
          />
        </>
      ) : null}
      <SettingCard title={texts.pushNotifications} isOn={push.isOn} onChange={push.change} />
      <SystemButtons />
    </ScrollView>
  );
}

/** What others may learn of the person, and what the person wants to hear of. */
export const Settings = () => (
  <ErrorBoundaryWithNavigation message={errors.generalError}>
    <ScreenWithCustomHardwareBack onBackPress={leaveToPreviousStack}>
      <Switches />
    </ScreenWithCustomHardwareBack>
  </ErrorBoundaryWithNavigation>
);

const styles = StyleSheet.create({
  page: { gap: 24, padding: HORIZONTAL_SCREEN_MARGIN_CURRENT },
});
