/*
 * Scrolls a thousand labelled rows, each with a like button. Likes live in one module-wide set
 * keyed by label, which rows read while rendering and change on a press, so they outlast the rows
 * and the list itself.
 */
import { memo, useReducer } from 'react';
import { StyleSheet, View } from 'react-native';
import { ToggleIconButton } from '@/components/buttons/ToggleIconButton';
import { MenuLinkItem } from '@/components/lists/MenuLinkItem';
import { RecyclingList } from '@/platform/recyclingList';

const rows = Array.from({ length: 1000 }, (_, index) => `Row ${index + 1}`);
const nothing = () => {};
/** Kept outside the rows, since a row that scrolls away comes back as another one. */
const liked = new Set<string>();

const Row = memo(function Row({ label }: { label: string }) {
  // Changing the set tells React nothing, so a counter whose value is never read is raised to draw
  // the row again.
  const [, redraw] = useReducer((count) => count + 1, 0);
  const isLiked = liked.has(label);
  function like() {
    // Deleting returns true when the label was there, so one line removes a like or, failing that,
    // adds it.
    if (!liked.delete(label)) liked.add(label);
    redraw();
  }
  return (
    <View style={styles.row}>
      <View style={styles.item}>
        <MenuLinkItem icon="user-line-vesk" label={label} onPress={nothing} />
      </View>
      <ToggleIconButton
        aria-label={`Like ${label}`}
        icon={isLiked ? 'heart-3-fill-vesk' : 'heart-3-line-vesk'}
        isToggled={isLiked}
        onPress={like}
        style={styles.like}
      />
    </View>
  );
});

const renderItem = ({ item }: { item: string }) => <Row label={item} />;

export const LongList = () => (
  <RecyclingList data={rows} renderItem={renderItem} keyExtractor={(label) => label} />
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  item: { flex: 1 },
  like: { marginRight: 16 },
});
