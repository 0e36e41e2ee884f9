import type { ComponentProps } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { Layer } from '@/components/overlays/Layer';

/** Darkens the whole window behind a card. */
export const PopupLayer = ({ style, ...layer }: ComponentProps<typeof Layer>) => (
  <Layer {...layer} style={[styles.layer, style]} />
);

type BackdropProps = { onPress?: (() => void) | null; testID?: string };

/** Hears presses beside a card or sheet. Stands after it: a screen reader and the keyboard start there. */
export const Backdrop = ({ onPress, testID = 'popup-backdrop' }: BackdropProps) => (
  <Pressable
    testID={testID}
    accessible={false}
    aria-hidden
    tabIndex={-1}
    onPress={onPress}
    style={styles.backdrop}
  />
);

const styles = StyleSheet.create({
  layer: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  backdrop: { ...StyleSheet.absoluteFill, zIndex: 0 },
});
