import type { MeetingPlan } from './plans';

/** The first person asks the second. */
export const smallTeamsMeetings: MeetingPlan[] = [
  {
    people: ['Priya Venkataraman', 'Anna Lindqvist'],
    day: 0,
    at: '12:00',
    state: 'SCHEDULED',
    place: 'Quiet Corner',
    intro: 'One hour before lunch is when nobody looks for us.',
  },
  {
    people: ['Lukas Oberhofer', 'Anna Lindqvist'],
    day: 0,
    at: '12:10',
    state: 'PENDING',
    place: 'The bench by the orangery',
    intro: 'Our team has just become one too many. How did yours get over that?',
  },
  {
    people: ['Anna Lindqvist', 'Niamh O’Sullivan'],
    day: 0,
    at: '15:20',
    state: 'PENDING',
    place: 'Quiet Corner',
    intro: 'Will you show me the board without columns?',
  },
  {
    people: ['Niamh O’Sullivan', 'Anna Lindqvist'],
    day: 1,
    at: '14:00',
    state: 'PENDING',
    place: 'The bench by the orangery',
    intro: 'Tea, ten minutes, one question each.',
  },
  {
    people: ['Priya Venkataraman', 'Anna Lindqvist'],
    day: 1,
    at: '12:30',
    state: 'CANCELLED',
    place: 'Quiet Corner',
    intro: 'Shadows and signs: ten minutes?',
  },
];
