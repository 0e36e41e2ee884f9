/*
 * Shows a row of icon links, one for each social network that a person has given. A press hands
 * the address or handle, together with the matching analytics callback, to a helper from
 * `profileLinks`, which does the rest. The component itself neither opens links nor calls the
 * callbacks.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { GlyphName } from '@/assets/icons/glyphs';
import { PressArea } from '@/components/buttons/PressArea';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import {
  viewFacebookUserProfile,
  viewLinkedinUserProfile,
  viewTwitterProfilePage,
} from '@/foundation/links/profileLinks';
import { PRESSED_OPACITY } from '@/foundation/theme/colors';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT, ICON_SIZE_CURRENT } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';

/** Each runs before its link opens. */
export type AnalyticsCallbacks = {
  viewWebsite?: () => void;
  viewFacebookPage?: () => void;
  viewLinkedinPage?: () => void;
  viewTwitterPage?: () => void;
};

/**
 * For each network, null, undefined and an empty string mean the same: no button.
 */
type Props = {
  linkedinUrl?: string | null;
  facebookUrl?: string | null;
  twitterHandle?: string | null;
  analyticsCallbacks?: AnalyticsCallbacks;
  style?: StyleProp<ViewStyle>;
};

/** The ways to somebody's pages in the social networks. */
export function SocialBar({
  linkedinUrl,
  facebookUrl,
  twitterHandle,
  analyticsCallbacks = {},
  style,
}: Props) {
  const { colors } = useTheme();
  // When no callbacks are given, the default `{}` makes these undefined, and they are passed on
  // like that.
  const { viewFacebookPage, viewLinkedinPage, viewTwitterPage } = analyticsCallbacks;
  // Makes one link. The icon has no words beside it, so `label` is all that a screen reader gets.
  // The glyph is drawn at 1.75 times the usual size: 24 would become 42.
  const button = (label: string, name: GlyphName, open: () => void) => (
    <PressArea
      role="link"
      aria-label={label}
      onPress={open}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <CustomIcon name={name} size={ICON_SIZE_CURRENT * 1.75} color={colors.mainTitleColor} />
    </PressArea>
  );
  // The order is fixed, whichever are present. With none of them, the empty bar is still drawn and
  // keeps its top margin of 16.
  return (
    <View style={[styles.bar, style]}>
      {facebookUrl
        ? button('Facebook', 'fb-circle-fill-vesk', () =>
            viewFacebookUserProfile(viewFacebookPage, facebookUrl),
          )
        : null}
      {linkedinUrl
        ? button('LinkedIn', 'linkedin-circle-fill-vesk', () =>
            viewLinkedinUserProfile(viewLinkedinPage, linkedinUrl),
          )
        : null}
      {twitterHandle
        ? button('X', 'x-circle-fill-vesk', () =>
            viewTwitterProfilePage(viewTwitterPage, twitterHandle),
          )
        : null}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: 16,
    marginTop: 16,
    paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT,
  },
  pressed: { opacity: PRESSED_OPACITY },
});
