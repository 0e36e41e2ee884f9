/*
 * Shows a session's attachments as a row of tiles that scrolls sideways, or nothing if there are
 * none. A press stores the file's id, which marks its tile as busy and disables the whole row
 * while the file is downloaded and opened. The id is cleared when the attempt ends, also after a
 * reported failure, and the tiles can be pressed again.
 */
import { memo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SectionTitle } from '@/agenda/components/session/SectionTitle';
import type { DecoratedSession } from '@/agenda/types';
import { downloadAndOpenFileFromUrl } from '@/components/browser/attachments';
import { PressArea } from '@/components/buttons/PressArea';
import { Spinner } from '@/components/loaders/Spinner';
import { whenUncovered } from '@/components/overlays/layers';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/text/Text';
import { ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { onError } from '@/foundation/errors/onError';
import { agenda } from '@/foundation/texts';
import { PRESSED_OPACITY, WHITE } from '@/foundation/theme/colors';
import {
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  ICON_SIZE_CURRENT,
  SECONDARY_BORDER_RADIUS,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { files } from '@/platform/files';

type Attachment = DecoratedSession['attachments'][number];

const pictures: Partial<Record<string, number>> = {
  audio: require('@/assets/images/event/AudioFile.png'),
  video: require('@/assets/images/event/VideoFile.png'),
  image: require('@/assets/images/event/ImageFile.png'),
  document: require('@/assets/images/event/DocFile.png'),
};

/**
 * A failed download, wait or opening ends up in the one catch and is reported there. The caller
 * thus gets no rejection from these steps and goes on to release the tiles.
 */
async function openAttachment({ url }: Attachment) {
  try {
    const file = await downloadAndOpenFileFromUrl(url);
    await whenUncovered(); // the event's picture may have come meanwhile
    await files.open(file);
  } catch (error) {
    onError({ error, errorType: ERROR_TYPES.fileOpenFailed });
  }
}

type TileProps = { file: Attachment; isOpening: boolean; disabled: boolean; onPress: () => void };

function Tile({ file, isOpening, disabled, onPress }: TileProps) {
  const { mainTextColor } = useTheme().colors;
  // The file's own icon goes first. With || an empty icon also falls back to the picture for its
  // type.
  const picture = file.icon || pictures[file.type];
  // The visible name is cut to one line, so the label carries it in full for a screen reader. A
  // tile stays dimmed after the finger has left it for as long as its file is opening.
  return (
    <PressArea
      aria-label={file.name}
      aria-busy={isOpening}
      disabled={disabled}
      onPress={onPress}
      style={({ pressed }) => [styles.tile, (pressed || isOpening) && { opacity: PRESSED_OPACITY }]}
    >
      <View style={styles.picture}>
        {picture ? <Picture source={picture} style={styles.fill} /> : null}
        {isOpening ? <Spinner loaderSize={SPINNER} /> : null}
      </View>
      <Text numberOfLines={1} style={[T71, { color: mainTextColor }]}>
        {file.name}
      </Text>
    </PressArea>
  );
}

/** The files that go with a session. One opens at a time. */
export const SessionAttachmentsVesk = memo(({ session }: { session: DecoratedSession }) => {
  const { attachments, attachmentsTitle } = session;
  // Undefined while nothing is opening. With 7 here, the tile of file 7 shows the spinner, and the
  // others are disabled without one.
  const [openingId, setOpeningId] = useState<Attachment['id']>();

  // The id has to be set before the wait, or a second file could be pressed during the download.
  async function open(file: Attachment) {
    setOpeningId(file.id);
    await openAttachment(file);
    setOpeningId(undefined);
  }

  // Has to stay below useState, because the number of hooks must not change when a session gains
  // or loses its files.
  if (attachments.length === 0) return null;
  return (
    <View style={styles.section}>
      <SectionTitle numberOfLines={1} style={styles.title}>
        {attachmentsTitle || agenda.attachments}
      </SectionTitle>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        overScrollMode="never"
        contentContainerStyle={styles.tiles}
      >
        {attachments.map((file) => (
          <Tile
            key={file.id}
            file={file}
            isOpening={file.id === openingId}
            disabled={openingId !== undefined}
            onPress={() => open(file)}
          />
        ))}
      </ScrollView>
    </View>
  );
});

const SPINNER = { width: 2 * ICON_SIZE_CURRENT, height: 2 * ICON_SIZE_CURRENT };
/**
 * Has to be declared above the styles, which read it as soon as the module loads. The components
 * read theirs later, while rendering.
 */
const TILE = 160;

/**
 * The picture lies absolutely in its square and takes no room there, so the spinner is centred on
 * top of it instead of being pushed below.
 */
const styles = StyleSheet.create({
  section: { marginVertical: VERTICAL_MARGIN_CURRENT },
  title: {
    marginHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT,
    marginBottom: VERTICAL_MARGIN_CURRENT / 2,
  },
  tiles: { gap: HORIZONTAL_SCREEN_MARGIN_CURRENT / 2, padding: 20 },
  fill: { position: 'absolute', width: '100%', height: '100%' },
  tile: { width: TILE, gap: VERTICAL_MARGIN_CURRENT / 2 },
  picture: {
    ...SECONDARY_BORDER_RADIUS,
    width: TILE,
    height: TILE,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: WHITE,
  },
});
