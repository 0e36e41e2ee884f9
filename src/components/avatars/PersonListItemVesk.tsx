import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { PersonDetails } from '@/components/avatars/PersonDetails';
import { PersonListItemImage } from '@/components/avatars/PersonListItemImage';
import { type Person, type PersonType, personTypes } from '@/components/avatars/types';
import { ruledIn } from '@/foundation/theme/colorStyles';
import { ATTENDEE_ITEM_HEIGHT } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';
import { Press } from '@/platform/listElements';

type Props<Row extends Person> = {
  /** Must stay the same object while nothing about the person changes, as must `onPress`. */
  person: Row;
  onPress?: (person: Row) => void;
  role?: string;
  /** The row of a speaker grows with its text, that of an attendee is as high as all of a long list. */
  type?: PersonType;
  /** Of a line above the row. */
  lineColor?: string;
};

function Row<One extends Person>({
  person,
  onPress,
  role,
  type = personTypes.ATTENDEE,
  lineColor,
}: Props<One>) {
  const { colors } = useTheme();
  return (
    <Press
      onPress={() => onPress?.(person)}
      look={[
        styles.row,
        type === personTypes.SPEAKER ? styles.speaker : styles.attendee,
        lineColor !== undefined && ruledIn(lineColor),
      ]}
    >
      <PersonListItemImage person={person} />
      <PersonDetails
        person={person}
        role={role}
        mainTitleColor={colors.mainTitleColor}
        mainTextColor={colors.mainTextColor}
        style={styles.details}
      />
    </Press>
  );
}

/** One person in a list of them. Leaves the margins at its sides to the list. */
export const PersonListItemVesk = memo(Row) as typeof Row;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, outlineOffset: -2 }, // in a long list it has no room around it
  speaker: { alignItems: 'flex-start', minHeight: ATTENDEE_ITEM_HEIGHT },
  attendee: { alignItems: 'center', height: ATTENDEE_ITEM_HEIGHT },
  details: { flex: 1 },
});
