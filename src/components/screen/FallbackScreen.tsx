/*
 * Shows an apology with hints and one button that leads out of the failed screen. Whether there is
 * a way back is asked once, when the screen mounts, and that answer picks both the button's label
 * and its action. Without `navigation`, as outside a screen, the answer is no and the button logs
 * out.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { SecondaryAccessibilityButton } from '@/components/buttons/SecondaryAccessibilityButton';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/text/Text';
import { onError } from '@/foundation/errors/onError';
import { logout } from '@/foundation/identity/logout';
import type { RootNavigation } from '@/foundation/navigation/types';
import { fallbackScreen } from '@/foundation/texts';
import { T40, T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

/**
 * Just the two methods in use, so a caller can hand over a plain object in place of a whole
 * navigation.
 */
type Props = { navigation?: Pick<RootNavigation, 'canGoBack' | 'goBack'> };

/** In place of a screen that failed: back to the one before, or a new login. */
export function FallbackScreen({ navigation }: Props) {
  const { colors } = useTheme();
  const color = colors.mainTitleColor;
  // Decided once, so that the button does what it says.
  const [canGoBack] = useState(() => navigation?.canGoBack() ?? false);
  // The button doesn't wait for the logout, so a rejection has to be caught here; otherwise it
  // would go unhandled.
  const leave = () =>
    canGoBack ? navigation?.goBack() : logout().catch((error) => onError({ error }));

  // Each hint's text is also its key, so the three texts must differ from one another.
  return (
    <SafeAreaView style={[styles.screen, { backgroundColor: colors.backgroundSkinColor }]}>
      <Picture source={require('@/assets/images/error.png')} style={styles.picture} />
      <Text role="heading" style={[T40, styles.text, { color }]}>
        {fallbackScreen.title}
      </Text>
      <View style={styles.hints}>
        {[fallbackScreen.optionsTitle, fallbackScreen.optionFirst, fallbackScreen.optionSecond].map(
          (hint) => (
            <Text key={hint} style={[T71, styles.text, { color }]}>
              {hint}
            </Text>
          ),
        )}
      </View>
      <SecondaryAccessibilityButton
        text={canGoBack ? fallbackScreen.goBack : fallbackScreen.login}
        onPress={leave}
        style={styles.button}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32 },
  picture: { width: 256, height: 192, marginBottom: 16 },
  text: { textAlign: 'center' },
  hints: { gap: 8, marginTop: 16, marginBottom: 32 },
  button: { minWidth: 180 },
});
