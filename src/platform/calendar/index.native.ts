/*
 * Adds an event through the phone's own dialog, after asking for the permission to add only. Any
 * answer but 'granted' is returned as it is, and no dialog opens.
 */
import { getCalendarPermissions, requestCalendarPermissions } from 'expo-calendar';
import { createEventInCalendarAsync } from 'expo-calendar/legacy'; // of the main entry, it throws
import { askPermission } from '@/platform/permission';
import { openSystemView } from '@/platform/systemView';
import type { Calendar } from './types';

const TO_ADD_ONLY = true;

export const calendar: Calendar = {
  async addEvent({ title, start, end, location, notes }) {
    const permission = await askPermission(
      () => getCalendarPermissions(TO_ADD_ONLY),
      () => requestCalendarPermissions(TO_ADD_ONLY),
    );
    if (permission !== 'granted') return permission;
    const [startDate, endDate] = [new Date(start), new Date(end)];
    const { action } = await openSystemView(() =>
      createEventInCalendarAsync({ title, startDate, endDate, location, notes }),
    );
    // 'saved' is what iOS answers, 'done' what Android does. Any other action, such as 'canceled',
    // counts as not added.
    return action === 'saved' || action === 'done' ? 'added' : 'cancelled';
  },
};
