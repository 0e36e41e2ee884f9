/*
 * Draws a row that opens the list of the organiser's events, with the event's logo or a calendar
 * icon at its start. It renders nothing when the store's configuration says that the app has one
 * event. A press goes through networkValidator, which receives the tracking and the navigation as
 * a single callback.
 */
import { StyleSheet, View } from 'react-native';
import type { Event } from '@/api/records/events';
import { PressArea } from '@/components/buttons/PressArea';
import { pressedBackground } from '@/components/buttons/pressedBackground';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/text/Text';
import { networkValidator } from '@/foundation/connection/connectivity';
import { useAppNavigation } from '@/foundation/navigation/hooks';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { eventHome } from '@/foundation/texts';
import { CARD_BORDER_MEDIUM_CURRENT, ICON_SIZE_CURRENT } from '@/foundation/theme/sizes';
import { T61 } from '@/foundation/theme/textStyles';
import { useMainColorOn } from '@/foundation/theme/useMainColorOn';
import { useTheme } from '@/foundation/theme/useTheme';
import { buttonClickTypes } from '@/foundation/tracking/tables';
import { trackButtonClick } from '@/foundation/tracking/tracking';

/** The way to the organiser's other events. */
export function MoreEventsCard({ event: { headerLogoUrl } }: { event: Event }) {
  const { colors, colorMode } = useTheme();
  const color = useMainColorOn('backgroundCardsColor');
  const navigation = useAppNavigation();
  const isOnlyEvent = useStoreSelector((state) => state.eventGroupConfig.oneEventApp);
  // Comes after the hooks, so that their order stays the same if the configuration changes while
  // the card is mounted.
  if (isOnlyEvent) return null;

  // Both steps sit inside the callback, so a press that the validator doesn't let through is
  // neither tracked nor followed by a navigation.
  const open = () =>
    networkValidator(() => {
      trackButtonClick(buttonClickTypes.sideMenuBtnType, buttonClickTypes.mySpaceEventsBtnName);
      // The list is a screen nested in MainStack, hence the navigator's name first and the screen
      // in the params.
      navigation.navigate('MainStack', { screen: 'OrganizerEvents' });
    });

  return (
    <PressArea
      aria-label={eventHome.moreEvents}
      onPress={open}
      style={({ pressed }) => [
        styles.row,
        { backgroundColor: pressed ? pressedBackground(colorMode) : colors.backgroundCardsColor },
      ]}
    >
      <View style={[styles.box, { backgroundColor: colors.backgroundSkinColor }]}>
        {headerLogoUrl ? (
          <Picture source={headerLogoUrl} fit="contain" style={styles.logo} />
        ) : (
          <CustomIcon name="calendar-line-vesk" size={ICON_SIZE_CURRENT} color={color} />
        )}
      </View>
      <Text style={[T61, styles.text, { color: colors.mainTitleColor }]}>
        {eventHome.moreEvents}
      </Text>
      <CustomIcon name="arrow-right-s-line" size={ICON_SIZE_CURRENT} color={color} />
    </PressArea>
  );
}

/**
 * The border styles are spread first so that the keys after them win. The box has a fixed size, so
 * the row looks the same with a logo as with an icon, and the logo's 40 points stay clear of the
 * box's 56. The text takes the remaining width, which pushes the arrow to the far end.
 */
const styles = StyleSheet.create({
  row: {
    ...CARD_BORDER_MEDIUM_CURRENT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    padding: 12,
  },
  box: {
    ...CARD_BORDER_MEDIUM_CURRENT,
    alignItems: 'center',
    justifyContent: 'center',
    width: 56,
    height: 56,
  },
  logo: { width: 40, height: 40 },
  text: { flex: 1 },
});
