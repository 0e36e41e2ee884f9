import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/PressArea';
import {
  GREY_600,
  SEPARATOR_COLOR_CURRENT,
  TARVOMAIN_COLOR_CURRENT,
} from '@/foundation/theme/colors';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = {
  numOfIndicators?: number;
  selectedIndicatorIndex?: number;
  /** Of the selected one. */
  backgroundColor?: string;
  /** Turns to a page, for those who don't swipe. */
  onChoose: (index: number) => void;
  /** What a page is: "Ticket 2". */
  name: string;
};

/** Dots that tell which of several pages shows. */
export function IndexIndicatorsVesk({
  numOfIndicators = 0,
  selectedIndicatorIndex = 0,
  backgroundColor = TARVOMAIN_COLOR_CURRENT,
  onChoose,
  name,
}: Props) {
  const { colorMode } = useTheme();
  if (numOfIndicators === 0) return null;
  const others = colorMode === 'dark' ? GREY_600 : SEPARATOR_COLOR_CURRENT;
  return (
    <View style={styles.row}>
      {Array.from({ length: numOfIndicators }, (_, at) => (
        <PressArea
          // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
          key={at}
          aria-label={`${name} ${at + 1}`}
          aria-current={at === selectedIndicatorIndex}
          hitSlop={{ top: 12, bottom: 12, left: 4, right: 4 }}
          onPress={() => onChoose(at)}
          style={[
            styles.dot,
            { backgroundColor: at === selectedIndicatorIndex ? backgroundColor : others },
          ]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
