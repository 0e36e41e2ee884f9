import { read, tidied } from '@/api/answers';
import { TokenSet } from '@/api/records/tokens';
import { reasonOfRefusal } from '@/api/refusals';

test('a failure names the call and the field, and quotes neither query nor value', () => {
  const answer = { data: { access_token: ['secret'] }, config: { url: '/token?password=secret' } };
  expect(() => read(TokenSet, answer)).toThrow(
    new Error('The answer of /token has no usable access_token'),
  );
});

test.each([null, '', 7, 'not a token'])(
  'a refresh token of %p leaves the stored one',
  (refresh_token) => {
    const renewed = tidied(TokenSet, { access_token: 'new', refresh_token, scope: 'all' });
    expect({ refresh_token: 'old', ...renewed }).toEqual({
      access_token: 'new',
      refresh_token: 'old',
      scope: 'all',
    });
  },
);

test('the reason of a refusal is shown only when it is a text', () => {
  const error = { 'error-code': 4003, message: { en: 'No' } };
  expect(reasonOfRefusal({ response: { data: { error } } })).toBeUndefined();
});
