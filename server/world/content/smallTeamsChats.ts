import type { ConversationPlan } from './plans';

/** What people write to each other before the Small Teams Summit. */
export const smallTeamsChats: ConversationPlan[] = [
  {
    between: ['Anna Lindqvist', 'Priya Venkataraman'],
    lines: [
      [4410, 'Anna Lindqvist', 'You’re coming to London, too? How big is your team now?'],
      [4380, 'Priya Venkataraman', 'Six and a half. The half is a whiteboard.'],
      [4371, 'Anna Lindqvist', 'Ours is five, and a plant that has outlived two managers.'],
      [1530, 'Priya Venkataraman', 'Shall we share a table at the first breakfast?'],
      [1522, 'Anna Lindqvist', 'Yes! I’ll be the one with the plant.'],
      [34, 'Priya Venkataraman', 'Found the place: 27 Candle Yard, behind the blue door.'],
      [33, 'Priya Venkataraman', 'The other blue door.'],
    ],
    unread: 2,
  },
  {
    between: ['Anna Lindqvist', 'Lukas Oberhofer'],
    lines: [
      [2890, 'Lukas Oberhofer', 'Do small teams need a kick-off, or just a kettle?'],
      [2875, 'Anna Lindqvist', 'A kettle. We tried both.'],
    ],
  },
  {
    between: ['Anna Lindqvist', 'Niamh O’Sullivan'],
    lines: [
      [
        610,
        'Niamh O’Sullivan',
        'We’re four people and eleven thousand books. Who of us counts as the team?',
      ],
    ],
    unread: 1,
  },
  {
    between: ['Priya Venkataraman', 'Lukas Oberhofer'],
    lines: [
      [820, 'Priya Venkataraman', 'Could you bring the folding table? The one that folds back.'],
      [805, 'Lukas Oberhofer', 'It’s in the van. So am I, as long as it is on it.'],
    ],
  },
];

/** Of people who never run out of things to say. */
export const remarks = [
  'Good morning! Is the meeting still at ten?',
  'It is. Bring the sketches, please, also the ones you don’t like.',
  'Those are the only ones I have.',
  'Perfect.',
  'I asked the others. Two are for it, one is against it, and one would like to know what “it” is.',
  'That’s me.',
  '👍',
  'Could we move the wall by a metre? Not the whole wall, just the part that’s in the way of the cupboard. I measured it twice, and got two numbers.',
  'Which one is larger?',
  'The second. It usually is.',
  'Then let’s take the average and a small cupboard.',
];
