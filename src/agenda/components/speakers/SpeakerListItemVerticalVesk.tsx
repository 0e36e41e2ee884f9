import { weakMapMemoize } from '@reduxjs/toolkit';
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import type { Speaker } from '@/agenda/types';
import { PersonDetails } from '@/components/avatars/PersonDetails';
import { usePicture } from '@/components/avatars/usePicture';
import { characterOf, GLYPH_FONT } from '@/components/pictures/CustomIcon';
import { Picture } from '@/components/pictures/Picture';
import { useHighQualityImageUrl } from '@/foundation/hooks/useHighQualityImageUrl';
import { filledWith, inColor } from '@/foundation/theme/colorStyles';
import { CARD_BORDER_CURRENT } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';
import { Press, Words } from '@/platform/listElements';

const NOBODY = characterOf('speaker-fill-vesk');

const { borderRadius } = CARD_BORDER_CURRENT;
const sizedTo = weakMapMemoize((width: number) =>
  StyleSheet.create({
    cell: { width },
    picture: { width, height: width, borderRadius },
    glyph: { fontSize: 0.3 * width, lineHeight: width, textAlign: 'center' },
  }),
);

type Props = {
  speaker: Speaker;
  /** Points. */
  width: number;
  onPress: (speaker: Speaker) => void;
};

/** A speaker in the grid: a square picture over the name. */
export const SpeakerListItemVerticalVesk = memo(({ speaker, width, onPress }: Props) => {
  const { mainTitleColor, mainTextColor, backgroundCardsColor, backgroundSkinColor } =
    useTheme().colors;
  const picture = usePicture(useHighQualityImageUrl(speaker.thumbnailSet?.large, width));
  const sizes = sizedTo(width);
  const square = [sizes.picture, filledWith(backgroundCardsColor)];
  return (
    <Press look={sizes.cell} onPress={() => onPress(speaker)}>
      {picture ? (
        <Picture {...picture} style={square} />
      ) : (
        <Words aria-hidden look={[GLYPH_FONT, square, sizes.glyph, inColor(backgroundSkinColor)]}>
          {NOBODY}
        </Words>
      )}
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
