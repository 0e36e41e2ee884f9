/*
 * Shows one sentence about an attendee in which only the name can be pressed. `getFullText` splits
 * the sentence into the name and what follows it, and the attendee's id decides which page a press
 * opens.
 */
import { StyleSheet } from 'react-native';
import type { ClassicPerson } from '@/api/records/community';
import { Text } from '@/components/text/Text';
import { useAppNavigation } from '@/foundation/navigation/hooks';
import { T70, T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { getFullText } from '@/foundation/utilities/names';

type Props = { text: string; attendee: ClassicPerson };

/** "Anna Berg, CTO at Acme, just viewed your profile", where the name leads to her page. */
export function ViewProfileLink({ text, attendee }: Props) {
  const navigation = useAppNavigation();
  const { mainTextColor } = useTheme().colors;
  const { name, restOfText } = getFullText(text, attendee);
  // The name is nested in the outer `Text` so that both wrap as one paragraph; as siblings in a
  // `View` they would be laid out as separate blocks.
  return (
    <Text selectable style={[T71, { color: mainTextColor }]}>
      <Text
        role="link"
        onPress={() => navigation.navigate('AttendeePage', { attendeeId: attendee.id })}
        style={[T70, styles.name, { color: mainTextColor }]}
      >
        {name}
      </Text>
      {restOfText}
    </Text>
  );
}

const styles = StyleSheet.create({ name: { textDecorationLine: 'underline' } });
