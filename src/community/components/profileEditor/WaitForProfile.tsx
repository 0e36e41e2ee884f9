import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SkipProfile } from '@/community/components/profileEditor/SkipProfile';
import { RetryNotice } from '@/components/lists/RetryNotice';
import { Spinner } from '@/components/loaders/Spinner';
import { useLatest } from '@/foundation/hooks/useLatest';
import type { OfRoute } from '@/foundation/navigation/types';
import { editProfile } from '@/foundation/texts';
import { useTheme } from '@/foundation/theme/useTheme';
import { within } from '@/foundation/utilities/within';

/** Milliseconds for what entering the event has asked for already. */
const PAUSE = 3000;
/** Milliseconds after which nobody has to wait any longer. The editor comes all the same, with its profile. */
const PATIENCE = 5000;

type Props = OfRoute<'EditProfile'> & {
  /** Ends when the profile is there, or can't be had. */
  load: () => Promise<unknown>;
};

/** In place of an editor until there is a profile to edit. Without one, the event opens all the same. */
export function WaitForProfile({ navigation, route, load }: Props) {
  const { backgroundSkinColor: backgroundColor } = useTheme().colors;
  const [hasFailed, setHasFailed] = useState(false);

  async function ask() {
    setHasFailed(false);
    await within(PATIENCE, load());
    setHasFailed(true); // else the editor has taken its place
  }
  const latest = useLatest(ask);

  useEffect(() => {
    const timer = setTimeout(() => latest.current(), PAUSE);
    return () => clearTimeout(timer);
  }, [latest]);

  return (
    <View style={[styles.page, { backgroundColor }]}>
      {hasFailed ? (
        <RetryNotice title={editProfile.cannotLoad} onRetry={ask}>
          <SkipProfile navigation={navigation} route={route} />
        </RetryNotice>
      ) : (
        <Spinner loaderSize={{ width: 40, height: 40 }} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
