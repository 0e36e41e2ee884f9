import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { Speaker } from '@/agenda/types';
import { PersonDetails } from '@/components/avatars/PersonDetails';
import { usePicture } from '@/components/avatars/usePicture';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { Picture } from '@/components/pictures/Picture';
import { useHighQualityImageUrl } from '@/foundation/hooks/useHighQualityImageUrl';
import { CARD_BORDER_CURRENT } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';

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
  const square = [styles.picture, { width, height: width, backgroundColor: backgroundCardsColor }];
  return (
    <Pressable
      role="button"
      onPress={() => onPress(speaker)}
      style={({ pressed }) => [{ width }, pressed && styles.pressed]}
    >
      {picture ? (
        <Picture {...picture} style={square} />
      ) : (
        <View style={square}>
          <CustomIcon name="speaker-fill-vesk" size={0.3 * width} color={backgroundSkinColor} />
        </View>
      )}
      <PersonDetails
        vertical
        person={speaker}
        mainTitleColor={mainTitleColor}
        mainTextColor={mainTextColor}
        style={styles.details}
      />
    </Pressable>
  );
});

const styles = StyleSheet.create({
  picture: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: CARD_BORDER_CURRENT.borderRadius,
  },
  pressed: { opacity: 0.5 },
  details: { marginTop: 8 },
});
