/*
 * Shows a title above a long text that is cut after a number of lines and can be opened and closed
 * again. ReadMoreText does the cutting; this card gives it the styles and the two links to show
 * below the text.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LinkVesk } from '@/components/buttons/LinkVesk';
import { CardTitle } from '@/components/cards/CardTitle';
import { ReadMoreText } from '@/components/text/ReadMoreText';
import { eventHome } from '@/foundation/texts';
import { T70, T71 } from '@/foundation/theme/textStyles';
import { useMainColorOn } from '@/foundation/theme/useMainColorOn';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = {
  title?: string;
  description?: string;
  moreText?: string;
  lessText?: string;
  numberOfLines?: number;
  style?: StyleProp<ViewStyle>;
};

/** What an event, a partner or a person says of itself. */
export function AboutCardVesk({
  title,
  description,
  moreText = eventHome.readMore,
  lessText = eventHome.readLess,
  numberOfLines = 6,
  style,
}: Props) {
  const { colors } = useTheme();
  const color = useMainColorOn('backgroundSkinColor');
  // Without a description the title is not shown either. The check comes after the hooks, which
  // must run on every render.
  if (!description) return null;
  // Takes the text first and returns the function that ReadMoreText calls with its press handler,
  // so one definition serves both the "more" and the "less" link.
  const footer = (text: string) => (press: () => void) => (
    <LinkVesk
      text={text}
      textStyle={[T70, styles.linkText, { color }]}
      style={styles.link}
      onPress={press}
    />
  );
  return (
    <View style={[styles.card, style]}>
      <CardTitle text={title} color={colors.mainTitleColor} />
      <ReadMoreText
        selectable
        numberOfLines={numberOfLines}
        textStyles={[T71, styles.text, { color: colors.mainTextColor }]}
        renderTruncatedFooter={footer(moreText)}
        renderRevealedFooter={footer(lessText)}
      >
        {description}
      </ReadMoreText>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  /** More room between the lines than in short texts. */
  text: { lineHeight: 21 },
  link: { alignSelf: 'flex-start', marginLeft: -8, marginTop: 4, borderWidth: 0 },
  linkText: { textDecorationLine: 'underline' },
});
