/*
 * Shows a still page with the brand, a heading and the app's version at the bottom. The brand
 * comes from the event group's configuration in the store and falls back from picture to name.
 * Colours come from the theme, except that the background is the app's own outside a white label
 * build.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AppVersion } from '@/components/AppVersion';
import { Text } from '@/components/Text';
import { AppConfig } from '@/foundation/configuration/appConfig';
import { WhiteLabelConfig } from '@/foundation/configuration/whiteLabelConfig';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { login } from '@/foundation/texts';
import { BACKGROUND_COLOR_CURRENT } from '@/foundation/theme/colors';
import {
  BRAND_LOGO_SIZE,
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { T30, T60 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

/** The group's picture, or the app's name where there is none to show. */
function Brand() {
  const { colors } = useTheme();
  // Holds the address that failed rather than a plain flag, so a different logo gets its own
  // chance. If "a" fails, the name shows; once mainIcon becomes "b", the two differ and the
  // picture is tried again.
  const [failedLogo, setFailedLogo] = useState<string>();
  const logo = useStoreSelector((state) => state.eventGroupConfig.mainIcon);
  // The || also replaces an empty name, which ?? would let through.
  const name = useStoreSelector((state) => state.eventGroupConfig.appName) || AppConfig.appName;
  // A missing or empty logo goes straight to the name, without an attempt to load it.
  if (logo && logo !== failedLogo) {
    return (
      <Image
        source={{ uri: logo }}
        alt={name}
        resizeMode="contain"
        style={styles.logo}
        onError={() => setFailedLogo(logo)}
      />
    );
  }
  return <Text style={[T30, { color: colors.mainTitleColor }]}>{name}</Text>;
}

export function AppLevelLogin() {
  const { colors } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const backgroundColor = WhiteLabelConfig.isWL
    ? colors.backgroundSkinColor
    : BACKGROUND_COLOR_CURRENT;
  // The larger of inset and margin applies, not their sum: with a margin of 16, an inset of 34
  // gives 34 and an inset of 0 gives 16.
  return (
    <View style={[styles.page, { backgroundColor }]}>
      <View style={styles.content}>
        <Brand />
        <Text role="heading" style={[T60, styles.title, { color: colors.mainTitleColor }]}>
          {login.email}
        </Text>
      </View>
      <View style={{ paddingBottom: Math.max(bottom, VERTICAL_MARGIN_CURRENT) }}>
        <AppVersion />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT },
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2 * VERTICAL_MARGIN_CURRENT,
  },
  logo: { width: BRAND_LOGO_SIZE.maxWidth, height: BRAND_LOGO_SIZE.maxHeight },
  title: { textAlign: 'center' },
});
