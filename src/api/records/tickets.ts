import { anyId, filledText, flag, id, list, maybe, text } from '@/api/answers';
import * as v from '@/api/valibot';

const plain = v.union([v.string(), v.number(), v.boolean()]);

/** An answer of the registration form. */
const FormField = v.object({
  attributeKey: filledText,
  values: maybe(v.union([plain, v.array(plain)])),
});
export type FormField = v.InferOutput<typeof FormField>;

const FormEntity = v.object({ systemFieldType: text, submissionValues: list(v.string()) });

export const Ticket = v.object({
  /** The ticket number. */
  id: anyId,
  ticketName: text,
  eventId: maybe(id),
  personId: maybe(id),
  /** Hundredths of the currency. */
  charge: maybe(v.union([v.number(), v.string()])),
  currencySymbol: text,
  formFields: list(FormField),
  /** Absent until its holder has filled in the form. */
  formSubmission: maybe(v.object({ entities: v.pipe(v.array(v.unknown()), list(FormEntity)) })),
});
export type Ticket = v.InferOutput<typeof Ticket>;

/** For which sessions a ticket can take a seat. */
export const RegistrableSessionsRule = v.object({
  /** Without a limit, it may take any number of seats; `max` is the most of a limited one. */
  ticketRule: v.object({ limited: flag, max: maybe(v.number()) }),
  /** Absent: none. */
  sessions: maybe(v.array(id)),
  /** These clash with a seat that it has. */
  overlappingSessions: list(id),
});
export type RegistrableSessionsRule = v.InferOutput<typeof RegistrableSessionsRule>;
