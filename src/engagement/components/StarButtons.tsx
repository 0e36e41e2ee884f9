import { StyleSheet, View } from 'react-native';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { chosen, spoken } from '@/foundation/texts/spoken';
import { GREY_500 } from '@/foundation/theme/colors';
import { useMainColorOn } from '@/foundation/theme/useMainColorOn';
import { useTheme } from '@/foundation/theme/useTheme';

const STARS = [1, 2, 3, 4, 5];
const SIZE = 32;

type Props = {
  /** From 1 to 5; 0 stands for none. */
  rating: number;
  onRate: (rating: number) => void;
  disabled?: boolean;
};

/** A press on the last star that is lit puts all of them out. */
export function StarButtons({ rating, onRate, disabled }: Props) {
  const { mainTextColor } = useTheme().colors;
  const lit = useMainColorOn('backgroundCardsColor');
  const colorOf = (star: number) => (star <= rating ? lit : mainTextColor);
  return (
    <View style={styles.row}>
      {STARS.map((star) => (
        <TertiaryButtonVesk
          key={star}
          aria-label={`${star} ${star === 1 ? spoken.star : spoken.stars}`}
          {...chosen(star === rating)}
          name={star <= rating ? 'star-fill-vesk' : 'star-line-vesk'}
          size={SIZE}
          marginLeft={0}
          marginRight={0}
          buttonTextColor={disabled ? GREY_500 : colorOf(star)}
          disabled={disabled}
          onPress={() => onRate(star === rating ? 0 : star)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 16 },
});
