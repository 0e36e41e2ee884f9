/*
 * Draws a round disc with a cup icon and a small badge at its lower left. A scheduled meeting gets
 * a white icon on dark grey and the other kinds a dark icon on off-white, while badgeOf chooses
 * the badge from the kind and the conflict. Only a conflict gives the disc a role and a label.
 */
import { StyleSheet, View } from 'react-native';
import { IconBadge } from '@/components/avatars/IconBadge';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { SCHEDULE_ITEM_PROPERTIES } from '@/foundation/constants';
import { spoken } from '@/foundation/texts/spoken';
import { GREY_700, OFF_WHITE_300, WHITE } from '@/foundation/theme/colors';
import { BADGE_SIZE, ICON_SMALL_SIZE_CURRENT } from '@/foundation/theme/sizes';
import { badgeOf } from '@/meetings/components/meeting/badges';
import type { ScheduleItemKind } from '@/meetings/types';

type Props = { type: ScheduleItemKind; isConflicting?: boolean };

/** How far a meeting has come, and whether its time is taken. */
export function ScheduleItemStatus({ type, isConflicting = false }: Props) {
  // Compared by identity, so callers must pass the table's own entry and not a copy of it.
  const isScheduled = type === SCHEDULE_ITEM_PROPERTIES.SCHEDULED;
  return (
    <View
      role={isConflicting ? 'img' : undefined}
      aria-label={isConflicting ? spoken.timeIsTaken : undefined}
      style={[styles.disc, { backgroundColor: isScheduled ? GREY_700 : OFF_WHITE_300 }]}
    >
      <CustomIcon
        name="cup-line-vesk"
        size={ICON_SMALL_SIZE_CURRENT}
        color={isScheduled ? WHITE : GREY_700}
      />
      <IconBadge iconSize={12} {...badgeOf(type, isConflicting)} style={styles.badge} />
    </View>
  );
}

const SIZE = 32;

/**
 * The negative offsets let a third of the badge's size hang over the disc's box.
 */
const styles = StyleSheet.create({
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
  },
  badge: { position: 'absolute', left: -BADGE_SIZE / 3, bottom: -BADGE_SIZE / 3 },
});
