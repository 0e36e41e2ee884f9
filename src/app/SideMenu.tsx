/*
 * Draws the content of the drawer: the app's name, the user's picture, up to three links and a
 * footer. Store values and selectors decide which of them appear. Links into the events stack go
 * through one helper that closes the drawer and then navigates, while the meetings settings are a
 * stack of their own and are navigated to directly.
 */
import { memo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MenuFooter } from '@/app/sideMenu/MenuFooter';
import { useMenuPerson } from '@/app/sideMenu/useMenuPerson';
import { UserProfilePictureDump } from '@/community/components/UserProfilePictureDump';
import { useOwnPicture } from '@/community/components/useOwnPicture';
import { HeaderTitleVesk } from '@/components/headers/HeaderTitleVesk';
import { MenuLinkItem } from '@/components/lists/MenuLinkItem';
import { WhiteLabelConfig } from '@/foundation/configuration/whiteLabelConfig';
import { networkValidator } from '@/foundation/connection/connectivity';
import { IS_IOS } from '@/foundation/constants';
import { useEventId, useScheduledMeetingsEnabled } from '@/foundation/event/selectors';
import { EVENTS_STACK_SCREENS_NAMES, STACKS_NAMES } from '@/foundation/navigation/routeNames';
import type { MainRoutes, ScreenIn } from '@/foundation/navigation/routes';
import type { RootNavigation } from '@/foundation/navigation/types';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { sideMenu } from '@/foundation/texts';
import {
  HEADER_BUTTONS_CONTAINER_HEIGHT,
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';
import { buttonClickTypes } from '@/foundation/tracking/tables';
import { trackButtonClick } from '@/foundation/tracking/tracking';

const { sideMenuBtnType, editProfileBtnName, myEventsBtnName } = buttonClickTypes;

/**
 * The drawer's own navigation object is needed here, because closeDrawer is not part of the
 * navigation type that the rest of the app shares.
 */
type Props = { navigation: RootNavigation & { closeDrawer(): void } };

/** What slides in from the left over every screen. */
export const SideMenu = memo(function SideMenu({ navigation }: Props) {
  const { colors } = useTheme();
  const insets = useSafeAreaInsets();
  const eventId = useEventId();
  const person = useMenuPerson();
  const picture = useOwnPicture();
  const hasMeetings = useScheduledMeetingsEnabled();
  const { appName, oneEventApp } = useStoreSelector((state) => state.eventGroupConfig);
  // The row disappears only when both flags hold: a white label app that is also a one event app.
  // Either flag alone keeps it.
  const hasMyEvents = !(WhiteLabelConfig.isWL && oneEventApp);

  // From a page already in the events stack, navigating changes only the nested stack and the
  // drawer would stay open, hence the explicit close. With pop, a screen already in that stack is
  // returned to instead of being pushed a second time.
  function open(screen: ScreenIn<MainRoutes>) {
    navigation.closeDrawer(); // by itself it only makes way for another stack
    navigation.navigate(STACKS_NAMES.events, { ...screen, pop: true });
  }

  function openMyProfile() {
    trackButtonClick(sideMenuBtnType, editProfileBtnName);
    open({ screen: EVENTS_STACK_SCREENS_NAMES.USER_PROFILE, params: { fromSideMenu: true } });
  }
  // Tracking, closing and navigating all sit inside the callback, so a press does none of them
  // unless networkValidator runs it. The profile link has no such condition.
  const openMyEvents = () =>
    networkValidator(() => {
      trackButtonClick(sideMenuBtnType, myEventsBtnName);
      open({ screen: EVENTS_STACK_SCREENS_NAMES.MY_EVENTS });
    });

  // The name replaces the extra top margin, so only one of the two is added to the inset. The
  // bottom padding is at least 32: off iOS an inset of 10 gives 18 and so 32, while an inset of 48
  // gives 56. Picture and profile link both need an open event.
  return (
    <ScrollView
      style={{ backgroundColor: colors.backgroundSkinColor }}
      contentContainerStyle={[
        styles.menu,
        {
          paddingTop: insets.top + (appName ? 0 : VERTICAL_MARGIN_CURRENT),
          paddingBottom: Math.max(32, insets.bottom + (IS_IOS ? 0 : 8)),
        },
      ]}
    >
      <View>
        {appName ? <HeaderTitleVesk headerText={appName} style={styles.title} /> : null}
        {eventId ? (
          <View style={styles.photo}>
            <UserProfilePictureDump size={80} {...picture} />
          </View>
        ) : null}
        <View style={styles.rows}>
          {eventId ? (
            <MenuLinkItem
              {...rowStyles}
              first
              icon="user-line-vesk"
              label={sideMenu.myProfile}
              onPress={openMyProfile}
            />
          ) : null}
          {hasMeetings ? (
            <MenuLinkItem
              {...rowStyles}
              icon="cup-line-vesk"
              label={sideMenu.meetingsSettings}
              onPress={() => navigation.navigate(STACKS_NAMES.meetingsSettings)}
            />
          ) : null}
          {hasMyEvents ? (
            <MenuLinkItem
              {...rowStyles}
              icon="ticket-line-vesk"
              label={sideMenu.myEvents}
              onPress={openMyEvents}
            />
          ) : null}
        </View>
      </View>
      <MenuFooter
        person={person}
        navigation={navigation}
        openSettings={() => open({ screen: 'Settings' })}
      />
    </ScrollView>
  );
});

/**
 * Growing to the full height with space between puts the footer at the bottom of a short menu; a
 * taller one simply scrolls. The negative row margin cancels the menu's horizontal padding, so
 * both must use the same constant.
 */
const styles = StyleSheet.create({
  menu: {
    flexGrow: 1,
    justifyContent: 'space-between',
    paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT,
  },
  title: { height: HEADER_BUTTONS_CONTAINER_HEIGHT },
  photo: { alignItems: 'center' },
  rows: { marginVertical: 1.5 * VERTICAL_MARGIN_CURRENT },
  /** Lights up from edge to edge when it is pressed. */
  row: { marginHorizontal: -HORIZONTAL_SCREEN_MARGIN_CURRENT },
  separator: { marginHorizontal: 0 },
});
/**
 * Built once and spread into each link, so the rows share the same style objects. It reads the
 * style sheet as the module loads and must stay below it.
 */
const rowStyles = { style: styles.row, separatorStyle: styles.separator };
