/*
 * Draws one row per choice: a label with its share, then a track with a bar as wide as that share.
 * With isFull the choice's text stands above the row. Otherwise it is drawn twice in the track,
 * once on the track itself and once in the bar, which clips its copy. The measured track width is
 * state shared by all rows, and it gives the clipped copy the room that the text outside has.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { type QuestionWithResult, shareLabel } from '@/engagement/pollResults';
import { SMALL_BORDER, VERTICAL_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { T70, T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = { questionWithResult: QuestionWithResult; limit: number; isFull: boolean };

/**
 * Both copies come from here, so they start at the same padding with the same style, and the
 * letters lie over each other. Where the bar ends the colour can change in the middle of a letter.
 */
const Inside = ({ text, color }: { text: string; color: string }) => (
  <Text numberOfLines={1} style={[T71, styles.inside, { color }]}>
    {text}
  </Text>
);

/** How many took each choice, as bars. A text in a bar has another colour as far as that reaches. */
export function ChoicesScaleResult({ questionWithResult, limit, isFull }: Props) {
  const {
    mainColor,
    buttonTextColor,
    mainTextColor: color,
    backgroundCardsColor,
  } = useTheme().colors;
  // Zero until the first layout, so the copy in the bar has no room before that. One state is
  // enough for all rows, as they share one label width and their tracks take the rest.
  const [trackWidth, setTrackWidth] = useState(0);
  const { choices = [], resultsPercentage } = questionWithResult;
  // Without any percentages nothing is drawn. A choice that is merely absent from them keeps its
  // row, with an empty bar.
  if (!resultsPercentage) return null;
  // Labels are made before the rows because the longest sets the width for all: one of 4
  // characters stays at 44, one of 5 gives 50.
  const shown = choices.slice(0, limit).map(({ id, text }) => {
    return { id, text, label: shareLabel(questionWithResult, id) };
  });
  // A share with decimals needs more, and all bars start at one line.
  const labelWidth = Math.max(44, ...shown.map(({ label }) => label.length * 10));
  return (
    <View style={{ gap: isFull ? VERTICAL_MARGIN_CURRENT : 8 }}>
      {shown.map(({ id, text, label }) => {
        // Capped so that the bar ends where the track does: 104 becomes 100.
        const share = Math.min(resultsPercentage[id] ?? 0, 100);
        return (
          <View key={id}>
            {isFull ? <Text style={[T71, styles.above, { color }]}>{text}</Text> : null}
            <View style={styles.row}>
              <Text style={[T70, { width: labelWidth, color }]}>{label}</Text>
              <View
                onLayout={({ nativeEvent }) => setTrackWidth(nativeEvent.layout.width)}
                style={[styles.track, { backgroundColor: backgroundCardsColor }]}
              >
                {isFull ? null : <Inside text={text} color={color} />}
                <View style={[styles.bar, { width: `${share}%`, backgroundColor: mainColor }]}>
                  {isFull ? null : (
                    <View aria-hidden style={{ width: trackWidth }}>
                      <Inside text={text} color={buttonTextColor} />
                    </View>
                  )}
                </View>
              </View>
            </View>
          </View>
        );
      })}
    </View>
  );
}

/**
 * The bar is pinned to three sides of the track. Its right side is left open, so the percentage
 * decides where it ends.
 */
const styles = StyleSheet.create({
  above: { marginBottom: 4 },
  row: { flexDirection: 'row', alignItems: 'center' },
  track: {
    ...SMALL_BORDER,
    flex: 1,
    justifyContent: 'center',
    height: 40,
    overflow: 'hidden',
  },
  bar: {
    ...StyleSheet.absoluteFill,
    right: undefined,
    justifyContent: 'center',
    overflow: 'hidden',
  },
  inside: { paddingHorizontal: 12 },
});
