/*
 * Runs single values through the schemas of the profile editors and compares the first message, if
 * there is one. `faultOf` builds a schema of one field for the purpose, so a case is described by
 * its value, type and key. The networking schema picks its rules by type and the classic one by
 * key, which is why the `web` case passes another schema.
 */
import * as v from '@/api/valibot';
import { nameOf } from '@/community/profileFields';
import { editProfileSchema, networkingProfileSchema } from '@/community/profileRules';

/** What is wrong with a value, in the words that a person reads. */
function faultOf(value: unknown, type: string, key = 'it', schemaOf = networkingProfileSchema) {
  // `editAvailable` has to be true: the schemas leave out fields that can't be changed, and every
  // value would then pass.
  const field = { key, type, displayName: 'It', allowHide: true, editAvailable: true };
  return v.safeParse(schemaOf([field]), { [nameOf(field)]: { value } }).issues?.[0].message;
}

/**
 * The empty text added in the test passes too, since the pattern is skipped for it.
 */
const addresses = ['x.yz', 'a.b.c', 'x-y.z_w', 'https://x.yz', 'http://x.yz:80/p', 'x.yz/?q=(2)#a'];
/**
 * After some dot there must be at least two more characters, so 'x.y' and 'ab.c' fail. The scheme
 * must be lower case, `\w` doesn't take 'å', and `$` without the `m` flag doesn't overlook a final
 * line break.
 */
const others = ['x.y', 'ab.c', 'HTTP://x.yz', 'http:/x.yz', '//x.yz', 'x.yz ', 'å.se', 'x.yz\n'];

test('a web address may lack its scheme', () => {
  const fault = 'It should contain a valid URL address';
  expect([...addresses, ''].map((text) => faultOf(text, 'url'))).toEqual(
    [...addresses, ''].map(() => undefined),
  );
  expect(others.map((text) => faultOf(text, 'url'))).toEqual(others.map(() => fault));
  expect(faultOf('x.y', 'url', 'web', editProfileSchema)).toMatch(/^Website should/);
});

// A rule that tries every way to part it would never come to an end.
test('a text that is almost an address is judged', () => {
  // The text has 401 characters, and just the space at its end breaks the pattern.
  expect(faultOf(`${'a.'.repeat(200)} `, 'url')).toBeDefined();
});

// The url case has 5 + 396 = 401 characters and fits the pattern, so the length rule is what
// refuses it. A `firstName` of type `textarea` passes empty because no rules are listed for that
// type.
test.each([
  { value: '12', type: 'number', fault: undefined },
  { value: '1.5', type: 'number', fault: 'It should be a valid number' },
  { value: ' 1', type: 'number', fault: 'It should be a valid number' },
  { value: `x.yz/${'a'.repeat(396)}`, type: 'url', fault: /character count is 400$/ },
  { key: 'firstName', value: ' ', type: 'text', fault: 'Please enter your It' },
  { key: 'lastName', value: 'a'.repeat(51), type: 'text', fault: /character count is 50$/ },
  { key: 'company', value: '', type: 'text', fault: undefined },
  { key: 'firstName', value: '', type: 'textarea', fault: undefined },
])('a $type with $value gives $fault', ({ value, type, key, fault }) => {
  const found = faultOf(value, type, key);
  if (fault instanceof RegExp) expect(found).toMatch(fault);
  else expect(found).toBe(fault);
});
