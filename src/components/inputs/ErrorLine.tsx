/*
 * Fades a field's error text in and out. Two effects share `shown`: the first copies the message
 * into it, the second animates the opacity and empties it after the fade out, which takes the text
 * away.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Text } from '@/components/text/Text';
import { INDICATOR_COLOR_CURRENT } from '@/foundation/theme/colors';
import { SMOOTH } from '@/foundation/theme/motion';
import { T81 } from '@/foundation/theme/textStyles';

type Props = { isError: boolean; message: string; style?: StyleProp<ViewStyle> };

/** What is wrong with a field, under it. Takes no room: what follows the field leaves some. */
export function ErrorLine({ isError, message, style }: Props) {
  // Kept in a ref so that a new render doesn't start the fade over from 0.
  const opacity = useRef(new Animated.Value(0)).current;
  // Stays while it fades out, whatever the caller clears meanwhile.
  const [shown, setShown] = useState('');

  useEffect(() => {
    if (isError) setShown(message);
  }, [isError, message]);

  useEffect(() => {
    if (!shown) return;
    const toValue = isError ? 1 : 0;
    const fade = Animated.timing(opacity, { toValue, duration: 200, ...SMOOTH });
    // An error that returns during the fade out stops it with `finished` false, so this callback
    // can't clear the text that is needed again.
    fade.start(({ finished }) => finished && !isError && setShown(''));
    return () => fade.stop();
  }, [shown, isError, opacity]);

  return (
    <Animated.View role="alert" style={[styles.line, { opacity }, style]}>
      {shown ? <Text style={[T81, { color: INDICATOR_COLOR_CURRENT }]}>{shown}</Text> : null}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  line: {
    position: 'absolute',
    top: '100%',
    left: 4,
    right: 4,
    zIndex: 1,
    paddingTop: 2,
    pointerEvents: 'none',
  },
});
