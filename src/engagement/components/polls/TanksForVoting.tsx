/*
 * Thanks the person once the answers are sent, names the sponsor if there is a logo, and offers
 * the ways on. Both buttons end in completeSubmission, with true for the results and false for the
 * way back. The page ignores touches at first, until a timer sets isReady.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PrimaryAccessibilityButton } from '@/components/buttons/PrimaryAccessibilityButton';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { Text } from '@/components/text/Text';
import { SaluteVesk } from '@/engagement/components/polls/SaluteVesk';
import { useOrientationChange } from '@/foundation/hooks/useOrientationChange';
import { useTimeout } from '@/foundation/hooks/useTimeout';
import { polls } from '@/foundation/texts';
import {
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { T40, T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { Logo } from '@/partners/embeds/Logo';
import type { Partner } from '@/partners/types';

type Props = {
  /** Whether the results are wanted, or the list of polls. */
  completeSubmission: (wantsResults: boolean) => void;
  /**
   * When false, going back is the only button.
   */
  canViewResults?: boolean;
  sponsor?: Partner;
};

/** Milliseconds in which the second half of a double tap on "Submit" comes. It presses nothing here. */
const DOUBLE_TAP = 400;

/** After the last answer. */
export function TanksForVoting({ completeSubmission, canViewResults = false, sponsor }: Props) {
  const { mainTitleColor, mainTextColor: color } = useTheme().colors;
  const { SCREEN_WIDTH } = useOrientationChange();
  // Takes the place of the page's general padding at the bottom, so the last button stays clear of
  // the device's inset.
  const paddingBottom = useSafeAreaInsets().bottom + VERTICAL_MARGIN_CURRENT;
  // A sponsor without a logo is treated like none: the words above the logo are left out too.
  const logo = sponsor?.['logo-url'];
  // On a screen 400 wide the logo may take 268 by 107.2.
  const maxWidth = 0.67 * SCREEN_WIDTH;
  // Starts as false with each mounting, so the wait applies every time the page appears.
  const [isReady, setIsReady] = useState(false);
  useTimeout(() => setIsReady(true), DOUBLE_TAP, true);
  // With pointerEvents at "none" neither the page nor anything in it takes a touch, so one switch
  // covers both buttons. Nothing looks different meanwhile.
  return (
    <View style={[styles.page, { paddingBottom, pointerEvents: isReady ? 'auto' : 'none' }]}>
      <View style={styles.middle}>
        <SaluteVesk />
        <Text role="heading" style={[T40, { color: mainTitleColor }]}>
          {polls.thanks}
        </Text>
        <View>
          <Text style={[T71, styles.words, { color }]}>{polls.thankYou1}</Text>
          <Text style={[T71, styles.words, { color }]}>{polls.thankYou2}</Text>
        </View>
        {logo ? (
          <View style={styles.sponsor}>
            <Text style={[T71, { color }]}>{polls.SponsoredBy}</Text>
            <Logo address={logo} maxWidth={maxWidth} maxHeight={0.4 * maxWidth} />
          </View>
        ) : null}
      </View>
      {canViewResults ? (
        <PrimaryAccessibilityButton
          text={polls.viewResults}
          onPress={() => completeSubmission(true)}
        />
      ) : null}
      <TertiaryButtonVesk textButton={polls.goBack} onPress={() => completeSubmission(false)} />
    </View>
  );
}

/**
 * The middle part takes all free height, which pushes the buttons to the bottom edge.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    gap: VERTICAL_MARGIN_CURRENT / 2,
    padding: HORIZONTAL_SCREEN_MARGIN_CURRENT,
  },
  middle: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: VERTICAL_MARGIN_CURRENT,
  },
  words: { textAlign: 'center' },
  sponsor: { alignItems: 'center', gap: 8, marginTop: VERTICAL_MARGIN_CURRENT },
});
