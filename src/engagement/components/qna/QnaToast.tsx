/*
 * Shows a coloured bar that fades in, waits and fades out, then asks its owner to hide it. It
 * holds no visibility of its own: both the end of the animation and the close button report
 * through setToastState, and the owner takes the toast away. Mounting starts the run, so showing
 * the same message again takes a fresh instance.
 */
import { useEffect, useRef } from 'react';
import { AccessibilityInfo, Animated, StyleSheet, type ViewStyle } from 'react-native';
import type { GlyphName } from '@/assets/icons/glyphs';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { Text } from '@/components/text/Text';
import { IS_IOS } from '@/foundation/constants';
import { SMOOTH } from '@/foundation/theme/motion';
import { drawnShadow } from '@/foundation/theme/shadow';
import { BASIC_SHADOW_STYLES_CURRENT, SECONDARY_ICON_SIZE_CURRENT } from '@/foundation/theme/sizes';
import { T71 } from '@/foundation/theme/textStyles';

export type QnaToastProps = {
  text: string;
  /**
   * Joined to the end of the text as an underlined button; without it clickableTextAction is not
   * used.
   */
  clickableText?: string;
  clickableTextAction?: () => void;
  leftIcon?: GlyphName;
  /** Closes it at once. */
  buttonIcon?: GlyphName;
  textColor: string;
  backgroundColor: string;
  /** From the edges of the page. */
  position: Pick<ViewStyle, 'top' | 'bottom' | 'left' | 'right'>;
  /** Stays the same function. */
  setToastState: (state: { hidden: boolean }) => void;
};

/** Milliseconds. */
const [COMING, STAYING, GOING] = [100, 3000, 200];

/** Says what became of a question, and goes by itself. */
export function QnaToast({
  text,
  clickableText,
  clickableTextAction,
  leftIcon,
  buttonIcon,
  textColor: color,
  backgroundColor,
  position,
  setToastState,
}: QnaToastProps) {
  // One value for the life of the toast, starting at 0 so that the first frame is invisible.
  const opacity = useRef(new Animated.Value(0)).current;

  // A change of text or setToastState runs this again, which announces the text and starts the
  // fade anew. That is why the callback has to be stable.
  useEffect(() => {
    // The other systems read out what appears in a live region.
    if (IS_IOS) AccessibilityInfo.announceForAccessibility(text);
    const fadeTo = (toValue: number, duration: number) =>
      Animated.timing(opacity, { toValue, duration, ...SMOOTH });
    // The steps run one after the other: 100 + 3000 + 200 = 3300 ms from the start to the hiding.
    const life = Animated.sequence([fadeTo(1, COMING), Animated.delay(STAYING), fadeTo(0, GOING)]);
    // A stopped sequence ends with finished false, so a toast that is unmounted early can't hide
    // the one that takes its place.
    life.start(({ finished }) => finished && setToastState({ hidden: true }));
    return () => life.stop();
  }, [opacity, text, setToastState]);

  return (
    <Animated.View style={[styles.toast, position, { backgroundColor, opacity }]}>
      {leftIcon ? (
        <CustomIcon name={leftIcon} size={SECONDARY_ICON_SIZE_CURRENT} color={color} />
      ) : null}
      <Text style={[T71, styles.words, { color }]}>
        {text}
        {clickableText ? (
          <>
            {' '}
            <Text role="button" onPress={clickableTextAction} style={styles.link}>
              {clickableText}
            </Text>
          </>
        ) : null}
      </Text>
      {buttonIcon ? (
        <TertiaryButtonVesk
          name={buttonIcon}
          size={SECONDARY_ICON_SIZE_CURRENT}
          buttonTextColor={color}
          marginLeft={0}
          marginRight={0}
          onPress={() => setToastState({ hidden: true })}
        />
      ) : null}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  toast: {
    position: 'absolute',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 16,
    borderRadius: 8,
    ...drawnShadow(BASIC_SHADOW_STYLES_CURRENT),
  },
  words: { flex: 1 },
  link: { textDecorationLine: 'underline' },
});
