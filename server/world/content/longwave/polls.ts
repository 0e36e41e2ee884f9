import type { PollPlan } from '../plans';

/** The number behind a choice is how many people took it so far. */
export const polls: PollPlan[] = [
  {
    name: 'Which talk deserves an encore?',
    state: 'open',
    showResults: true,
    questions: [
      {
        text: 'Which talk should we repeat on the last day?',
        choices: {
          'The Man Who Hears Clocks': 73,
          'Ships That Whisper': 61,
          'Three Hundred and Forty Sourdoughs': 48,
          'Cargo Under Sail': 39,
        },
      },
    ],
  },
  {
    name: 'How was your first day?',
    state: 'open',
    questions: [
      {
        text: 'Did you find the rooms easily?',
        choices: { 'At once': 118, 'After a detour': 54, 'I’m still looking': 9 },
      },
      {
        text: 'What should we change for tomorrow?',
        answers: [
          'More seats in the Boiler House, please.',
          'Longer breaks between the talks upstairs.',
          'Nothing. Perhaps more plum cake.',
        ],
      },
    ],
  },
  {
    name: 'Best cake so far',
    state: 'open',
    voted: true,
    showResults: true,
    partner: 'Ọjà Markets',
    questions: [
      {
        text: 'Which one?',
        choices: { 'Cardamom bun': 132, Plum: 87, 'Crooked cheesecake': 44 },
      },
    ],
  },
  {
    name: 'Where should Longwave drop anchor next year?',
    state: 'closed',
    showResults: true,
    percent: true,
    questions: [
      {
        text: 'Pick a harbour.',
        choices: { Wellington: 103, Valparaíso: 96, Busan: 88, Gdańsk: 71 },
      },
    ],
  },
  {
    name: 'Badge ribbons: keep or drop?',
    state: 'closed',
    questions: [{ text: 'What do you think?', choices: { 'Keep them': 140, 'Drop them': 31 } }],
  },
  {
    name: 'Rate the closing ceremony',
    state: 'scheduled',
    questions: [
      {
        text: 'How did you like the end?',
        choices: { 'I cried a little': 0, 'Very good': 0, Good: 0, 'I missed it for a train': 0 },
      },
    ],
  },
  {
    name: 'Members’ choice: talk of the year',
    state: 'open',
    membersOnly: true,
    questions: [
      {
        text: 'Whose talk will you still tell people about in a year?',
        choices: {
          'Ruth Kaplan': 27,
          'Åsa Bergström': 24,
          'Inés Castellanos Vergara': 22,
          'Rafael dela Cruz': 19,
        },
      },
    ],
  },
  {
    name: 'The lamp over the harbour',
    state: 'not started',
    questions: [
      {
        text: 'Which colour should it have tonight?',
        choices: { Orange: 0, Green: 0, 'All of them': 0 },
      },
    ],
  },
  {
    name: 'Words from the audience',
    state: 'open',
    session: 'Pop-up: Live Letters on the Wall',
    partner: 'Small Capitals',
    showResults: true,
    questions: [
      {
        text: 'Which word should Tomás draw next?',
        choices: { Potato: 34, Patience: 19, Tide: 12 },
      },
    ],
  },
  {
    name: 'Small or large?',
    state: 'open',
    session: 'Small Machines, Long Lives',
    questions: [
      {
        text: 'What do you trust more?',
        choices: { 'Many small models': 117, 'One large model': 41, 'My neighbour': 23 },
      },
    ],
  },
];
