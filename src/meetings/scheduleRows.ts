import { MEETING_STATUS_PENDING, MEETING_STATUS_SCHEDULED } from '@/foundation/constants';
import { MINUTE } from '@/foundation/time/timestamps';
import { isOverlappingTimeslot, type Timeslot } from '@/meetings/schedule';
import type { ScheduleDay, ScheduleItem, ScheduleRow } from '@/meetings/types';

const minuteOf = (time: string) => Math.floor(Date.parse(time) / MINUTE);

const isSameTimeslot = (one: Timeslot, other?: Timeslot) =>
  other !== undefined &&
  minuteOf(one.startDate) === minuteOf(other.startDate) &&
  minuteOf(one.endDate) === minuteOf(other.endDate);

/** A seat, or a meeting that both have agreed on. */
const isFixed = ({ status }: ScheduleItem) => !status || status === MEETING_STATUS_SCHEDULED;

/** Whether it is an invitation to a time that is taken. */
export const isInConflict = (item: ScheduleItem, schedule: ScheduleItem[]) =>
  item.status === MEETING_STATUS_PENDING &&
  schedule.some((other) => isFixed(other) && isOverlappingTimeslot(item, other));

/** The rows of one day, in time order. */
export function toScheduleRows({ title, data }: ScheduleDay): ScheduleRow[] {
  return data.map((item, at) => {
    const isLast = at === data.length - 1;
    const shouldRenderTimeslot = !isSameTimeslot(item, data[at - 1]);
    return {
      item,
      day: at === 0 ? title : undefined,
      isLast,
      shouldRenderTimeslot,
      shouldRenderIndicator: shouldRenderTimeslot || isLast,
      isConflicting: isInConflict(item, data),
    };
  });
}
