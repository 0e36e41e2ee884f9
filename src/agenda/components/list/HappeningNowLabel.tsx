import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { Text } from '@/components/text/Text';
import { agenda } from '@/foundation/texts';
import { T60 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

const HEIGHT = 2 * 16 + 24;

/** The last opening of the list in which it was said: a row that comes back doesn't repeat it. */
let lastSaid = 0;

/** Says for two seconds which session the agenda has opened on. */
export function HappeningNowLabel({ opening }: { opening: number }) {
  const { colors } = useTheme();
  const [share] = useState(() => new Animated.Value(1));
  const [isOver, setIsOver] = useState(lastSaid === opening);

  useEffect(() => {
    lastSaid = opening;
    const closing = Animated.timing(share, {
      toValue: 0,
      delay: 2000,
      duration: 250,
      useNativeDriver: false,
    });
    closing.start(({ finished }) => finished && setIsOver(true));
    return () => closing.stop();
  }, [share, opening]);

  if (isOver) return null;
  return (
    <Animated.View
      style={[styles.label, { opacity: share, height: Animated.multiply(share, HEIGHT) }]}
    >
      <Text style={[T60, { color: colors.mainTitleColor }]}>{agenda.onNow}</Text>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  label: { overflow: 'hidden', justifyContent: 'center', paddingHorizontal: 16 },
});
