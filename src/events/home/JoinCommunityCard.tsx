/*
 * Draws a centred card with faces from the community, a heading, a text and a button, or nothing
 * when useCommunityEntry says it is not to be shown. That hook also decides which set of words is
 * used, whether the button shows its loading state, and what a press does. The card's ground and
 * the button share the same enter function, so both ways in behave alike.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useCommunityFaces } from '@/community/embeds/useCommunityFaces';
import { JoinCommunityImages } from '@/components/avatars/JoinCommunityImages';
import { VeskPrimaryButton } from '@/components/buttons/VeskPrimaryButton';
import { Text } from '@/components/text/Text';
import { CardWrapper } from '@/events/home/CardWrapper';
import { useCommunityEntry } from '@/events/home/useCommunityEntry';
import { community } from '@/foundation/texts';
import { BUTTON_HEIGHT, BUTTON_SMALL_HEIGHT } from '@/foundation/theme/sizes';
import { T55_MEDIUM, T70, T71 } from '@/foundation/theme/textStyles';
import { useMainColorOn } from '@/foundation/theme/useMainColorOn';
import { useTheme } from '@/foundation/theme/useTheme';

/**
 * The shape that both sets of words have to fit; text2 may be left out, and the filter before the
 * join then avoids an empty second line.
 */
type Words = { title: string; text1: string; text2?: string; button: string };

/** Invites to the event's community, or leads those who joined back to it. */
export function JoinCommunityCard() {
  const { colors, colorMode } = useTheme();
  // Used for the button's border and its words alike, as its own background is transparent and the
  // card shows through.
  const color = useMainColorOn('backgroundCardsColor');
  const { isShown, isJoined, isLoading, enter } = useCommunityEntry();
  const { total, people } = useCommunityFaces();
  // Stands below all the hooks, since React needs the same hooks in the same order on every
  // render, hidden card or not.
  if (!isShown) return null;

  const words: Words = isJoined ? community.startNetworking : community.joinNetworking;
  return (
    <CardWrapper style={styles.card}>
      {/* All of the card leads there; screen readers and the keyboard have its button. */}
      <Pressable aria-hidden tabIndex={-1} onPress={enter} style={styles.ground} />
      <View style={styles.faces}>
        <JoinCommunityImages total={total} peopleWithImages={people} avatarSize={BUTTON_HEIGHT} />
      </View>
      <View style={styles.texts}>
        <Text role="heading" style={[T55_MEDIUM, styles.text, { color: colors.mainTitleColor }]}>
          {words.title}
        </Text>
        <Text style={[T71, styles.text, { color: colors.mainTextColor }]}>
          {[words.text1, words.text2].filter(Boolean).join('\n')}
        </Text>
      </View>
      <VeskPrimaryButton
        text={words.button}
        isLoading={isLoading}
        backgroundColor="transparent"
        borderColor={color}
        buttonTextColor={color}
        pressedDarken={colorMode === 'light'}
        textStyle={T70}
        style={styles.button}
        onPress={enter}
      />
    </CardWrapper>
  );
}

/**
 * The ground fills the card and is drawn first, beneath the rest. Faces and texts take no pointer
 * events, so a press on them falls through to the ground; without that, they would cover most of
 * the pressable area.
 */
const styles = StyleSheet.create({
  card: { gap: 16, padding: 24 },
  ground: { position: 'absolute', inset: 0 },
  faces: { pointerEvents: 'none' },
  texts: { pointerEvents: 'none', gap: 6 },
  text: { textAlign: 'center' },
  button: { height: BUTTON_SMALL_HEIGHT, paddingHorizontal: 24 },
});
