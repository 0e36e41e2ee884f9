import { aTicket } from 'tests/records';
import { priceOf } from '@/events/home/ticketTexts';

test.each([
  [1250, '$ 12.5'],
  ['1200', '$ 12'],
  [999, '$ 9.99'],
  [0, 'FREE'],
  ['', 'FREE'],
  [undefined, 'FREE'],
])('a charge of %p reads %s', (charge, text) => {
  expect(priceOf(aTicket({ charge, currencySymbol: '$' }))).toBe(text);
});
