/*
 * Lays out a small face or blob beside a name, with an optional host label after the name and an
 * optional line of work below. Everything comes in through props; only the colours are read from
 * the theme.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/avatars/Avatar';
import { blobSize } from '@/components/avatars/ImageBlob';
import { Text } from '@/components/text/Text';
import { chat } from '@/foundation/texts';
import { GREY_500 } from '@/foundation/theme/colors';
import { T70, T80, T81 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { splitName } from '@/foundation/utilities/names';

type Props = {
  name?: string;
  /** Their title and company. */
  work?: string;
  photoUrl?: string;
  /** In place of a face. */
  blob?: ReactNode;
  /** Speaks in the session. */
  isHost?: boolean;
};

/** Who wrote what stands below. */
export function AuthorRow({ name, work, photoUrl, blob, isHost = false }: Props) {
  const { mainTextColor, mainTitleColor } = useTheme().colors;
  // Only a null or undefined blob gives way to the avatar; a blob of false would leave the place
  // empty. An empty work string leaves out its line altogether.
  return (
    <View style={styles.row}>
      {blob ?? <Avatar {...splitName(name)} imageUrl={photoUrl} size={blobSize.TINY} />}
      <View style={styles.names}>
        <View style={styles.top}>
          <Text numberOfLines={1} style={[T70, styles.name, { color: mainTitleColor }]}>
            {name}
          </Text>
          {isHost ? <Text style={[T80, { color: mainTextColor }]}>{chat.host}</Text> : null}
        </View>
        {work ? (
          <Text numberOfLines={1} style={[T81, styles.work]}>
            {work}
          </Text>
        ) : null}
      </View>
    </View>
  );
}

/**
 * The names column takes the width that the face leaves, and within it the name may shrink. A long
 * name is thus cut to one line instead of pushing the host label out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  names: { flex: 1 },
  top: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1 },
  work: { color: GREY_500 },
});
