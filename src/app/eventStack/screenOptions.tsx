/*
 * Builds the header options that the native stack applies to the event's screens. Apart from the
 * speaker and attendee pages, which hide the header, each set goes through
 * basicScreenVeskOptionsCreator: it takes the extra options first and the screen second, and
 * returns them merged with a default back button. Sets whose own buttons need the navigation
 * object are functions of the screen that call the creator inside.
 */
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';
import { AddToMyFavorite } from '@/app/eventStack/AddToMyFavorite';
import { SearchChatsButton } from '@/app/eventStack/SearchChatsButton';
import { BackButton } from '@/components/headers/BackButton';
import { CustomHeader } from '@/components/headers/CustomHeader';
import { HeaderTitleVesk } from '@/components/headers/HeaderTitleVesk';
import { lazyPiece } from '@/components/screen/lazyScreen';
import type { OfScreen, RootNavigation } from '@/foundation/navigation/types';
import { chat, filters } from '@/foundation/texts';
import { BUTTON_HEIGHT, ICON_HORIZONTAL_MARGIN } from '@/foundation/theme/sizes';
import { T61 } from '@/foundation/theme/textStyles';

type Options = NativeStackNavigationOptions;

const ChatTitle = lazyPiece(
  async () => (await import('@/messaging/components/ChatTitle')).ChatTitle,
);

export const basicScreenVeskOptionsCreator =
  (extra: Options = {}) =>
  ({ navigation }: OfScreen): Options => ({
    // This stands before the spread, so a headerLeft in extra replaces it, as pollScreenOptions
    // relies on.
    headerLeft: () => <BackButton onPress={() => navigation.goBack()} />,
    ...extra,
  });

export const sessionScreenOptions = (screen: OfScreen) =>
  basicScreenVeskOptionsCreator({
    headerRight: () => <AddToMyFavorite navigation={screen.navigation} />,
  })(screen);

/** The meeting names itself: invite, response or scheduled meeting. */
export const meetingScreenOptions = basicScreenVeskOptionsCreator({
  // The native stack passes the screen's title as children, so the heading follows the title
  // without being told it here.
  headerTitle: ({ children }) => <HeaderTitleVesk headerText={children} titleStyle={T61} />,
});

export const partnerScreenOptions = basicScreenVeskOptionsCreator();
export const pollScreenOptions = (screen: OfScreen) =>
  basicScreenVeskOptionsCreator({
    headerLeft: () => (
      <BackButton marginLeft={ICON_HORIZONTAL_MARGIN} onPress={() => screen.navigation.goBack()} />
    ),
    // These options are the merged ones, so CustomHeader also receives the headerLeft given above.
    header: ({ options }) => <CustomHeader {...options} sideWidth={BUTTON_HEIGHT} />,
  })(screen);

export const speakerScreenOptions = (): Options => ({ headerShown: false });
/**
 * The same function under a second name: changing the speaker's options changes this page too.
 */
export const attendeePageOptions = speakerScreenOptions;

export const conversationsScreenOptions = basicScreenVeskOptionsCreator({
  title: chat.chats,
  headerRight: () => <SearchChatsButton />,
});

export const chatOptions = basicScreenVeskOptionsCreator({ headerTitle: () => <ChatTitle /> });

type Piece = (navigation: RootNavigation) => ReactNode;

/**
 * A missing renderer spreads nothing, which keeps the default back button; writing headerLeft as
 * undefined would erase it.
 */
export const filterScreenOptionsCreator =
  ({
    renderHeaderRight,
    renderHeaderLeft,
  }: {
    renderHeaderRight?: Piece;
    renderHeaderLeft?: Piece;
  }) =>
  (screen: OfScreen): Options => ({
    ...basicScreenVeskOptionsCreator({ title: filters.filtersTitle })(screen),
    ...(renderHeaderLeft && { headerLeft: () => renderHeaderLeft(screen.navigation) }),
    ...(renderHeaderRight && { headerRight: () => renderHeaderRight(screen.navigation) }),
  });
