import type { AddedOrNot, Calendar, CalendarEntry } from '@/platform/calendar/types';

export const addedEntries: CalendarEntry[] = [];

let answer: AddedOrNot | Error = 'added';

/** What comes of the next entries. An error stands for a dialog that doesn't open. */
export function answerCalendar(next: AddedOrNot | Error) {
  answer = next;
}

export const calendar: Calendar = {
  async addEvent(entry) {
    if (answer instanceof Error) throw answer;
    if (answer === 'added') addedEntries.push(entry);
    return answer;
  },
};
