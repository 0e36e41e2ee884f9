import { handOver } from '@/platform/handOver';
import { calendarFile } from './calendarFile';
import type { Calendar } from './types';

export const calendar: Calendar = {
  async addEvent(entry) {
    const text = calendarFile(entry, { host: window.location.hostname, now: Date.now() });
    const name = `${entry.title}.ics`;
    handOver(new File([text], name, { type: 'text/calendar' }), { download: name });
    return 'added';
  },
};
