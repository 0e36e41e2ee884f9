import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { PressArea } from '@/components/buttons/PressArea';
import { Text } from '@/components/text/Text';
import { AppConfig } from '@/foundation/configuration/appConfig';
import { WhiteLabelConfig } from '@/foundation/configuration/whiteLabelConfig';
import { onError } from '@/foundation/errors/onError';
import { GREY_600 } from '@/foundation/theme/colors';
import { T81 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { device } from '@/platform/device';
import { links } from '@/platform/links';

type ElementProps = {
  redirectToStoreListing: () => void;
  isDisabled?: boolean;
  textStyle?: StyleProp<TextStyle>;
};

export function AppVersionElement({
  redirectToStoreListing,
  isDisabled = false,
  textStyle,
}: ElementProps) {
  const { colors } = useTheme();
  const color = WhiteLabelConfig.isWL ? colors.mainTextColor : GREY_600;
  return (
    <PressArea
      role="link"
      disabled={isDisabled}
      hitSlop={{ top: 13, bottom: 13, left: 13, right: 13 }}
      onPress={redirectToStoreListing}
      style={styles.line}
    >
      <Text style={[T81, styles.text, { color }, textStyle]}>{`v. ${device.appVersion}`}</Text>
    </PressArea>
  );
}

/** The app's version. Leads to its page in the store. */
export function AppVersion({ textStyle }: { textStyle?: StyleProp<TextStyle> }) {
  const packageId = WhiteLabelConfig.isWL ? device.packageId : WhiteLabelConfig.androidPackageName;
  const listing = `${AppConfig.playStoreWeb}/store/apps/details?id=${packageId}`;
  return (
    <AppVersionElement
      textStyle={textStyle}
      redirectToStoreListing={() => links.open(listing).catch((error) => onError({ error }))}
    />
  );
}

const styles = StyleSheet.create({
  line: { alignSelf: 'center' },
  text: { textAlign: 'center', textDecorationLine: 'underline' },
});
