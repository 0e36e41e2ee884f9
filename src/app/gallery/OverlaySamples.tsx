/*
 * Offers a button for each popup, toast and overlay, and draws the side menu in place. Popups go
 * through the store by dispatched actions and toasts through showToast, while the loader, the
 * update modal and the action sheet are rendered here and shown by local state. The buttons come
 * from one map of names to functions.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { Samples } from '@/app/gallery/Samples';
import { ForceUpdateModal } from '@/app/overlays/ForceUpdateModal';
import { SideMenu } from '@/app/SideMenu';
import { SecondaryAccessibilityButton } from '@/components/buttons/SecondaryAccessibilityButton';
import { MenuLinkItem } from '@/components/lists/MenuLinkItem';
import { BottomActionMenu } from '@/components/overlays/BottomActionMenu';
import { OverAppLoader } from '@/components/overlays/OverAppLoader';
import { Text } from '@/components/text/Text';
import { useOrientationChange } from '@/foundation/hooks/useOrientationChange';
import { closePopup, openPopup } from '@/foundation/popup/actions';
import type { PopupDescription } from '@/foundation/popup/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { errors } from '@/foundation/texts';
import { MENU_ITEM_HEIGHT, sideMenuWidthCurrent } from '@/foundation/theme/sizes';
import { T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { showToast, UNTIL_CLOSED } from '@/foundation/toast';

/**
 * The blank at the end keeps the sentences apart when the long popup repeats them 30 times.
 */
const TEXT =
  'Your ticket number can be found in the confirmation you got when you registered to the event. ';

/** Milliseconds for which an overlay that nobody can close is shown. */
const LOOK = 2000;

/**
 * The side menu sample is handed this as its navigation, so its calls lead nowhere and canGoBack
 * answers false.
 */
const nowhere = {
  navigate: () => {},
  closeDrawer: () => {},
  canGoBack: () => false,
  goBack: () => {},
};

const Opener = ({ name, open }: { name: string; open: () => void }) => (
  <SecondaryAccessibilityButton isSmall text={name} onPress={open} />
);

export function OverlaySamples() {
  const dispatch = useStoreDispatch();
  const { colors } = useTheme();
  const { SCREEN_WIDTH } = useOrientationChange();
  // One value for both overlays, so the loader and the update modal can't be shown together;
  // undefined shows neither.
  const [held, setHeld] = useState<'loader' | 'update'>();
  // Kept apart from held, as no timer ends it: the sheet stays until it calls onDecline.
  const [hasMenu, setHasMenu] = useState(false);
  const close = () => dispatch(closePopup());

  // Shows one of the two overlays and takes it away after LOOK. Their own callbacks, onGiveUp and
  // onAccept, reset the same state, so an overlay may go sooner.
  function hold(overlay: 'loader' | 'update') {
    setHeld(overlay);
    setTimeout(() => setHeld(undefined), LOOK);
  }
  // The key becomes the button's text and the value the payload of openPopup. Every callback given
  // here dispatches closePopup, so whichever way out is taken ends the popup.
  const popups: Record<string, PopupDescription> = {
    Alert: { title: 'No events found', message: TEXT, onAccept: close, onPressOut: close },
    Prompt: {
      type: 'prompt',
      title: 'Exit The App',
      message: 'Do you want to exit the application?',
      useDefaultColors: false,
      onAccept: close,
      onDecline: close,
    },
    Everything: {
      type: 'prompt',
      preTitle: 'anna.with.a.very.long.address@conference.example',
      title: 'Is this the right email for all the events that you came for?',
      component: <Text style={[T71, { color: colors.mainTextColor }]}>{TEXT}</Text>,
      linkText: 'Need help signing in?',
      withClose: true,
      useDefaultColors: false,
      onAccept: close,
      onDecline: close,
      linkPress: close,
    },
    'Long text': { title: 'Terms', message: TEXT.repeat(30), onAccept: close, onPressOut: close },
  };
  // Keys keep the order written, so the popups' buttons follow the five others. The spread comes
  // last, so a popup named like an entry above it would replace that opener.
  const openers: Record<string, () => void> = {
    Toast: () => showToast(errors.generalError),
    'Toast until closed': () =>
      showToast(errors.noConnection, { duration: UNTIL_CLOSED, showClose: true }),
    Loader: () => hold('loader'),
    'Forced update': () => hold('update'),
    'Action sheet': () => setHasMenu(true),
    ...Object.fromEntries(
      Object.entries(popups).map(([name, popup]) => [name, () => dispatch(openPopup(popup))]),
    ),
  };

  // The sheet's height is three times MENU_ITEM_HEIGHT plus 16, for the three items in it, so the
  // factor has to follow when an item is added or taken out. The items call animateHide and leave
  // hasMenu alone; that state is reset in onDecline.
  return (
    <>
      <Samples
        title="Popups, toasts and overlays"
        samples={Object.fromEntries(
          Object.entries(openers).map(([name, open]): [string, ReactNode] => [
            name,
            <Opener key={name} name={name} open={open} />,
          ]),
        )}
      />
      <Samples
        title="SideMenu"
        samples={{
          'in the drawer': (
            <View style={{ width: sideMenuWidthCurrent(SCREEN_WIDTH), height: 844 }}>
              <SideMenu navigation={nowhere} />
            </View>
          ),
        }}
      />
      <BottomActionMenu
        title="Profile picture"
        hasPan
        visible={hasMenu}
        onDecline={() => setHasMenu(false)}
        height={3 * MENU_ITEM_HEIGHT + 16}
        component={({ animateHide }) => (
          <>
            <MenuLinkItem icon="camera-3-line-vesk" label="Take Photo" onPress={animateHide} />
            <MenuLinkItem
              selected
              icon="image-line-vesk"
              label="Choose from Library"
              onPress={animateHide}
            />
            <MenuLinkItem label="Cancel" hasSeparator={false} onPress={animateHide} />
          </>
        )}
      />
      <OverAppLoader show={held === 'loader'} onGiveUp={() => setHeld(undefined)} />
      <ForceUpdateModal showForceUpdate={held === 'update'} onAccept={() => setHeld(undefined)} />
    </>
  );
}
