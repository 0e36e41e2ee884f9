/*
 * Draws one session as a card with two separate targets: a press area filling the card, which
 * opens the session, and a heart, which toggles it as a favourite. The texts lie between them and
 * take no presses. The component is memoised, and both callbacks receive the session, so a list
 * can pass the same two functions to every card.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DecoratedSession } from '@/agenda/types';
import { HeartButton } from '@/components/buttons/HeartButton';
import { PressArea } from '@/components/buttons/PressArea';
import { pressedBackground } from '@/components/buttons/pressedBackground';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { BroadcastingNowVesk } from '@/components/tags/BroadcastingNowVesk';
import { Text } from '@/components/text/Text';
import { CARD_BORDER_CURRENT } from '@/foundation/theme/sizes';
import { T60_MEDIUM, T71_MEDIUM, T80 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = {
  session: DecoratedSession;
  /**
   * Passed in rather than worked out here: a memoised card doesn't render again just because time
   * has passed, but it does when this value changes.
   */
  isLive: boolean;
  /** These two must stay the same functions. */
  onPress: (session: DecoratedSession) => void;
  /**
   * memo compares props by identity, so a function created anew on each render would make every
   * card render again.
   */
  addToMyFavorites: (session: DecoratedSession) => void;
};

/** One session: when and where, with its heart. */
export const UpcomingSessionCard = memo(function UpcomingSessionCard({
  session,
  isLive,
  onPress,
  addToMyFavorites,
}: Props) {
  const { colors, colorMode } = useTheme();
  const { title, location, isAddedToSchedule, sessionTimeObject } = session;
  const { eventTime, eventTimeZoneAbbreviation } = sessionTimeObject;
  // Used for the visible line and for the press area's label, which joins title, times and place
  // with commas and leaves out a missing place.
  const times = `${eventTime?.startTime} - ${eventTime?.endTime} ${eventTimeZoneAbbreviation}`;
  const color = colors.mainTextColor;

  return (
    <View style={[styles.card, { backgroundColor: colors.backgroundCardsColor }]}>
      {/* Under the texts, not around them: a button within a button can't be reached. */}
      <PressArea
        aria-label={[title, times, location.location].filter(Boolean).join(', ')}
        onPress={() => onPress(session)}
        style={({ pressed }) => [
          styles.fill,
          pressed && { backgroundColor: pressedBackground(colorMode) },
        ]}
      />
      <View aria-hidden style={styles.texts}>
        <View style={styles.line}>
          <Text
            numberOfLines={2}
            style={[T60_MEDIUM, styles.grows, { color: colors.mainTitleColor }]}
          >
            {title}
          </Text>
          {isLive ? <BroadcastingNowVesk iconSize={6} textStyle={T80} style={styles.live} /> : null}
        </View>
        <Text style={[T71_MEDIUM, { color }]}>{times}</Text>
        {location.location ? (
          <View style={[styles.line, styles.place]}>
            <CustomIcon name="map-pin-line-vesk" size={19.2} color={color} />
            <Text numberOfLines={1} style={[T71_MEDIUM, styles.grows, { color }]}>
              {location.location}
            </Text>
          </View>
        ) : null}
      </View>
      <HeartButton
        aria-label={`Favourite: ${title}`}
        isFavourite={isAddedToSchedule}
        toggle={() => addToMyFavorites(session)}
        style={styles.heart}
      />
    </View>
  );
});

/**
 * The fill is absolute and comes first, so it lies beneath the texts; their pointerEvents of none
 * lets presses through to it. The heart comes last and stays on top. As it takes no room in the
 * layout, the place's right margin of 44, added to the padding of 16, keeps a long place name from
 * running under it.
 */
const styles = StyleSheet.create({
  card: { ...CARD_BORDER_CURRENT, minHeight: 104 },
  fill: { position: 'absolute', inset: 0, borderRadius: 16 },
  texts: { pointerEvents: 'none', flex: 1, gap: 6, padding: 16 },
  line: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  grows: { flex: 1 },
  live: { height: 22, paddingHorizontal: 6 },
  place: { alignItems: 'center', gap: 4, marginRight: 44, opacity: 0.7 },
  heart: { position: 'absolute', right: 12, bottom: 12 },
});
