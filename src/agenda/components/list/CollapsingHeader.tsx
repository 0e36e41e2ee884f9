/*
 * Folds its children away by animating height and opacity together over 150 milliseconds; they
 * stay mounted, so their state survives.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { DAYS_HEIGHT } from '@/agenda/components/list/AgendaDaysMenuVesk';

const LISTS_HEIGHT = 64;

type Props = { isShown: boolean; hasDays: boolean; children: ReactNode };

/** Gives its room to the list while somebody reads on. */
export function CollapsingHeader({ isShown, hasDays, children }: Props) {
  const [opening] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const toValue = isShown ? 1 : 0;
    const sliding = Animated.timing(opening, { toValue, duration: 150, useNativeDriver: false });
    sliding.start();
    return () => sliding.stop();
  }, [opening, isShown]);

  // The added 5 is the margin below the days menu. With days the full height is 64 + 45 = 109, and
  // halfway through the slide it is 54.5.
  const height = LISTS_HEIGHT + (hasDays ? DAYS_HEIGHT + 5 : 0);
  return (
    <Animated.View
      aria-hidden={!isShown}
      style={[styles.header, { opacity: opening, height: Animated.multiply(opening, height) }]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ header: { overflow: 'hidden' } });
