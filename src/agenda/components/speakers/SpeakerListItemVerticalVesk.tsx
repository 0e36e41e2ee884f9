/*
 * Draws one cell of the speakers' grid, with the width deciding the cell, the picture's size and
 * which image is asked for. The cell is memoized, so it is drawn again for new props or a new
 * theme and not for each render of the grid.
 */
import { weakMapMemoize } from '@reduxjs/toolkit';
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import type { Speaker } from '@/agenda/types';
import { Avatar } from '@/components/avatars/Avatar';
import { PersonDetails } from '@/components/avatars/PersonDetails';
import { useHighQualityImageUrl } from '@/foundation/hooks/useHighQualityImageUrl';
import { CARD_BORDER_CURRENT } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';
import { Press } from '@/platform/listElements';

const { borderRadius } = CARD_BORDER_CURRENT;
/**
 * Cells of equal width share one style object: the first cell of 160 points creates it and the
 * others get it from the cache.
 */
const asWideAs = weakMapMemoize((width: number) => StyleSheet.create({ cell: { width } }).cell);

type Props = {
  speaker: Speaker;
  /** Points. */
  width: number;
  /**
   * Receives the speaker, so that the grid can give one unchanging function to its cells; a new
   * one on each render would undo the memo.
   */
  onPress: (speaker: Speaker) => void;
};

/** A speaker in the grid: a square picture over the name. */
export const SpeakerListItemVerticalVesk = memo(({ speaker, width, onPress }: Props) => {
  const { mainTitleColor, mainTextColor } = useTheme().colors;
  return (
    <Press look={asWideAs(width)} onPress={() => onPress(speaker)}>
      <Avatar
        imageUrl={useHighQualityImageUrl(speaker.thumbnailSet?.large, width)}
        firstName={speaker.firstname}
        lastName={speaker.lastname}
        size={width}
        radius={borderRadius as number}
      />
      <PersonDetails
        vertical
        person={speaker}
        mainTitleColor={mainTitleColor}
        mainTextColor={mainTextColor}
        style={styles.details}
      />
    </Press>
  );
});

const styles = StyleSheet.create({ details: { marginTop: 8 } });
