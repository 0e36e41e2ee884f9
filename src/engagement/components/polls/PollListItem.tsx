/*
 * Draws a poll as a card with its name, a partner's logo and one button. The type sets the card's
 * size and the lines its name may take, while pollStatus sets the button's text and whether it can
 * be pressed. A press hands the whole poll to onPollAction, and where joining is asked for, a
 * notice below the disabled button leads to the community instead. Polls for which isHidden holds
 * give no card.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/PressArea';
import { PrimaryAccessibilityButton } from '@/components/buttons/PrimaryAccessibilityButton';
import { VeskPrimaryButton } from '@/components/buttons/VeskPrimaryButton';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { Text } from '@/components/text/Text';
import type { DecoratedPoll } from '@/engagement/types';
import { useOrientationChange } from '@/foundation/hooks/useOrientationChange';
import { polls } from '@/foundation/texts';
import { GREY_500 } from '@/foundation/theme/colors';
import {
  BUTTON_TOUCH_AREA_CURRENT,
  CARD_BORDER_CURRENT,
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  ICON_SMALL_SIZE_CURRENT,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { T50_MEDIUM, T60, T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { Logo } from '@/partners/embeds/Logo';
import type { Partner } from '@/partners/types';

/** A card of a session's row of polls, or of the polls tab. */
export const types = { SESSION_POLL: 'SESSION_POLL', TAB_POLL: 'TAB_POLL' } as const;

type Props = {
  poll: DecoratedPoll;
  /**
   * The card is memoised, so this and goToCommunity should stay the same functions between
   * renders. A new one each time would draw every card again.
   */
  onPollAction: (poll: DecoratedPoll) => void;
  goToCommunity: () => void;
  /**
   * Keyed by partner id.
   */
  sponsorsObj: Record<string, Partner>;
  type?: keyof typeof types;
};

/**
 * The share is of the screen's width: on a screen 400 wide the card gets 256. The height is fixed,
 * so cards side by side are level whatever they hold.
 */
const SESSION_CARD = { share: 0.64, height: 211 };
const LOGO_HEIGHT = 40;

/** Nobody could ever vote: the event has no community to join. */
export const isHidden = ({ privatePoll, isCommunityEnabled, pollStatus }: DecoratedPoll) =>
  privatePoll &&
  !isCommunityEnabled &&
  ([polls.takePoll, polls.noActiveYet] as string[]).includes(pollStatus.buttonText);

/**
 * Icon and text are one press target, made larger by the hitSlop. The underline marks it as a
 * link.
 */
const JoinNotice = ({ onPress }: { onPress: () => void }) => {
  const { mainTextColor } = useTheme().colors;
  return (
    <PressArea hitSlop={BUTTON_TOUCH_AREA_CURRENT} onPress={onPress} style={styles.notice}>
      <CustomIcon
        name="error-warning-line-vesk"
        size={ICON_SMALL_SIZE_CURRENT}
        color={mainTextColor}
      />
      <Text numberOfLines={2} style={[T71, styles.noticeText, { color: mainTextColor }]}>
        {polls.joinTheCommunityRequired}
      </Text>
    </PressArea>
  );
};

/** One poll, and what the person can do about it. */
export const PollListItem = memo(function PollListItem({
  poll,
  onPollAction,
  goToCommunity,
  sponsorsObj,
  type = types.SESSION_POLL,
}: Props) {
  const { colors } = useTheme();
  const { SCREEN_WIDTH } = useOrientationChange();
  const { name, partnerId, questions, pollStatus } = poll;
  // isHidden goes by the button's text, so a private poll without a community still gets its card
  // when the button says something else. The return has to stay below the hooks, which React needs
  // in the same order at each render.
  if (isHidden(poll)) return null;

  const isInTab = type === types.TAB_POLL;
  // In the tab the card spans the screen except for a margin on either side. With a width of 400
  // and margins of 16 that is 368.
  const width = isInTab
    ? SCREEN_WIDTH - 2 * HORIZONTAL_SCREEN_MARGIN_CURRENT
    : SESSION_CARD.share * SCREEN_WIDTH;
  // Undefined when there is no partner id, when the partner isn't in the record or when it has no
  // logo. The card then leaves the logo out.
  const logo = partnerId ? sponsorsObj[partnerId]?.['logo-url'] : undefined;
  // This alone turns the button off, even where buttonDisabled isn't set, and it also brings up
  // the notice.
  const asksToJoin = Boolean(pollStatus.joinCommunity);
  // Any one of three grounds turns the button off. A poll without questions is among them because
  // VotingWizard draws nothing for it.
  return (
    <View
      style={[
        styles.card,
        { width, backgroundColor: colors.backgroundCardsColor },
        !isInTab && styles.inSession,
      ]}
    >
      {name ? (
        <Text
          role="heading"
          aria-level={2}
          numberOfLines={isInTab ? 2 : 1}
          style={[isInTab ? T50_MEDIUM : T60, { color: colors.mainTitleColor }]}
        >
          {name}
        </Text>
      ) : null}
      {logo ? (
        <Logo
          address={logo}
          maxHeight={LOGO_HEIGHT}
          maxWidth={width - 2 * HORIZONTAL_SCREEN_MARGIN_CURRENT}
        />
      ) : null}
      {pollStatus.buttonDisabled || asksToJoin || questions.length === 0 ? (
        // This one can still be read while it is off.
        <PrimaryAccessibilityButton
          text={pollStatus.buttonText}
          textStyle={[T60, { color: GREY_500 }]}
          disabled
          style={styles.button}
        />
      ) : (
        <VeskPrimaryButton
          text={pollStatus.buttonText}
          iconName="arrow-right-line-vesk"
          iconRight
          pressedDarken
          backgroundColor={colors.mainColor}
          borderColor={colors.mainColor}
          buttonTextColor={colors.buttonTextColor}
          onPress={() => onPollAction(poll)}
          style={styles.button}
        />
      )}
      {asksToJoin ? <JoinNotice onPress={goToCommunity} /> : null}
    </View>
  );
});

/**
 * inSession follows card in the style list, so its gap of 12 wins. Within the fixed height,
 * space-between spreads the parts from top to bottom.
 */
const styles = StyleSheet.create({
  card: {
    ...CARD_BORDER_CURRENT,
    gap: VERTICAL_MARGIN_CURRENT,
    padding: HORIZONTAL_SCREEN_MARGIN_CURRENT,
  },
  inSession: { justifyContent: 'space-between', gap: 12, height: SESSION_CARD.height },
  button: { alignSelf: 'flex-start' },
  notice: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  noticeText: {
    flexShrink: 1,
    fontSize: 12,
    lineHeight: 16,
    textDecorationLine: 'underline',
  },
});
