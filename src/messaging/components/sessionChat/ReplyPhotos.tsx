import { StyleSheet, View } from 'react-native';
import { ImageBlob } from '@/components/avatars/ImageBlob';
import { usePicture } from '@/components/avatars/usePicture';
import { Picture } from '@/components/pictures/Picture';
import { safeParse } from '@/foundation/utilities/json';
import { validateString } from '@/foundation/utilities/validateString';

const SIZE = 22;
const MOST = 3;

function Photo({ address }: { address: string }) {
  const picture = usePicture(address);
  if (!picture) return <ImageBlob size={SIZE} icon style={styles.photo} />;
  return <Picture {...picture} style={styles.photo} />;
}

/** Some of the people who answered. */
export function ReplyPhotos({ photoUrls }: { photoUrls?: string[] | string }) {
  const addresses: unknown = typeof photoUrls === 'string' ? safeParse(photoUrls) : photoUrls;
  if (!Array.isArray(addresses)) return null;
  const shown: string[] = addresses.filter(validateString).slice(0, MOST);
  if (shown.length === 0) return null;
  return (
    <View style={styles.row}>
      {shown.map((address, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two people may have the same picture
        <Photo key={index} address={address} />
      ))}
    </View>
  );
}

const OVERLAP = 8;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingLeft: OVERLAP },
  photo: { width: SIZE, height: SIZE, borderRadius: SIZE / 2, marginLeft: -OVERLAP },
});
