/*
 * Draws one event of a list as a card that can be pressed, with its dates above a picture, the
 * name and the place. The card has a fixed height, and parts without a value are left out. Above
 * the first past event the row also carries a heading, unless the list asks for none. The row is
 * memoised, so it draws again when a prop or the theme changes.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Event } from '@/api/records/events';
import { PressArea } from '@/components/buttons/PressArea';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { ImageWithShadow } from '@/components/pictures/ImageWithShadow';
import { Text } from '@/components/text/Text';
import { getEventDateRange } from '@/events/eventDates';
import { WIDEST_CARD } from '@/events/home/useCardWidth';
import type { ListedEvent } from '@/events/types';
import { eventGroupStrings } from '@/foundation/texts';
import { PRESSED_OPACITY } from '@/foundation/theme/colors';
import {
  CARD_BORDER_CURRENT,
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { T60, T61, T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

/** Of the card alone, without the space below it. */
export const EVENT_ITEM_HEIGHT = 208;
/**
 * Shared by the image and its placeholder, so both take the same space. The card's 208 less twice
 * 20 of padding leaves 168, of which 48 at most remain for the dates.
 */
const PICTURE = 120;

/**
 * `firstPastEvent` is optional, so a plain event fits as well and simply gets no heading.
 */
type Props = {
  event: Event & Pick<Partial<ListedEvent>, 'firstPastEvent'>;
  enterEvent(event: Event): void;
  /** The first of those that are over says so. */
  hasHeading: boolean;
};

/**
 * When the dates are hidden, the placeholder stands in for them; if that is empty too, the card
 * has no line for dates.
 */
const datesOf = ({ hideDates, datesPlaceholder, ...event }: Event) =>
  hideDates
    ? datesPlaceholder
    : getEventDateRange(event.startTimestamp, event.endTimestamp, event.timezone);

/**
 * `memo` compares props by identity: an `enterEvent` made anew on each render of the parent would
 * draw every row again.
 */
export const EventItem = memo(function EventItem({ event, enterEvent, hasHeading }: Props) {
  const { colors } = useTheme();
  const { name, location, headerLogoUrl, coverPhotoUrl } = event;
  const title = { color: colors.mainTitleColor };
  const text = { color: colors.mainTextColor };
  const dates = datesOf(event);
  return (
    <View style={styles.row}>
      {event.firstPastEvent && hasHeading ? (
        <Text role="heading" style={[T60, styles.heading, title]}>
          {eventGroupStrings.pastEvents}
        </Text>
      ) : null}
      <PressArea
        onPress={() => enterEvent(event)}
        style={({ pressed }) => [
          styles.card,
          { backgroundColor: colors.backgroundCardsColor },
          pressed && styles.pressed,
        ]}
      >
        {dates ? (
          <Text numberOfLines={1} style={[T61, text]}>
            {dates}
          </Text>
        ) : null}
        <View style={styles.content}>
          <ImageWithShadow
            uri={headerLogoUrl || coverPhotoUrl}
            width={PICTURE}
            height={PICTURE}
            resizeMode="contain"
            hasShadow={false}
            borderRadius={CARD_BORDER_CURRENT.borderRadius as number}
            imageStyle={styles.picture}
            defaultImageComponent={
              <View style={[styles.placeholder, { backgroundColor: colors.backgroundSkinColor }]}>
                <CustomIcon name="image-line-vesk" size={32} color={colors.mainTextColor} />
              </View>
            }
          />
          <View style={styles.texts}>
            {name ? (
              <Text numberOfLines={4} style={[T60, title]}>
                {name}
              </Text>
            ) : null}
            {location ? (
              <Text numberOfLines={1} style={[T71, text]}>
                {location}
              </Text>
            ) : null}
          </View>
        </View>
      </PressArea>
    </View>
  );
});

/**
 * The row's width includes its padding, so two margins are added to `WIDEST_CARD` to let the card
 * itself reach that width. The space below the card is the row's padding, outside
 * `EVENT_ITEM_HEIGHT`. `space-between` puts the dates at the top and the content at the bottom;
 * without dates, the content moves up to the top.
 */
const styles = StyleSheet.create({
  row: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: WIDEST_CARD + 2 * HORIZONTAL_SCREEN_MARGIN_CURRENT,
    paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT,
    paddingBottom: VERTICAL_MARGIN_CURRENT,
  },
  heading: { marginTop: 8, marginBottom: 12 },
  card: {
    ...CARD_BORDER_CURRENT,
    height: EVENT_ITEM_HEIGHT,
    padding: 20,
    justifyContent: 'space-between',
  },
  pressed: { opacity: PRESSED_OPACITY },
  content: { flexDirection: 'row', gap: 16 },
  /** Logos have shapes of their own. */
  picture: { backgroundColor: 'transparent' },
  placeholder: {
    ...CARD_BORDER_CURRENT,
    width: PICTURE,
    height: PICTURE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  texts: { flex: 1, justifyContent: 'center', gap: 4 },
});
