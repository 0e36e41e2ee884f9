import { StyleSheet, View } from 'react-native';
import { blobSize, ImageBlob } from '@/components/avatars/ImageBlob';
import { usePicture } from '@/components/avatars/usePicture';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/text/Text';
import { qna } from '@/foundation/texts';
import { BACKGROUND_COLOR_THUMB, GREY_500 } from '@/foundation/theme/colors';
import { T70, T81 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { concatFirstAndLastNames } from '@/foundation/utilities/names';
import type { QnaQuestionRecord } from '@/qnaModule/types';

/** Who asks, where they want that to be known. */
export function QuestionAuthor({ question }: { question: QnaQuestionRecord }) {
  const { anonymous, firstName, lastName, title, company, photoURL } = question;
  const { mainTitleColor } = useTheme().colors;
  const picture = usePicture(anonymous ? undefined : photoURL);
  const work = anonymous ? '' : concatFirstAndLastNames(title, company, '@');
  return (
    <View style={styles.row}>
      {picture ? (
        <Picture {...picture} style={styles.picture} />
      ) : (
        <ImageBlob size={blobSize.TINY} emoji="pizza" backgroundColor={BACKGROUND_COLOR_THUMB} />
      )}
      <View style={styles.names}>
        <Text numberOfLines={1} style={[T70, { color: mainTitleColor }]}>
          {anonymous ? qna.anonymousQuestion : concatFirstAndLastNames(firstName, lastName)}
        </Text>
        {work ? (
          <Text numberOfLines={1} style={[T81, styles.work]}>
            {work}
          </Text>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: blobSize.TINY, height: blobSize.TINY, borderRadius: blobSize.TINY / 2 },
  names: { flex: 1 },
  work: { color: GREY_500 },
});
