/*
 * Turns a list of picture addresses, given as an array or as JSON text, into a short row of
 * overlapping avatars, or into nothing.
 */
import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/avatars/Avatar';
import { safeParse } from '@/foundation/utilities/json';
import { validateString } from '@/foundation/utilities/validateString';

const SIZE = 22;
const MOST = 3;

/** Some of the people who answered. */
export function ReplyPhotos({ photoUrls }: { photoUrls?: string[] | string }) {
  // The type stays `unknown` until `Array.isArray` has checked it, as parsed text could hold
  // anything.
  const addresses: unknown = typeof photoUrls === 'string' ? safeParse(photoUrls) : photoUrls;
  if (!Array.isArray(addresses)) return null;
  // Filtered before cutting, so unusable entries take no place: of five with two refused, three
  // are still shown.
  const shown: string[] = addresses.filter(validateString).slice(0, MOST);
  if (shown.length === 0) return null;
  return (
    <View style={styles.row}>
      {shown.map((address, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two people may have the same picture
        <Avatar key={index} imageUrl={address} size={SIZE} style={styles.photo} />
      ))}
    </View>
  );
}

/**
 * Each photo moves 8 to the left, and the row's padding makes up for the first. Three photos of 22
 * take 8 + 3 × 14 = 50.
 */
const OVERLAP = 8;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingLeft: OVERLAP },
  photo: { marginLeft: -OVERLAP },
});
