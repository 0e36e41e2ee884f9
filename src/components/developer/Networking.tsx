import { useEffect, useState } from 'react';
import { StyleSheet, Switch, View } from 'react-native';
import { TRACING_SWITCH } from '@/api/callTracing';
import { Text } from '@/components/text/Text';
import { asyncStorageSafeGet, asyncStorageSafeSet } from '@/foundation/storage/safeStorage';
import { GREY_300, SUCCESS_GREEN, WHITE } from '@/foundation/theme/colors';
import { SECONDARY_BORDER_RADIUS } from '@/foundation/theme/sizes';
import { T60, T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { restartApp } from '@/platform/restart';

const TITLE = 'Start Profile';

/** Switches the box with the app's calls on or off, from the next start on: at once. */
export function Networking() {
  const { colors } = useTheme();
  const [isOn, setIsOn] = useState<boolean>();

  useEffect(() => {
    asyncStorageSafeGet(TRACING_SWITCH).then((stored) => setIsOn(Boolean(stored)));
  }, []);

  async function toggle(value: boolean) {
    setIsOn(value);
    await asyncStorageSafeSet(TRACING_SWITCH, value);
    await restartApp();
  }
  return (
    <View style={styles.page}>
      <View style={styles.card}>
        <Text style={T60}>{TITLE}</Text>
        {isOn === undefined ? null : (
          <Switch
            aria-label={TITLE}
            value={isOn}
            onValueChange={toggle}
            trackColor={{ false: GREY_300, true: SUCCESS_GREEN }}
          />
        )}
      </View>
      <Text style={[T71, { color: colors.mainTextColor }]}>
        Api calls will appear in floatings box
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16, padding: 16 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 16,
    ...SECONDARY_BORDER_RADIUS,
    backgroundColor: WHITE,
  },
});
