/*
 * Plays a session's video in landscape while the phone's interface stays locked in portrait: the
 * surface itself is turned by a quarter. The address comes from the store, and closing is a store
 * action too, sent by the close button, the back action and the app's leaving the foreground. A
 * touch on the surface brings the close button for a few seconds.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, AppState, Pressable, StyleSheet, View } from 'react-native';
import { closeVideoModal } from '@/agenda/actions';
import { TarvoVideoWebView } from '@/agenda/components/video/TarvoVideoWebView';
import { getVirtualSessionData } from '@/agenda/sessionSelectors';
import { PressArea } from '@/components/buttons/PressArea';
import { Layer } from '@/components/overlays/Layer';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { useOrientationChange } from '@/foundation/hooks/useOrientationChange';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { glyphButtonName, spoken } from '@/foundation/texts/spoken';
import { PRESSED_OPACITY, WHITE } from '@/foundation/theme/colors';
import { BUTTON_TOUCH_AREA_CURRENT } from '@/foundation/theme/sizes';
import { lockUpright } from '@/platform/orientation';

/** The close button comes when the video's surroundings are touched, and goes by itself. */
function useFadingButton() {
  // Kept in a ref, so renders during a fade go on with the same animated value.
  const opacity = useRef(new Animated.Value(0)).current;
  // Held apart from the opacity, because a view with opacity 0 still takes touches; this flag
  // disables the button while it can't be seen.
  const [isShown, setIsShown] = useState(false);
  const fade = (toValue: number, duration: number) =>
    Animated.timing(opacity, { toValue, duration, useNativeDriver: true });

  function show() {
    setIsShown(true);
    // The button fades in for 0.5 s, stays for 5 s and fades out in 0.2 s. A touch in between
    // starts a new run on the same value, which stops the old one with finished false; without
    // that check the old run would disable a button that is still visible.
    Animated.sequence([fade(0.8, 500), Animated.delay(5000), fade(0, 200)]).start(
      ({ finished }) => finished && setIsShown(false),
    );
  }
  return { opacity, isShown, show };
}

/** A session's video across a phone that is held upright. It ends when the app is left. */
export function FullScreenVideo() {
  const dispatch = useStoreDispatch();
  const { SCREEN_WIDTH, SCREEN_HEIGHT } = useOrientationChange();
  const video = useStoreSelector(getVirtualSessionData);
  // The data may be absent or of a kind without an address; then the surface stays black and can
  // still be closed.
  const url = video && 'virtualUrl' in video ? video.virtualUrl : null;
  const button = useFadingButton();
  const close = () => dispatch(closeVideoModal());

  useEffect(lockUpright, []);
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      // Any state but 'active' closes the video, including the brief 'inactive' of iOS, for
      // instance when the app switcher opens.
      if (state !== 'active') dispatch(closeVideoModal());
    });
    // Without this a listener would stay behind after each video and go on dispatching.
    return () => subscription.remove();
  }, [dispatch]);

  // Width and height are swapped on purpose. On a screen of 390 by 844 the surface is 844 by 390,
  // and the quarter turn about its centre makes it cover the screen exactly.
  return (
    <Layer title={spoken.video} supportedOrientations={['portrait']} onBack={close}>
      <View style={styles.screen}>
        <Pressable
          accessible={false}
          onPress={button.show}
          style={[styles.surface, { width: SCREEN_HEIGHT, height: SCREEN_WIDTH }]}
        >
          {url ? <TarvoVideoWebView url={url} /> : null}
          <Animated.View style={[styles.close, { opacity: button.opacity }]}>
            <PressArea
              aria-label={glyphButtonName('close-line-vesk')}
              disabled={!button.isShown}
              hitSlop={BUTTON_TOUCH_AREA_CURRENT}
              onPress={close}
              style={({ pressed }) => [styles.glyph, pressed && { opacity: PRESSED_OPACITY }]}
            >
              <CustomIcon name="close-line-vesk" size={25} color={WHITE} />
            </PressArea>
          </Animated.View>
        </Pressable>
      </View>
    </Layer>
  );
}

/**
 * Positions within the surface turn with it: the close button at its top left lies at the bottom
 * left of the upright phone, which is the top left for somebody who holds it sideways.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#000' },
  surface: { paddingHorizontal: 10, backgroundColor: '#000', transform: [{ rotate: '-90deg' }] },
  close: { position: 'absolute', top: 40, left: 40 },
  glyph: {
    width: 70,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: '#3E434B',
  },
});
