import * as v from '@/api/valibot';
import { nameOf, type ProfileFormValues } from '@/community/profileFields';
import type { ProfileFormField } from '@/community/types';
import { errors } from '@/foundation/texts';

// What the profile editors take

/** With or without a scheme. Not the form with nested repeats, which a long text can keep busy for minutes. */
const urlRegEx = /^(?:https?:\/\/)?[\w.-]+\.[\w.-][\w\-._~:/?#[\]@!%$&'()*+,;=.]+$/;

/** Says what is wrong with a field, if anything. */
type Rule = (field: { value: unknown; label: string; key: string }) => string | undefined;

const textOf = (value: unknown) => String(value ?? '');

const required: Rule = ({ value, label }) =>
  textOf(value).trim() ? undefined : errors.required + label;

const validateLength =
  ({ max }: { max: number }): Rule =>
  ({ value }) =>
    textOf(value).length > max ? errors.maxLength + max : undefined;

/** An empty one is fine. */
const matching =
  (pattern: RegExp, fault: (label: string) => string): Rule =>
  ({ value, label }) =>
    textOf(value) === '' || pattern.test(textOf(value)) ? undefined : fault(label);

const validateURL = matching(urlRegEx, (label) => label + errors.invalidUrl);
const validateNumber = matching(/^\d+$/, (label) => label + errors.invalidNumber);

const validateText: Rule = (field) =>
  ['firstName', 'lastName'].includes(field.key)
    ? (required(field) ?? validateLength({ max: 50 })(field))
    : undefined;

/** By the type of a field that an organiser defined. */
const networkingFieldRules: Record<string, Rule[] | undefined> = {
  text: [validateText],
  number: [validateNumber],
  url: [validateURL, validateLength({ max: 400 })],
};

const filled =
  (fault: string): Rule =>
  ({ value }) =>
    value ? undefined : fault;

/** By the key of a field of the classic editor. */
const classicFieldRules: Record<string, Rule[] | undefined> = {
  firstName: [filled(errors.firstNameRequired)],
  lastName: [filled(errors.lastNameRequired)],
  web: [matching(urlRegEx, () => errors.webBadUrl)],
  linkedinId: [matching(urlRegEx, () => errors.linkedInBadUrl)],
};

/** A field that can't be changed is taken as it is: nobody could mend it. */
const schemaOf = (
  fields: ProfileFormField[],
  rulesOf: (field: ProfileFormField) => Rule[] | undefined,
) => {
  const checked = fields.filter(({ editAvailable }) => editAvailable);
  const fieldSchema = (field: ProfileFormField) => {
    const { key, displayName: label } = field;
    const rules = rulesOf(field) ?? [];
    const fault = (value: unknown) =>
      rules.map((rule) => rule({ value, label, key })).find(Boolean) ?? '';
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
  schemaOf(fields, ({ type }) => networkingFieldRules[type]);

export const editProfileSchema = (fields: ProfileFormField[]) =>
  schemaOf(fields, ({ key }) => classicFieldRules[key]);
