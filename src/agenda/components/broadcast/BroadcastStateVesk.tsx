/*
 * Draws the short notes that stand with a session's video: that a broadcast will come or is over,
 * that it begins soon, or that its recording is being prepared. The notes keep no state and read
 * no clock; whoever shows them picks the right one and gives the colour.
 */
import { StyleSheet } from 'react-native';
import { characterOf, GLYPH_FONT } from '@/components/pictures/CustomIcon';
import { agenda, video } from '@/foundation/texts';
import { inColor } from '@/foundation/theme/colorStyles';
import {
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  ICON_SIZE_CURRENT,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { T70, T71 } from '@/foundation/theme/textStyles';
import { Box, Words } from '@/platform/listElements';

type Props = {
  color: string;
  /** In the middle of the video's place, not in a line. */
  vertical?: boolean;
};

/**
 * Each value equals its key, so the status prop can be typed by the keys and still take these
 * constants.
 */
export const broadcastStatuses = { WILL_START: 'WILL_START', ENDED: 'ENDED' } as const;

type StateProps = Props & { status?: keyof typeof broadcastStatuses };

/** That there will be a broadcast, or that it is over. */
export const BroadcastStateVesk = ({
  color,
  vertical = false,
  status = broadcastStatuses.WILL_START,
}: StateProps) => (
  <Box look={vertical ? styles.column : styles.row}>
    <Words aria-hidden look={[GLYPH_FONT, styles.glyph, inColor(color)]}>
      {characterOf('tv-line-vesk')}
    </Words>
    <Words look={[vertical ? T70 : T71, inColor(color)]}>
      {status === broadcastStatuses.WILL_START ? video.broadcastWillStart : video.broadcastHasEnded}
    </Words>
  </Box>
);

/**
 * The sentence comes in three pieces, in this order, so that the middle one can have a style of
 * its own. Nothing is put between them, so any spaces must be in the pieces.
 */
const [starts, minutes, before] = agenda.broadcastBeginningSoon;

export const VideoSessionBeginningSoonVesk = ({ color }: Props) => (
  <Words look={[T71, inColor(color)]}>
    {starts}
    <Words isInline look={[T70, inColor(color)]}>
      {minutes}
    </Words>
    {before}
  </Words>
);

export const PreparingVODVesk = ({ color, vertical = false }: Props) => (
  <Words look={[vertical ? T70 : T71, inColor(color)]}>{agenda.recordingPreparation}</Words>
);

const styles = StyleSheet.create({
  glyph: { fontSize: ICON_SIZE_CURRENT, lineHeight: ICON_SIZE_CURRENT },
  row: { flexDirection: 'row', alignItems: 'center', gap: HORIZONTAL_SCREEN_MARGIN_CURRENT / 2 },
  column: { alignItems: 'center', gap: VERTICAL_MARGIN_CURRENT / 2 },
});
