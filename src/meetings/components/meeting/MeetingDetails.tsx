import { Fragment, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Meeting } from '@/api/records/meetings';
import type { GlyphName } from '@/assets/icons/glyphs';
import { IconBadge } from '@/components/avatars/IconBadge';
import { Divider } from '@/components/lists/Divider';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { Text } from '@/components/text/Text';
import { SCHEDULE_ITEM_PROPERTIES } from '@/foundation/constants';
import { singleMeeting as texts } from '@/foundation/texts';
import { ICON_SIZE_CURRENT } from '@/foundation/theme/sizes';
import { T60, T61 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { formatInTimeZone } from '@/foundation/time/formatInTimeZone';
import { CONFLICT_BADGE } from '@/meetings/components/meeting/badges';
import type { ScheduleItemKind } from '@/meetings/types';

type Props = {
  type: ScheduleItemKind;
  meeting: Pick<Meeting, 'startDate' | 'intro'> & { location: string; isConflicting?: boolean };
  timeZone: string;
  style?: StyleProp<ViewStyle>;
};

/** When and where the meeting is, and what the person wrote in their own invitation. */
export function MeetingDetails({ type, meeting, timeZone, style }: Props) {
  const { mainTitleColor, mainTextColor } = useTheme().colors;
  const { startDate, intro, location, isConflicting } = meeting;
  const isHost = type === SCHEDULE_ITEM_PROPERTIES.PENDING_HOST;
  const glyph = (name: GlyphName) => (
    <CustomIcon name={name} size={ICON_SIZE_CURRENT} color={mainTitleColor} />
  );

  const rows: { icon: ReactNode; text: string }[] = [];
  if (isConflicting) {
    const text = isHost ? texts.conflictMsgHost : texts.conflictMsgGuest;
    rows.push({ icon: <IconBadge {...CONFLICT_BADGE} />, text });
  } else if (startDate) {
    const inZone = (pattern: string) => formatInTimeZone(startDate, timeZone, pattern);
    const text = `${inZone('iiii MMMM do')} at ${inZone('h:mmaa')}`;
    rows.push({ icon: glyph('time-line'), text });
  }
  if (location) rows.push({ icon: glyph('map-pin-2-line'), text: location });
  if (isHost && intro) rows.push({ icon: glyph('message-2-line'), text: intro });

  return (
    <View style={style}>
      <Text role="heading" style={[T60, { color: mainTitleColor }]}>
        {texts.meetingDetailsTitle}
      </Text>
      {rows.map(({ icon, text }, at) => (
        <Fragment key={text}>
          {at > 0 ? <Divider /> : null}
          <View style={styles.row}>
            <View style={styles.icon}>{icon}</View>
            <Text selectable style={[T61, styles.text, { color: mainTextColor }]}>
              {text}
            </Text>
          </View>
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, paddingVertical: 16 },
  icon: { alignItems: 'center', width: ICON_SIZE_CURRENT },
  text: { flex: 1 },
});
