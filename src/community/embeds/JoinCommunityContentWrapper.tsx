/*
 * Draws a title, up to two texts, the faces and an outlined button in one centred column. The
 * words, the press and the loading state come from the parent, while the faces and their total are
 * read here through useCommunityFaces, which also asks for them where matchmaking is on. It joins
 * nobody by itself: a press only calls `onPress`.
 */
import { StyleSheet, View } from 'react-native';
import { useCommunityFaces } from '@/community/embeds/useCommunityFaces';
import { JoinCommunityImages } from '@/components/avatars/JoinCommunityImages';
import { VeskPrimaryButton } from '@/components/buttons/VeskPrimaryButton';
import { Text } from '@/components/text/Text';
import { useOrientationChange } from '@/foundation/hooks/useOrientationChange';
import {
  cardContentWidthCurrent,
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { T55_MEDIUM, T71 } from '@/foundation/theme/textStyles';
import { useMainColorOn } from '@/foundation/theme/useMainColorOn';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = {
  /**
   * Either text may be missing or empty and is then dropped together with its gap. Both serve as
   * React keys, so they have to differ.
   */
  microcopy: { title: string; text1?: string; text2?: string; button: string };
  onPress: () => void;
  /**
   * Separate from `isDisabled`, so a parent that wants no second press while it waits sets both.
   */
  isLoading?: boolean;
  isDisabled?: boolean;
};

/** Invites to the event's community, of whichever kind it is, with faces of those who are there. */
export function JoinCommunityContentWrapper({
  microcopy: { title, text1, text2, button },
  onPress,
  isLoading = false,
  isDisabled = false,
}: Props) {
  const { colors, colorMode } = useTheme();
  const color = useMainColorOn('backgroundSkinColor');
  // Follows the screen as the device turns. The button takes three margins less: a content width
  // of 340 and a margin of 20 give 280.
  const width = cardContentWidthCurrent(useOrientationChange().SCREEN_WIDTH);
  const { total, people } = useCommunityFaces();

  return (
    <View style={styles.content}>
      <View style={styles.texts}>
        <Text role="heading" style={[T55_MEDIUM, styles.text, { color: colors.mainTitleColor }]}>
          {title}
        </Text>
        {[text1, text2].filter(Boolean).map((text) => (
          <Text key={text} style={[T71, styles.text, { color: colors.mainTextColor }]}>
            {text}
          </Text>
        ))}
      </View>
      <JoinCommunityImages total={total} peopleWithImages={people} />
      <VeskPrimaryButton
        text={button}
        isLoading={isLoading}
        wheelSpinner
        disabled={isDisabled}
        backgroundColor="transparent"
        borderColor={color}
        buttonTextColor={color}
        pressedDarken={colorMode === 'light'}
        style={{ width: width - 3 * HORIZONTAL_SCREEN_MARGIN_CURRENT }}
        onPress={onPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 1.5 * VERTICAL_MARGIN_CURRENT },
  texts: { gap: 6 },
  text: { textAlign: 'center' },
});
