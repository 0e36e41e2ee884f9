/*
 * Stacks an optional role, the full name and an optional line of work, in colours that the caller
 * hands in instead of a theme read here.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import type { Person } from '@/components/avatars/types';
import { NON_BREAKABLE_SPACE } from '@/foundation/constants';
import { inColor } from '@/foundation/theme/colorStyles';
import { T60, T71 } from '@/foundation/theme/textStyles';
import { fullName } from '@/foundation/utilities/names';
import { Box, Words } from '@/platform/listElements';

type Props = {
  person: Person;
  mainTitleColor: string;
  mainTextColor: string;
  role?: string;
  /** Shows all words, however many lines they take. */
  vertical?: boolean;
  style?: StyleProp<ViewStyle>;
};

/**
 * "CTO" and "Acme" become "CTO @ Acme", with a space that can't break, so the @ never ends a line
 * without its company. With only one of them that one stands alone, and with neither the line is
 * left out.
 */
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
  // Vertical leaves both limits undefined, which means no limit. Otherwise the role gets one line,
  // the name and the work two each.
  const [one, two] = vertical ? [] : ([1, 2] as const);
  const plain = [T71, inColor(mainTextColor)];
  return (
    <Box look={style}>
      {role ? (
        <Words numberOfLines={one} look={plain}>
          {role}
        </Words>
      ) : null}
      <Words numberOfLines={two} look={[T60, inColor(mainTitleColor)]}>
        {fullName(person)}
      </Words>
      {work ? (
        <Words numberOfLines={two} look={plain}>
          {work}
        </Words>
      ) : null}
    </Box>
  );
}
