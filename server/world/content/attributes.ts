/*
 * Builds the list of profile attributes once, when the module loads. The short rows in `fields`
 * say how one attribute differs from the next, and the map after them turns each row into a full
 * record. Position comes from a row's place in the array, while visibility and the rights to hide
 * or delete come from two optional flags. The choices for `interests` are taken from the work
 * content, so a change there changes this attribute too.
 */
import type { AttributeDefinition } from '../records';
import { interests } from './work';

/**
 * Key, type and name are picked from the record type, so a row can't use an attribute type that
 * the records don't know.
 */
type Field = Pick<AttributeDefinition, 'key' | 'type' | 'displayName'> & {
  /**
   * Choices as plain strings; the map below wraps each one as `{ value }`. A row without them
   * yields a record that has no `values` key at all.
   */
  values?: string[];
  /**
   * Sets only the default visibility and is independent of `isFixed`: `phone` is private and can
   * still be hidden or deleted, while `email` is private and fixed.
   */
  isPrivate?: boolean;
  /** Part of every profile: can't be hidden or removed. */
  isFixed?: boolean;
};

/**
 * The order of the rows counts, because positions are derived from it: `thumbnailUrl` gets 1 and
 * `title`, the fourth row, gets 4. A row inserted in the middle moves all later ones up by one.
 */
const fields: Field[] = [
  { key: 'thumbnailUrl', type: 'image', displayName: 'Picture', isFixed: true },
  { key: 'firstName', type: 'text', displayName: 'First name', isFixed: true },
  { key: 'lastName', type: 'text', displayName: 'Last name', isFixed: true },
  { key: 'title', type: 'text', displayName: 'Job title' },
  { key: 'company', type: 'text', displayName: 'Company' },
  { key: 'country', type: 'list', displayName: 'Country' },
  { key: 'summary', type: 'textarea', displayName: 'About me' },
  { key: 'interests', type: 'checkboxselect', displayName: 'Interests', values: interests },
  {
    key: 'hereFor',
    type: 'checkbox',
    displayName: 'I’m here to',
    values: ['Learn', 'Meet people', 'Find colleagues', 'Find customers', 'Eat well'],
  },
  { key: 'firstTime', type: 'bool', displayName: 'First time here' },
  { key: 'arrival', type: 'date', displayName: 'Day of arrival' },
  { key: 'yearsOfWork', type: 'number', displayName: 'Years in this field' },
  { key: 'web', type: 'url', displayName: 'Website' },
  { key: 'blog', type: 'url', displayName: 'Blog' },
  { key: 'linkedinPage', type: 'url', displayName: 'LinkedIn' },
  { key: 'facebookPage', type: 'url', displayName: 'Facebook' },
  { key: 'twitter', type: 'text', displayName: 'X' },
  { key: 'email', type: 'text', displayName: 'E-mail', isPrivate: true, isFixed: true },
  { key: 'phone', type: 'text', displayName: 'Phone', isPrivate: true },
];

/**
 * The flags and `values` are taken out of the row first, so that the spread copies only key, type
 * and name into the record. The `email` row, for example, becomes position 18, `PRIVATE`, with
 * `allowHide` and `deletable` both false. A row without flags becomes `PUBLIC`, and both are true.
 */
export const attributeDefinitions: AttributeDefinition[] = fields.map(
  ({ values, isPrivate, isFixed, ...field }, at) => ({
    ...field,
    position: at + 1,
    defaultVisibility: isPrivate ? 'PRIVATE' : 'PUBLIC',
    allowHide: !isFixed,
    editAvailable: true,
    deletable: !isFixed,
    ...(values && { values: values.map((value) => ({ value })) }),
  }),
);
