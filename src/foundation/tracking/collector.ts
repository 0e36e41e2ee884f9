/*
 * Reports page views, button clicks and system information to the event collector, each as a
 * schema address with data. A shared table holds the latest record of every context, and a report
 * takes along copies of the ones it names. Contexts must therefore be set before the report that
 * should carry them. A page view sets its own two; the rest go out as earlier calls left them, or
 * with their first, mostly empty values.
 */
import { events } from '@/foundation/tracking/collectorEvents';
import { eventCollector } from '@/platform/eventCollector';
import type { SelfDescribing } from '@/platform/eventCollector/types';

export { events };

type Fields = Record<string, unknown>;

export const types = {
  pageView: 'page_view',
  buttonClick: 'button_click',
  systemInfo: 'system_info',
} as const;

export const contextsTypes = {
  account: 'account',
  event: 'event',
  user: 'user',
  page_type: 'page_type',
  page_view: 'page_view',
  button_click: 'button_click',
  system_info: 'system_info',
} as const;

type ContextName = keyof typeof contextsTypes;

const schemas: Record<ContextName, string> = {
  account: 'iglu:com.tarvolo/account/jsonschema/1-0-1',
  event: 'iglu:com.tarvolo/event/jsonschema/1-0-0',
  user: 'iglu:com.tarvolo/user/jsonschema/1-0-4',
  page_type: 'iglu:com.tarvolo/page_type/jsonschema/1-0-0',
  page_view: 'iglu:com.tarvolo/trv_page_view/jsonschema/1-0-1',
  button_click: 'iglu:com.tarvolo/button_click/jsonschema/1-0-4',
  system_info: 'iglu:com.tarvolo/system_info/jsonschema/1-0-1',
};

/** What the events say of their surroundings. At first, what the schemas ask for at least. */
const contexts: Record<ContextName, Fields> = {
  account: { id: '', name: null },
  event: {
    id: '',
    created_epoch_date: '',
    local_start_date: '',
    local_end_date: '',
    time_zone: '',
    name: '',
  },
  user: {
    id: '',
    email: '',
    name_first: '',
    name_last: '',
    company_name: '',
    company_id: null,
    ticket_id: null,
    type: null,
  },
  page_type: { id: null },
  page_view: { action: null },
  button_click: {
    button_type: '',
    sub_category: '',
    pos_x: '',
    pos_y: '',
    description: null,
    action: '',
  },
  system_info: { sys_action_name: '', sys_action_description: null },
};

/**
 * Only null and undefined become an empty text: 12 gives '12' and 0 gives '0'.
 */
const asText = (value: unknown) => String(value ?? '');

/** How the app's own records are told to the collector. */
const readers: Record<ContextName, (record: Fields) => Fields> = {
  account: ({ id }) => ({ id: asText(id) }),
  event: ({ id, created, startDate, endDate, timezone, name }) => ({
    id: asText(id),
    created_epoch_date: asText(created),
    local_start_date: startDate,
    local_end_date: endDate,
    time_zone: timezone,
    name,
  }),
  user: ({ id, primaryEmail, firstName, lastName, company }) => ({
    id: asText(id),
    email: primaryEmail,
    name_first: firstName,
    name_last: lastName,
    company_name: asText(company),
  }),
  page_type: ({ id }) => ({ id: asText(id) }),
  page_view: ({ action }) => ({ action }),
  button_click: ({ button_type, sub_category, pos_x, pos_y, description, action }) => ({
    button_type,
    sub_category,
    pos_x: asText(pos_x),
    pos_y: asText(pos_y),
    description,
    action,
  }),
  system_info: ({ sys_action_name, sys_action_description }) => ({
    sys_action_name,
    sys_action_description,
  }),
};

/** Replaces what later events say of one thing. */
export function setContext(name: ContextName, record: Fields) {
  // The entry is replaced as a whole, not merged, so a field that the new record lacks doesn't
  // keep its former value. A name without a reader of its own changes nothing.
  if (Object.hasOwn(readers, name)) contexts[name] = readers[name](record);
}

/**
 * The three event types are context names too, which is why one table of schemas serves both the
 * event and what surrounds it.
 */
function send(type: ContextName, data: Fields, around: ContextName[]) {
  // The copy keeps a change to the reported fields from reaching the shared table.
  const describe = (name: ContextName): SelfDescribing => ({
    schema: schemas[name],
    data: { ...contexts[name] },
  });
  eventCollector.track({ schema: schemas[type], data }, around.map(describe));
}

type ButtonClick = {
  button_type?: string;
  /** JSON text, as every description. */
  description?: string;
  action?: string;
  sub_category?: string;
  pos_x?: number | null;
  pos_y?: number | null;
};

const snowplowTracking = {
  trackScreenView(name: string, extra?: Fields) {
    // Both must be set before sending, or the view would go out with the previous screen's name.
    // The page_view context also stays for later system information, which thereby tells the last
    // screen reported.
    setContext('page_type', { id: name });
    setContext('page_view', { action: name });
    const around: ContextName[] = ['page_view', 'account', 'user', 'event', 'page_type'];
    // The extra fields come last, so an action among them would win over the name.
    send(types.pageView, { action: name, ...extra }, around);
  },

  trackButtonClick(click: ButtonClick) {
    // Missing texts become empty and missing positions null, while a position of 0 stays 0.
    const data = {
      button_type: click.button_type ?? '',
      description: click.description ?? '',
      action: click.action ?? '',
      sub_category: click.sub_category ?? '',
      pos_x: click.pos_x ?? null,
      pos_y: click.pos_y ?? null,
    };
    send(types.buttonClick, data, ['account', 'user', 'event']);
  },

  trackSystemInfo(record: Fields = { sys_action_name: '' }) {
    const around: ContextName[] = ['page_view', 'account', 'user', 'event', 'system_info'];
    send(types.systemInfo, { ...record }, around);
  },

  setContext,
};

export default snowplowTracking;
