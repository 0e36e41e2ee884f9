import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AddToMyFavorite } from '@/app/eventStack/AddToMyFavorite';
import { BackButton } from '@/app/eventStack/filterButtons';
import { SearchChatsButton } from '@/app/eventStack/SearchChatsButton';
import { HeaderTitleVesk } from '@/components/headers/HeaderTitleVesk';
import { lazyPiece } from '@/components/screen/lazyScreen';
import type { OfScreen, RootNavigation } from '@/foundation/navigation/types';
import { filters } from '@/foundation/texts';
import { withOpacity } from '@/foundation/theme/colorTools';
import { ICON_HORIZONTAL_MARGIN } from '@/foundation/theme/sizes';
import { T61 } from '@/foundation/theme/textStyles';
import type { ThemeColors } from '@/foundation/theme/types';

type Options = NativeStackNavigationOptions;

const ChatTitle = lazyPiece(
  async () => (await import('@/messaging/components/ChatTitle')).ChatTitle,
);

/** As wide as the back button on the other side, so that the title stays in the middle. */
const Balance = () => <View style={styles.balance} />;

const withBack = ({ navigation }: OfScreen, marginLeft?: number): Options => ({
  headerLeft: () => <BackButton marginLeft={marginLeft} onPress={() => navigation.goBack()} />,
});

export const sessionScreenOptions = (screen: OfScreen): Options => ({
  ...withBack(screen),
  headerRight: () => <AddToMyFavorite navigation={screen.navigation} />,
});

/** The meeting names itself: invite, response or scheduled meeting. */
export const meetingScreenOptions = (screen: OfScreen): Options => ({
  ...withBack(screen),
  headerTitle: ({ children }) => <HeaderTitleVesk headerText={children} titleStyle={T61} />,
});

export const basicScreenVeskOptionsCreator =
  (extra: Options = {}) =>
  (screen: OfScreen): Options => ({ ...withBack(screen), headerRight: Balance, ...extra });

export const partnerScreenOptions = basicScreenVeskOptionsCreator();

export const pollScreenOptions = (screen: OfScreen): Options => ({
  ...withBack(screen, ICON_HORIZONTAL_MARGIN),
  headerRight: Balance,
});

export const speakerScreenOptions = (): Options => ({ headerShown: false });
export const attendeePageOptions = speakerScreenOptions;

export const conversationsScreenOptions = (screen: OfScreen): Options => ({
  ...withBack(screen),
  headerRight: () => <SearchChatsButton />,
});

export const chatOptions = (screen: OfScreen): Options => ({
  ...withBack(screen),
  headerShadowVisible: true,
  headerTitle: () => <ChatTitle />,
});

/** The line below it, where there is one, is only a browser's: phones have a shadow of their own. */
export const headerLook = ({ backgroundSkinColor, mainTextColor }: ThemeColors) => ({
  backgroundColor: backgroundSkinColor,
  borderBottomColor: withOpacity(mainTextColor, 0.2),
});

type Piece = (navigation: RootNavigation) => ReactNode;

export const filterScreenOptionsCreator =
  ({
    renderHeaderRight,
    renderHeaderLeft,
  }: {
    renderHeaderRight?: Piece;
    renderHeaderLeft?: Piece;
  }) =>
  (screen: OfScreen): Options => ({
    ...withBack(screen),
    headerTitle: () => <HeaderTitleVesk headerText={filters.filtersTitle} />,
    ...(renderHeaderLeft && { headerLeft: () => renderHeaderLeft(screen.navigation) }),
    ...(renderHeaderRight && { headerRight: () => renderHeaderRight(screen.navigation) }),
  });

const styles = StyleSheet.create({ balance: { width: 44 } });
