/*
 * Shows small parts of the app's screens, from headers and menu rows to toasts, notices and
 * loaders, one section for each group. The handlers passed in do nothing, so a press leaves the
 * props of a sample as they are. Parts that expect a screen around them are given what they need
 * of it: a route, a navigation object or a box of fixed height.
 */
import { View } from 'react-native';
import { Samples } from '@/app/gallery/Samples';
import { AppVersion } from '@/components/branding/AppVersion';
import { PoweredByTarvolo } from '@/components/branding/PoweredByTarvolo';
import { PrimaryAccessibilityButton } from '@/components/buttons/PrimaryAccessibilityButton';
import { SecondaryAccessibilityButton } from '@/components/buttons/SecondaryAccessibilityButton';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { BackButton } from '@/components/headers/BackButton';
import { CustomHeader } from '@/components/headers/CustomHeader';
import { HeaderLeft, HeaderRight } from '@/components/headers/EditProfileHeader';
import { MenuLinkItem } from '@/components/lists/MenuLinkItem';
import { Notice } from '@/components/lists/Notice';
import { RetryNotice } from '@/components/lists/RetryNotice';
import { Shimmer } from '@/components/loaders/Shimmer';
import { TarvoToast } from '@/components/overlays/TarvoToast';
import { FallbackScreen } from '@/components/screen/FallbackScreen';
import { FooterBar } from '@/components/screen/FooterBar';
import { Text } from '@/components/text/Text';
import { WHITE } from '@/foundation/theme/colors';
import { T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

/**
 * Shared by the buttons and menu rows here. RetryNotice gets an async function of its own, whose
 * promise resolves at once, so a retry is over as soon as it starts.
 */
const nothing = () => {};
/**
 * Leave the full stop off: one toast joins this text to itself with a full stop and a blank
 * between. It also serves as a header title and a menu label.
 */
const LONG =
  'The session that you are looking for has moved to another hall and begins ten minutes later';

/**
 * CustomHeader takes its sides as functions that return elements. These two need nothing from a
 * render and so live out here, where they stay the same functions each time; the right side of the
 * profile editor is written in place, as it uses editor.
 */
const left = () => <BackButton />;
const right = () => <TertiaryButtonVesk name="search-line-vesk" marginRight={0} />;

export function PieceSamples() {
  const { colors } = useTheme();
  // What both profile editor headers have in common. The saving sample writes isLoading after the
  // spread, and the later prop wins, so true replaces the false from here; written before the
  // spread it would be lost.
  const editor = { hasErrors: false, submit: nothing, isLoading: false, colors };
  // The four menu rows share one View and count as a single sample, so that the first row, the
  // selected one and the one without a separator are seen among neighbours. FallbackScreen is held
  // in a box 560 high, and its canGoBack answers true, which gives the state with a way back.
  return (
    <>
      <Samples
        width="screen"
        title="CustomHeader"
        samples={{
          plain: <CustomHeader title="My Events" headerLeft={left} headerRight={right} />,
          'long title': <CustomHeader title={LONG} headerLeft={left} headerRight={right} />,
          'profile editor, keyboard open': (
            <CustomHeader
              title="Edit Profile"
              headerLeft={() => (
                <HeaderLeft
                  isNewUser={false}
                  isProfileSubmitted
                  route={{ key: '', name: 'EditProfile' }}
                />
              )}
              headerRight={() => <HeaderRight keyboardOpened {...editor} />}
            />
          ),
          'profile editor, saving': (
            <CustomHeader
              title="Edit Profile"
              headerRight={() => <HeaderRight keyboardOpened {...editor} isLoading />}
            />
          ),
        }}
      />
      <Samples
        width="screen"
        title="MenuLinkItem"
        samples={{
          'first, selected, long': (
            <View>
              <MenuLinkItem first icon="user-line-vesk" label="My Profile" onPress={nothing} />
              <MenuLinkItem selected icon="ticket-line-vesk" label="My Events" onPress={nothing} />
              <MenuLinkItem icon="cup-line-vesk" label={LONG} onPress={nothing} />
              <MenuLinkItem label="No icon, no line" hasSeparator={false} onPress={nothing} />
            </View>
          ),
        }}
      />
      <Samples
        width="screen"
        title="TarvoToast"
        samples={{
          short: <TarvoToast message="Back online" />,
          'can be closed': <TarvoToast message="No internet connection" showClose />,
          'long text': <TarvoToast message={`${LONG}. ${LONG}`} showClose />,
          'own content': (
            <TarvoToast
              iconName="checkbox-multiple-line"
              iconSize={16}
              component={<Text style={[T71, { color: WHITE }]}>Email copied to clipboard</Text>}
            />
          ),
        }}
      />
      <Samples
        width="screen"
        title="FooterBar"
        samples={{
          'two buttons': (
            <FooterBar>
              <SecondaryAccessibilityButton text="Chat" onPress={nothing} />
              <PrimaryAccessibilityButton text="Connect" onPress={nothing} />
            </FooterBar>
          ),
        }}
      />
      <Samples
        width="screen"
        title="Notice, RetryNotice"
        samples={{
          plain: <Notice hasPicture title="Nothing found" text="Try another word" />,
          icon: <Notice icon="calendar-line-vesk" title="Nothing planned" />,
          retry: <RetryNotice title="The chat can’t be reached" onRetry={async () => {}} />,
        }}
      />
      <Samples
        title="Shimmer"
        samples={{
          picture: <Shimmer width={40} height={40} isRound />,
          text: <Shimmer width={120} height={16} />,
        }}
      />
      <Samples
        title="AppVersion, PoweredByTarvolo"
        samples={{ version: <AppVersion />, 'powered by': <PoweredByTarvolo /> }}
      />
      <Samples
        width="screen"
        title="FallbackScreen"
        samples={{
          'with a screen to go back to': (
            <View style={{ height: 560 }}>
              <FallbackScreen navigation={{ canGoBack: () => true, goBack: nothing }} />
            </View>
          ),
        }}
      />
    </>
  );
}
