const halls = [
  'North Shed',
  'South Shed',
  'Rope Store',
  'Sail Loft',
  'Customs House',
  'Ice House',
  'Pilot Station',
  'Timber Hall',
  'Dry Dock',
  'Signal Tower',
];

/** Where the talks of a very large event take place. Its rooms were named by many hands. */
export const rooms = [
  ...halls.flatMap((hall) => [1, 2, 3, 4, 5, 6, 7].map((number) => `${hall} ${number}`)),
  'A.1.08',
  'B2',
  'Aula',
  'Studio 5 & 6',
  'Foyer, next to the coffee machine',
  'Workshop Space II (bring your own chair)',
  'Auditorium Maximus – overflow: Auditorium Minimus',
  'Old Post Office, first floor, left-hand staircase',
  'Room 2.14 of the Former School of Navigation (use the lift)',
  'International Centre for Harbour Studies, Small Lecture Hall',
];
