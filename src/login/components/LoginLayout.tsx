import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BACKDROP, Picture } from '@/components/pictures/Picture';
import { WhiteLabelConfig } from '@/foundation/configuration/whiteLabelConfig';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import {
  BRAND_LOGO_SIZE,
  BUTTON_HEIGHT,
  HEADER_BUTTONS_CONTAINER_HEIGHT,
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';
import { DeveloperDoor } from '@/login/components/DeveloperDoor';
import { Logo } from '@/login/components/Logo';
import { TarvoLineAnimation } from '@/login/components/TarvoLineAnimation';
import { useLoginLook } from '@/login/useLoginLook';

/** Points. With less room, the logo makes way for what is typed, and the footer is scrolled to. */
const ROOM_FOR_LOGO = 440;
const ROOM_FOR_FOOTER = 560;

/** Follows whether something is shown, in a quarter of a second. */
function useShare(isShown: boolean) {
  const share = useRef(new Animated.Value(isShown ? 1 : 0)).current;
  useEffect(() => {
    Animated.timing(share, {
      toValue: isShown ? 1 : 0,
      duration: 250,
      useNativeDriver: false,
    }).start();
  }, [share, isShown]);
  return share;
}

type Props = {
  /** Lies over the page: the way back. */
  corner?: ReactNode;
  /** Under the rest. Its place stays free without it, so that nothing moves when it comes. */
  otherWay?: ReactNode;
  footer: ReactNode;
  children: ReactNode;
};

/**
 * A page on which somebody types to get in. What stands in the middle keeps its place above the
 * keyboard, and on a small phone all else makes way for it.
 */
export function LoginLayout({ corner, otherWay, footer, children }: Props) {
  const { colorMode } = useTheme();
  const { backgroundColor } = useLoginLook();
  const picture = useStoreSelector((state) => state.eventGroupConfig.loginScreenBackground);
  const isNight = useStoreSelector((state) => state.eventGroupConfig.colorMode === 'dark');
  const { top, bottom } = useSafeAreaInsets();
  const paddingTop = top + HEADER_BUTTONS_CONTAINER_HEIGHT;
  const paddingBottom = Math.max(bottom, VERTICAL_MARGIN_CURRENT);
  const [room, setRoom] = useState(Number.POSITIVE_INFINITY);
  const logo = useShare(room >= ROOM_FOR_LOGO);
  const height = logo.interpolate({
    inputRange: [0, 1],
    outputRange: [0, BRAND_LOGO_SIZE.maxHeight + 2 * VERTICAL_MARGIN_CURRENT],
  });

  return (
    <View style={[styles.page, { backgroundColor }]}>
      {picture ? <Picture source={picture} style={BACKDROP} /> : null}
      {/* The one picture was chosen for the day. Behind a dark page, it may be a dark one. */}
      {WhiteLabelConfig.isWL && colorMode === 'dark' ? (
        <View
          style={[StyleSheet.absoluteFill, { backgroundColor, opacity: isNight ? 0.94 : 0.8 }]}
        />
      ) : null}
      {WhiteLabelConfig.isWL ? null : <TarvoLineAnimation />}
      <KeyboardAvoidingView behavior="padding" style={styles.page}>
        <ScrollView
          keyboardShouldPersistTaps="handled"
          bounces={false}
          onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
          contentContainerStyle={[styles.content, { paddingTop, paddingBottom }]}
        >
          <View
            style={[
              styles.middle,
              room < ROOM_FOR_FOOTER && { minHeight: room - paddingTop - paddingBottom },
            ]}
          >
            <Animated.View style={[styles.logo, { height, opacity: logo }]}>
              <DeveloperDoor>
                <Logo />
              </DeveloperDoor>
            </Animated.View>
            {children}
            <View style={styles.otherWay}>{otherWay}</View>
          </View>
          <View style={styles.footer}>{footer}</View>
        </ScrollView>
      </KeyboardAvoidingView>
      {corner ? <View style={[styles.corner, { top }]}>{corner}</View> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT },
  /** On a tablet or a turned phone, wider fields and buttons would only be further apart. */
  middle: {
    flexGrow: 1,
    alignSelf: 'center',
    width: '100%',
    maxWidth: 480,
    alignItems: 'center',
    justifyContent: 'center',
    paddingBottom: VERTICAL_MARGIN_CURRENT,
  },
  logo: { alignItems: 'center', overflow: 'hidden' },
  otherWay: {
    width: '100%',
    height: BUTTON_HEIGHT + 3 * VERTICAL_MARGIN_CURRENT,
    justifyContent: 'flex-end',
    gap: VERTICAL_MARGIN_CURRENT,
  },
  footer: { minHeight: 52, justifyContent: 'flex-end' },
  corner: { position: 'absolute', left: 0, padding: VERTICAL_MARGIN_CURRENT },
});
