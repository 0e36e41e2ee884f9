/*
 * Hands the entry over as an .ics file; 'added' means only that saving was begun, not that a
 * calendar took it.
 */
import { saveFile } from '@/platform/handOverFile';
import { calendarFile } from './calendarFile';
import type { Calendar } from './types';

export const calendar: Calendar = {
  async addEvent(entry) {
    const text = calendarFile(entry, { host: window.location.hostname, now: Date.now() });
    const name = `${entry.title}.ics`;
    saveFile(new File([text], name, { type: 'text/calendar' }));
    return 'added';
  },
};
