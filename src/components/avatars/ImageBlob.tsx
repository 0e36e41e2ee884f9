/*
 * Draws an emoji on a coloured circle, scaled to it: a size of 60 gives a radius of 30 and an
 * emoji of 36.
 */
import { StyleSheet, View } from 'react-native';
import { Emoji, type EmojiName } from '@/components/avatars/Emoji';

/**
 * AuthorRow takes TINY for its avatars too, so changing it resizes real faces as well.
 */
export const blobSize = { BIG: 60, SMALL: 48, TINY: 40 } as const;

type Props = { size?: number; emoji: EmojiName; backgroundColor: string };

/** Stands for somebody who doesn't want to be known. */
export const ImageBlob = ({ size = blobSize.BIG, emoji, backgroundColor }: Props) => (
  <View
    style={[styles.blob, { width: size, height: size, borderRadius: size / 2, backgroundColor }]}
  >
    <Emoji name={emoji} size={0.6 * size} />
  </View>
);

const styles = StyleSheet.create({ blob: { alignItems: 'center', justifyContent: 'center' } });
