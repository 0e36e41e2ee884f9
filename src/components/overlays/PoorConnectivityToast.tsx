/*
 * Renders two centred lines about a bad connection, parts of which become links where the platform
 * can open its network settings.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { onError } from '@/foundation/errors/onError';
import { errors } from '@/foundation/texts';
import { WHITE } from '@/foundation/theme/colors';
import { T71 } from '@/foundation/theme/textStyles';
import { openNetworkSettings } from '@/platform/networkSettings';

/**
 * The `?.` skips the whole chain, `catch` included, where the platform has no such function. A
 * failed opening goes to `onError` instead of staying an unhandled rejection.
 */
const openSettings = () => openNetworkSettings?.().catch((error) => onError({ error }));

/**
 * Without `openNetworkSettings` the words stay plain text within the line, so nothing is
 * underlined that couldn't be followed.
 */
const SettingsLink = ({ text }: { text: string }) =>
  openNetworkSettings ? (
    <Text role="link" style={styles.link} onPress={openSettings}>
      {text}
    </Text>
  ) : (
    text
  );

/** What the toast about lost calls says. Its links lead to the device's network settings. */
export const PoorConnectivityToast = () => (
  <View>
    <Text style={styles.line}>
      {errors.poorConnectivity1}
      <SettingsLink text={errors.poorConnectivity2} />
    </Text>
    <Text style={styles.line}>
      <SettingsLink text={errors.poorConnectivity3} />
      <SettingsLink text={errors.poorConnectivity4} />
    </Text>
  </View>
);

const styles = StyleSheet.create({
  line: { ...T71, color: WHITE, textAlign: 'center' },
  link: { textDecorationLine: 'underline' },
});
