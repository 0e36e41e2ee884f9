import { getCalendarPermissions, requestCalendarPermissions } from 'expo-calendar';
import { createEventInCalendarAsync } from 'expo-calendar/legacy'; // of the main entry, it throws
import { askPermission } from '@/platform/permission';
import type { Calendar } from './types';

const TO_ADD_ONLY = true;

export const calendar: Calendar = {
  async addEvent({ title, start, end, location, notes }) {
    const permission = await askPermission(
      () => getCalendarPermissions(TO_ADD_ONLY),
      () => requestCalendarPermissions(TO_ADD_ONLY),
    );
    if (permission !== 'granted') return permission;
    const { action } = await createEventInCalendarAsync({
      title,
      startDate: new Date(start),
      endDate: new Date(end),
      location,
      notes,
    });
    return action === 'saved' || action === 'done' ? 'added' : 'cancelled';
  },
};
