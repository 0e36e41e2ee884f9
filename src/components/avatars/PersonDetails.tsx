import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Person } from '@/components/avatars/types';
import { Text } from '@/components/text/Text';
import { NON_BREAKABLE_SPACE } from '@/foundation/constants';
import { T60, T71 } from '@/foundation/theme/textStyles';
import { concatFirstAndLastNames } from '@/foundation/utilities/names';

type Props = {
  person: Person;
  mainTitleColor: string;
  mainTextColor: string;
  role?: string;
  /** Shows all words, however many lines they take. */
  vertical?: boolean;
  style?: StyleProp<ViewStyle>;
};

function fullName({ prefix, firstname, lastname, suffix }: Person) {
  const name = concatFirstAndLastNames(firstname, lastname);
  return `${prefix ? `${prefix} ` : ''}${name}${suffix ? `, ${suffix}` : ''}`;
}

const workOf = ({ title, company }: Person) =>
  title && company ? `${title} @${NON_BREAKABLE_SPACE}${company}` : title || company;

/** Who somebody is, in up to three texts. */
export function PersonDetails({
  person,
  mainTitleColor,
  mainTextColor,
  role,
  vertical = false,
  style,
}: Props) {
  const work = workOf(person);
  const lines = (most: number) => (vertical ? undefined : most);
  return (
    <View style={[styles.column, style]}>
      {role ? (
        <Text numberOfLines={lines(1)} style={[T71, styles.line, { color: mainTextColor }]}>
          {role}
        </Text>
      ) : null}
      <Text numberOfLines={lines(2)} style={[T60, styles.line, { color: mainTitleColor }]}>
        {fullName(person)}
      </Text>
      {work ? (
        <Text numberOfLines={lines(2)} style={[T71, styles.line, { color: mainTextColor }]}>
          {work}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'flex-start' },
  /** Otherwise as wide as its longest word. */
  line: { maxWidth: '100%' },
});
