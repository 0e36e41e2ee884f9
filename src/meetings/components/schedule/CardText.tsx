/*
 * Renders the words inside a schedule card: a title of at most two lines and, below it, a pin icon
 * beside a one-line location. An empty title shows a shimmer in its place, while an empty location
 * leaves its row out altogether. The result is a fragment, so the space between the two comes from
 * the parent's style.
 */
import { StyleSheet, View } from 'react-native';
import { Shimmer } from '@/components/loaders/Shimmer';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { Text } from '@/components/text/Text';
import { ICON_SMALL_SIZE_CURRENT, SHIMMER_TEXT_HEIGHT } from '@/foundation/theme/sizes';
import { T60, T81 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = { title: string; location: string };

/** What a row of the schedule is called, and where it takes place. */
export function CardText({ title, location }: Props) {
  const { mainTitleColor, mainTextColor } = useTheme().colors;
  return (
    <>
      {title ? (
        <Text numberOfLines={2} style={[T60, styles.title, { color: mainTitleColor }]}>
          {title}
        </Text>
      ) : (
        <Shimmer width="60%" height={SHIMMER_TEXT_HEIGHT} />
      )}
      {location ? (
        <View style={styles.place}>
          <CustomIcon name="map-pin-2-line" size={ICON_SMALL_SIZE_CURRENT} color={mainTextColor} />
          <Text numberOfLines={1} style={[T81, styles.name, { color: mainTextColor }]}>
            {location}
          </Text>
        </View>
      ) : null}
    </>
  );
}

/**
 * A name that can shrink gets cut off within its row, where a long location would otherwise run
 * past the card's edge.
 */
const styles = StyleSheet.create({
  title: { lineHeight: 20 },
  place: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  name: { flexShrink: 1 },
});
