import { createSelector } from '@reduxjs/toolkit';
import { getRegistrationsFormsSubmissions } from '@/agenda/selectors';
import type { Event, UserMapper } from '@/api/records/events';
import type { AccountProfile } from '@/api/records/profiles';
import type { FormField } from '@/api/records/tickets';
import { getUserProfile } from '@/community/selectors';
import { ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { type ErrorReport, onError } from '@/foundation/errors/onError';
import { getEvent } from '@/foundation/event/selectors';
import { encodeToUri } from '@/foundation/links/encodeToUri';

/** What an organiser may learn of a person from a press on their button. */
export const userTransferableFields = [
  'id',
  'groupId',
  'firstName',
  'lastName',
  'company',
  'title',
  'country',
  'web',
  'blog',
  'summary',
  'primaryEmail',
  'photoUrl',
  'ticketsIds',
];

/** The account, with this person's tickets and the answers of their registration forms in the same order. */
export type CustomButtonUserData = Partial<AccountProfile> & {
  ticketsIds: (number | string)[];
  submissions: FormField[][];
};

type Link = { path: string; userMapper?: UserMapper };

const REGISTRATION = 'registration_';

const isFilled = (value: unknown) => Boolean(value) && !(Array.isArray(value) && !value.length);

/** Answers by the names that the organiser's page knows them by, ticket by ticket. */
const registrationValues = (mapper: UserMapper, user: CustomButtonUserData) =>
  user.submissions.flatMap((fields, at) =>
    fields
      .filter(({ attributeKey, values }) => Object.hasOwn(mapper, attributeKey) && isFilled(values))
      .map(({ attributeKey, values }) => [
        `reg_${user.ticketsIds[at]}_${mapper[attributeKey]}`,
        values,
      ]),
  );

/** Links are built while a screen is drawn. The report waits until it is. */
const report = (failure: ErrorReport) => void Promise.resolve().then(() => onError(failure));

/** Adds to an organiser's link what their page wants to know of the person. */
export const customButtonUrlBuilder =
  (allowed: string[], user: CustomButtonUserData) =>
  ({ path, userMapper }: Link) => {
    if (!userMapper) return path;
    try {
      const keys = Object.keys(userMapper);
      const userKeys = keys.filter((key) => !key.startsWith(REGISTRATION));
      if (!userKeys.every((key) => allowed.includes(key))) {
        report({ error: new Error(`Invalid user mapper: ${JSON.stringify(userMapper)}`) });
        return path;
      }
      const fields: Record<string, unknown> = user;
      const values = [
        ...userKeys
          .filter((key) => isFilled(fields[key]))
          .map((key) => [userMapper[key], fields[key]]),
        ...(keys.length > userKeys.length ? registrationValues(userMapper, user) : []),
      ];
      const query = encodeToUri(
        Object.fromEntries(values.map(([name, value]) => [name, String(value)])),
      );
      return `${path}${path.includes('?') ? '&' : '?'}${query}`;
    } catch (error) {
      report({
        error,
        errorType: ERROR_TYPES.customButtonsQueryParams,
        msg: 'failed to build custom button url',
      });
      return path;
    }
  };

const slots = [1, 2, 3] as const;

/** The event's own buttons, with links that are ready to open. */
export const getCustomButtons = createSelector(
  [getEvent, getUserProfile, getRegistrationsFormsSubmissions],
  (event: Event, person, registrations) => {
    const buildUrl = customButtonUrlBuilder(userTransferableFields, {
      ...person,
      ...registrations,
    });
    return slots.flatMap((slot) => {
      const name = event[`customButton${slot}Name`];
      const path = event[`customButton${slot}Url`];
      if (!name || !path) return [];
      const userMapper = event[`customButton${slot}MobileUserMapper`];
      return { name, url: buildUrl({ path, userMapper }) };
    });
  },
);
