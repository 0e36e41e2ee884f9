import { StyleSheet, View } from 'react-native';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { Text } from '@/components/text/Text';
import { agenda, video } from '@/foundation/texts';
import {
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  ICON_SIZE_CURRENT,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { T70, T71 } from '@/foundation/theme/textStyles';

type Props = {
  color: string;
  /** In the middle of the video's place, not in a line. */
  vertical?: boolean;
};

export const broadcastStatuses = { WILL_START: 'WILL_START', ENDED: 'ENDED' } as const;

type StateProps = Props & { status?: keyof typeof broadcastStatuses };

/** That there will be a broadcast, or that it is over. */
export const BroadcastStateVesk = ({
  color,
  vertical = false,
  status = broadcastStatuses.WILL_START,
}: StateProps) => (
  <View style={vertical ? styles.column : styles.row}>
    <CustomIcon name="tv-line-vesk" size={ICON_SIZE_CURRENT} color={color} />
    <Text style={[vertical ? T70 : T71, { color }]}>
      {status === broadcastStatuses.WILL_START ? video.broadcastWillStart : video.broadcastHasEnded}
    </Text>
  </View>
);

const [starts, minutes, before] = agenda.broadcastBeginningSoon;

export const VideoSessionBeginningSoonVesk = ({ color }: Props) => (
  <Text style={[T71, { color }]}>
    {starts}
    <Text style={[T70, { color }]}>{minutes}</Text>
    {before}
  </Text>
);

export const PreparingVODVesk = ({ color, vertical = false }: Props) => (
  <Text style={[vertical ? T70 : T71, { color }]}>{agenda.recordingPreparation}</Text>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: HORIZONTAL_SCREEN_MARGIN_CURRENT / 2 },
  column: { alignItems: 'center', gap: VERTICAL_MARGIN_CURRENT / 2 },
});
