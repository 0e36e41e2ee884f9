import type { ChatPlan, ConversationPlan, QuestionPlan, UpdatePlan } from '../plans';

/** What Anna and others write to each other. Minutes before now, who writes, what. */
export const conversations: ConversationPlan[] = [
  {
    between: ['Anna Lindqvist', 'Priya Venkataraman'],
    lines: [
      [
        1490,
        'Priya Venkataraman',
        'Hi Anna! You asked the question about bus shelters, didn’t you?',
      ],
      [1484, 'Anna Lindqvist', 'Guilty. I’ve spent two winters in one. For research.'],
      [1481, 'Priya Venkataraman', 'Then we have to talk. I have 300 photos of people waiting.'],
      [1476, 'Anna Lindqvist', 'That may be the best sentence I’ve read all week.'],
      [96, 'Priya Venkataraman', 'Are you at the shade talk? Third row, yellow scarf, waving.'],
      [92, 'Anna Lindqvist', 'Back row, by the door. I’ll come over afterwards!'],
      [
        12,
        'Priya Venkataraman',
        'I’ve kept you a piece of the plum cake. Quayside, next to the crane 🍰',
      ],
    ],
    unread: 1,
  },
  {
    between: ['Anna Lindqvist', 'Lukas Oberhofer'],
    lines: [
      [
        2950,
        'Anna Lindqvist',
        'Hello Lukas, is the workshop about shelters suitable for beginners?',
      ],
      [2890, 'Lukas Oberhofer', 'If you can fold a paper boat, you’re advanced.'],
      [
        1320,
        'Lukas Oberhofer',
        'Our shelter is still standing, by the way. A seagull has moved in.',
      ],
      [1315, 'Anna Lindqvist', 'I hope it signed something.'],
    ],
  },
  {
    between: ['Anna Lindqvist', 'Niamh O’Sullivan'],
    lines: [
      [
        205,
        'Niamh O’Sullivan',
        'You mentioned hospital signs. Would you look at our library’s? People keep walking into the boiler room.',
      ],
      [47, 'Niamh O’Sullivan', 'No hurry at all! (Somebody is in the boiler room right now.)'],
    ],
    unread: 2,
  },
  {
    between: ['Anna Lindqvist', 'Kenji Tamura'],
    lines: [
      [
        1610,
        'Kenji Tamura',
        'Thank you for the drawing of the boat. It hangs next to the real one now.',
      ],
      [1600, 'Anna Lindqvist', 'You’re very kind. The real one floats better.'],
    ],
  },
  {
    between: ['Priya Venkataraman', 'Jonas Weidenfeld'],
    lines: [
      [310, 'Jonas Weidenfeld', 'How loud is a bus stop, in your experience?'],
      [300, 'Priya Venkataraman', 'Depends on how late the bus is.'],
    ],
  },
];

/** News from the organisers, for everybody. Minutes before now. */
export const updates: UpdatePlan[] = [
  { ago: 1570, text: 'Welcome to Longwave! The first coffee is served from 8:00 on the Quayside.' },
  { ago: 1180, text: 'Photos of the first day are on the big staircase. Please take yours home.' },
  { ago: 140, text: 'Good morning! The sun is out, and so is the grill on the Quayside.' },
  {
    ago: 38,
    text: 'Pop-up session: Tomás Ó Briain draws your words live at the Boat Stage. Bring short ones.',
  },
];

/** Questions in sessions. Minutes after the session's start, or before now if that is later. */
export const questions: QuestionPlan[] = [
  {
    session: 'Pop-up: Live Letters on the Wall',
    by: 'Jonas Weidenfeld',
    text: 'Which letter is the hardest to draw with people watching?',
    votes: 17,
  },
  {
    session: 'Pop-up: Live Letters on the Wall',
    by: 'Sigrún Jónsdóttir',
    text: 'Can a word be too short for a game?',
    votes: 8,
  },
  {
    session: 'Pop-up: Live Letters on the Wall',
    by: 'Anna Lindqvist',
    text: 'What happens to the wall afterwards? We have space for it at the office.',
    votes: 23,
  },
  {
    session: 'Small Machines, Long Lives',
    by: 'Omar Abdelrahman',
    text: 'How do you notice that a model has become too small?',
    votes: 41,
  },
  {
    session: 'Small Machines, Long Lives',
    by: 'Li Wu',
    text: 'May I draw the bird?',
    votes: 64,
    anonymous: true,
  },
  {
    session: 'The Shade Office',
    by: 'Beatriz Figueiredo',
    text: 'Who waters the trees in August, and who pays for it?',
    votes: 29,
  },
];

/** The chat beside a session. */
export const chats: ChatPlan[] = [
  {
    session: 'Pop-up: Live Letters on the Wall',
    lines: [
      [
        ['Mirembe Nakato', 'The Q looks like a snail that has just heard good news.'],
        ['Omar Abdelrahman', 'Its shadow looks like an O.'],
      ],
      [['Lukas Oberhofer', 'Please do “Schifffahrt”. Three f in a row!']],
      [['Li Wu', 'I’m drawing him drawing.']],
      [
        ['Sigrún Jónsdóttir', 'My daughter is watching from home. She votes for “potato”.'],
        ['Kenji Tamura', 'So do I.'],
        ['Jonas Weidenfeld', 'It has a good sound.'],
      ],
    ],
  },
  {
    session: 'Small Machines, Long Lives',
    lines: [
      [['Niamh O’Sullivan', 'One button cell! Our library’s doorbell needs four.']],
      [
        ['Kenji Tamura', 'The slide with the arithmetic, could somebody post a photo?'],
        ['Priya Venkataraman', 'Got it, I’ll put it up in the break.'],
      ],
    ],
  },
  {
    session: 'Ships That Whisper',
    lines: [
      [['Kenji Tamura', 'How loud is a rowing boat?']],
      [
        ['Ingrid Solheim', 'The quiet recording is the ship. The loud one is the shrimp.'],
        ['Beatriz Figueiredo', 'I’ll never look at a shrimp cocktail the same way.'],
        ['Anna Lindqvist', 'Nor listen to one.'],
      ],
    ],
  },
];
