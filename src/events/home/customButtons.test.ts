import type { UserMapper } from '@/api/records/events';
import { customButtonUrlBuilder, userTransferableFields } from '@/events/home/customButtons';
import { onError } from '@/foundation/errors/onError';

jest.mock('@/foundation/errors/onError', () => ({ onError: jest.fn() }));

const anna = {
  firstName: 'Anna & Co',
  company: '',
  ticketsIds: [55, 56],
  submissions: [
    [{ attributeKey: 'registration_size', values: ['11-50'] }],
    [{ attributeKey: 'registration_size', values: '51+' }],
  ],
};
const build = customButtonUrlBuilder(userTransferableFields, anna);

test.each<{ mapper?: UserMapper; path?: string; link: string }>([
  { mapper: undefined, link: 'https://a.example' },
  { mapper: { firstName: 'fn', company: 'c' }, link: 'https://a.example?fn=Anna%20%26%20Co' },
  {
    mapper: { ticketsIds: 't' },
    path: 'https://a.example?x=1',
    link: 'https://a.example?x=1&t=55%2C56',
  },
  {
    mapper: { registration_size: 'size' },
    link: 'https://a.example?reg_55_size=11-50&reg_56_size=51%2B',
  },
])('the organiser learns of $mapper: $link', ({ mapper, path = 'https://a.example', link }) => {
  expect(build({ path, userMapper: mapper })).toBe(link);
  expect(onError).not.toHaveBeenCalled();
});

test('nobody learns more than the list allows', async () => {
  const userMapper = { firstName: 'fn', emails: 'e' };
  expect(build({ path: 'https://a.example', userMapper })).toBe('https://a.example');
  await Promise.resolve();
  expect(onError).toHaveBeenCalledWith({
    error: new Error('Invalid user mapper: {"firstName":"fn","emails":"e"}'),
  });
});
