import * as v from '@/api/valibot';
import { nameOf, type ProfileFormValues } from '@/community/profileFields';
import type { ProfileFormField } from '@/community/types';
import { errors } from '@/foundation/texts';

// What the profile editors take

/** With or without a scheme. Not the form with nested repeats, which a long text can keep busy for minutes. */
const urlRegEx = /^(?:https?:\/\/)?[\w.-]+\.[\w.-][\w\-._~:/?#[\]@!%$&'()*+,;=.]+$/;

/** Says what is wrong with a value, if anything. */
type Rule = (value: unknown) => string | undefined;

const unless =
  (isFine: (text: string) => boolean, message: string): Rule =>
  (value) =>
    isFine(String(value ?? '')) ? undefined : message;

const orEmpty = (pattern: RegExp) => (text: string) => text === '' || pattern.test(text);
const upTo = (max: number) => unless((text) => text.length <= max, errors.maxLength + max);

const NAMES = ['firstName', 'lastName'];

/** By the type of a field that an organiser defined. */
const networkingFieldRules: Record<string, (field: ProfileFormField) => Rule[]> = {
  text: ({ key, displayName }) =>
    NAMES.includes(key)
      ? [unless((text) => text.trim() !== '', errors.required + displayName), upTo(50)]
      : [],
  number: ({ displayName }) => [unless(orEmpty(/^\d+$/), displayName + errors.invalidNumber)],
  url: ({ displayName }) => [unless(orEmpty(urlRegEx), displayName + errors.invalidUrl), upTo(400)],
};

/** By the key of a field of the classic editor. */
const classicFieldRules: Record<string, Rule[]> = {
  firstName: [unless(Boolean, errors.firstNameRequired)],
  lastName: [unless(Boolean, errors.lastNameRequired)],
  web: [unless(orEmpty(urlRegEx), errors.webBadUrl)],
  linkedinId: [unless(orEmpty(urlRegEx), errors.linkedInBadUrl)],
};

/** A field that can't be changed is taken as it is: nobody could mend it. */
const schemaOf = (fields: ProfileFormField[], rulesOf: (field: ProfileFormField) => Rule[]) => {
  const checked = fields.filter(({ editAvailable }) => editAvailable);
  const fieldSchema = (field: ProfileFormField) => {
    const rules = rulesOf(field);
    const fault = (value: unknown) => rules.map((rule) => rule(value)).find(Boolean) ?? '';
    return v.pipe(
      v.custom<ProfileFormValues[string]>(() => true),
      v.check(
        ({ value }) => !fault(value),
        ({ input }) => fault(input.value),
      ),
    );
  };
  return v.object(Object.fromEntries(checked.map((field) => [nameOf(field), fieldSchema(field)])));
};

export type ProfileSchema = ReturnType<typeof schemaOf>;

export const networkingProfileSchema = (fields: ProfileFormField[]) =>
  schemaOf(fields, (field) => networkingFieldRules[field.type]?.(field) ?? []);

export const editProfileSchema = (fields: ProfileFormField[]) =>
  schemaOf(fields, ({ key }) => classicFieldRules[key] ?? []);
