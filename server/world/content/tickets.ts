/** Tickets of the people who can sign in. They are for the event under way unless they say so. */
export type TicketPlan = {
  number: number;
  /** Whose account it is in. */
  buyer: string;
  /** Whose name is on it. */
  holder: [firstName: string, lastName: string];
  name: string;
  /** In hundredths. */
  price: number;
  diet: string;
  /** Sessions with a seat already, by title. */
  seats: string[];
  maxSeats?: number;
  /** Sessions whose titles begin like this are not for this ticket. */
  notFor?: string;
  eventId?: number;
};

export const tickets: TicketPlan[] = [
  {
    number: 1002003004,
    buyer: 'Anna Lindqvist',
    holder: ['Anna', 'Lindqvist'],
    name: 'Three-Day Pass',
    price: 39000,
    diet: 'vegetarian',
    seats: [
      'Demo: The Jacket That Knows the Storm',
      'Workshop: Taste the Climate',
      'Film: The Keeper of the Weather',
      'Workshop: Repair What You Brought',
    ],
  },
  {
    number: 1002003005,
    buyer: 'Anna Lindqvist',
    holder: ['Elias', 'Norrby'],
    name: 'Student Pass',
    price: 0,
    diet: 'everything',
    seats: ['Film: The Keeper of the Weather'],
    maxSeats: 2,
    notFor: 'Workshop',
  },
  {
    number: 1002003006,
    buyer: 'Ben Achebe',
    holder: ['Ben', 'Achebe'],
    name: 'Three-Day Pass',
    price: 39000,
    diet: 'everything',
    seats: ['Workshop: Think With Puppets'],
  },
  {
    number: 1002003007,
    buyer: 'Chloé Fontaine',
    holder: ['Chloé', 'Fontaine'],
    name: 'Teacher’s Pass',
    price: 12500,
    diet: 'vegan',
    seats: [],
  },
  {
    number: 1002004001,
    buyer: 'Anna Lindqvist',
    holder: ['Anna', 'Lindqvist'],
    name: 'Family Day',
    price: 1250,
    diet: 'vegetarian',
    seats: ['Workshop: Your First Sourdough Starter'],
    eventId: 121,
  },
];

/** What Anna marked with a heart, and whom she likes. */
export const favourites = {
  sessions: [
    'Streets That Like Rain',
    'The Shade Office',
    'Pop-up: Live Letters on the Wall',
    'A Receipt for Your Attention',
    'Toys Without Instructions',
    'A Bridge You Can Hear',
    'The Best Way Across',
    'Software That Grandchildren Can Open',
    'Robots in Nobody’s Way',
  ],
  speakers: ['Ploy Wongsakul', 'Klára Dvořáková'],
};
