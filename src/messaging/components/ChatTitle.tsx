/*
 * Draws the head of a chat from the partner's details in the store: picture, name and, when they
 * have a title, a second line that joins it to the company. It takes no props, so it shows
 * whomever the store holds and changes with them.
 */
import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/avatars/Avatar';
import { Text } from '@/components/text/Text';
import { useOrientationChange } from '@/foundation/hooks/useOrientationChange';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { T60, T81 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { concatFirstAndLastNames } from '@/foundation/utilities/names';

/** The person at the other end. */
export function ChatTitle() {
  const { colors } = useTheme();
  // Selects the object as it is held and takes it apart outside. A selector that built a new
  // object would give a different result on each call and redraw the title needlessly.
  const { firstName, lastName, photoUrl, title, company } = useStoreSelector(
    (state) => state.chat.targetDetails,
  );
  // Leaves eight margins of the screen free: with a margin of 16 and a screen of 390, the row is
  // 262 wide. The width comes from a hook, so it follows when the device is turned.
  const width = useOrientationChange().SCREEN_WIDTH - 8 * HORIZONTAL_SCREEN_MARGIN_CURRENT;
  return (
    <View style={[styles.row, { width }]}>
      <Avatar imageUrl={photoUrl} firstName={firstName} lastName={lastName} size={PICTURE} />
      <View style={styles.words}>
        <Text
          role="heading"
          selectable
          numberOfLines={1}
          style={[T60, { color: colors.mainTitleColor }]}
        >
          {concatFirstAndLastNames(firstName, lastName)}
        </Text>
        {title ? (
          <Text selectable numberOfLines={1} style={[T81, { color: colors.mainTextColor }]}>
            {concatFirstAndLastNames(title, company, '@')}
          </Text>
        ) : null}
      </View>
    </View>
  );
}

/**
 * Declared below the component that uses it, which works because it is read at drawing time, after
 * the module has run.
 */
const PICTURE = 40;

/**
 * `words` takes what the picture and the gap leave, in a row of 262 that is 262 - 40 - 12 = 210,
 * and longer texts are cut there to one line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
});
