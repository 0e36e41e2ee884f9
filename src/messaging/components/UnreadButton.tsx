/*
 * Lets one flag, `isUnread`, decide both the drawn badge and the words added to the label, so that
 * the mark is also told to people who use a screen reader. The other props go to the button as
 * they are.
 */
import { StyleSheet } from 'react-native';
import type { GlyphName } from '@/assets/icons/glyphs';
import { Badge } from '@/components/buttons/Badge';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { glyphButtonName, spoken } from '@/foundation/texts/spoken';

type Props = {
  name: GlyphName;
  isUnread: boolean;
  disabled?: boolean;
  isLoading?: boolean;
  onPress: () => void;
};

/** Leads to messages, with a mark while some are unread. */
export const UnreadButton = ({ name, isUnread, ...button }: Props) => (
  <TertiaryButtonVesk
    {...button}
    name={name}
    aria-label={isUnread ? `${glyphButtonName(name)}, ${spoken.unread}` : glyphButtonName(name)}
    textComponent={isUnread ? <Badge style={styles.badge} /> : undefined}
  />
);

/**
 * Absolute, so the badge takes no room when it comes or goes; the negative offsets let it stick
 * out by 3 at the corner.
 */
const styles = StyleSheet.create({ badge: { position: 'absolute', top: -3, right: -3 } });
