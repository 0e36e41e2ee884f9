/*
 * Puts a card's title and a pressable text at opposite ends of one row.
 */
import { StyleSheet, View } from 'react-native';
import { LinkVesk } from '@/components/buttons/LinkVesk';
import { CardTitle } from '@/components/cards/CardTitle';
import { T71_700 } from '@/foundation/theme/textStyles';
import { useMainColorOn } from '@/foundation/theme/useMainColorOn';
import { useTheme } from '@/foundation/theme/useTheme';

/**
 * The role is a button by default; pass link where the press leads to another place, so that
 * screen readers announce it as such.
 */
type Props = { title: string; action: string; role?: 'button' | 'link'; onPress: () => void };

/** A card's title, with the way to more of it. */
export function TitleRow({ title, action, role = 'button', onPress }: Props) {
  const { colors } = useTheme();
  const color = useMainColorOn('backgroundSkinColor');
  return (
    <View style={styles.row}>
      <CardTitle text={title} color={colors.mainTitleColor} style={styles.title} />
      <LinkVesk
        role={role}
        text={action}
        textStyle={[T71_700, { color }]}
        style={styles.link}
        onPress={onPress}
      />
    </View>
  );
}

/**
 * A long title shrinks and leaves the action its room. The negative vertical margins take 8 points
 * off the height that the link adds to the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  title: { flexShrink: 1 },
  /** Its words end where the cards do. */
  link: { marginRight: -8, marginVertical: -4, borderWidth: 0 },
});
