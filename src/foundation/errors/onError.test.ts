/*
 * Runs onError over a table of failures and compares all that it lets out: crash report, client
 * log, toast and dispatched actions. Before each test `told` starts empty and the four outlets are
 * pointed at it. The whole object is compared with the row's `tells`, so an outlet that a row
 * doesn't mention must have stayed silent.
 */
import { type ErrorReport, onError } from '@/foundation/errors/onError';
import { sendLog } from '@/foundation/logging/clientLog';
import { holdStore } from '@/foundation/store/storeHandle';
import { setToastRef } from '@/foundation/toast';
import { crashReporting } from '@/platform/crashReporting';

jest.mock('@/foundation/logging/clientLog', () => ({ sendLog: jest.fn() }));

const GENERAL_TEXT = 'Oh snap. Something went wrong, just try again';

type Expected = { crash?: string; log?: string; toast?: string; actions?: string[] };

const failed = (failure: object) => Object.assign(new Error('It failed'), failure);
/**
 * Without a config no event id can be read from the call, and onError then takes "event not
 * published" to be about the open event.
 */
const answered = (status: number, data: unknown, config?: object) =>
  failed({ response: { status, data }, config });
/**
 * A 404 with exactly this text counts as an unpublished event only if the path, query or body of
 * the call also names an event.
 */
const gone = (config: object) => answered(404, 'Request failed with status code 404', config);

let told: Expected;
beforeEach(() => {
  told = {};
  const dispatch = ({ type }: { type: string }) => {
    // `actions` is created by the first action that counts, so a row without actions matches when
    // none came.
    if (type !== 'HIDE_OVER_APP_LOADER') told.actions = [...(told.actions ?? []), type];
  };
  // The open event is 77. A call that names 771 is about another event and must not mark this one
  // as unpublished.
  const getState = () => ({ eventData: { event: { id: 77 } } });
  holdStore({ dispatch, getState } as never);
  setToastRef({ showMessage: (toast: string) => Object.assign(told, { toast }) } as never);
  // No row gives a `msg`, so onError logs the errorType in its place.
  jest.mocked(sendLog).mockImplementation(async (log) => {
    told.log = (log as { msg: string }).msg;
  });
  jest.mocked(crashReporting.recordError).mockImplementation((_error, name) => {
    told.crash = name;
  });
});

/**
 * The rows follow the branches of onError. A 401 is no crash but still shows its toast; a time-out
 * that isn't awaited shows none, yet its actionType goes out. For the unpublished event onError
 * returns early, which is why GET_EVENT_TABS_OFFLINE is missing from that row's actions.
 */
const cases: (ErrorReport & { what: string; tells: Expected })[] = [
  {
    what: 'an exception',
    error: failed({}),
    tells: { crash: 'generalError', log: 'generalError' },
  },
  {
    what: 'one that a person waits for',
    error: failed({}),
    errorType: 'loginFailed',
    tells: { crash: 'loginFailed', toast: 'Login failed. Please try again.' },
  },
  {
    what: 'one without a text of its own',
    error: failed({}),
    errorType: 'storageError',
    tells: { crash: 'storageError', toast: GENERAL_TEXT },
  },
  {
    what: 'a time-out',
    error: failed({ code: 'ECONNABORTED' }),
    errorType: 'loginFailed',
    actionType: 'GET_EVENT_TABS_OFFLINE',
    tells: { actions: ['GET_EVENT_TABS_OFFLINE'] },
  },
  {
    what: 'a refusal that a cached query met',
    error: { status: 401, data: 'Request failed with status code 401' },
    errorType: 'loginFailed',
    tells: { toast: 'Login failed. Please try again.' },
  },
  {
    what: 'a grant that is no longer valid',
    error: answered(400, { error: 'invalid_grant' }),
    errorType: 'chatApiError',
    tells: {
      crash: 'chatApiError',
      log: 'chatApiError',
      actions: ['TOGGLE_VERIFICATION_TOKEN_VALIDITY'],
    },
  },
  {
    what: 'an unpublished event',
    error: answered(400, 'event not published'),
    errorType: 'eventDataLoadError',
    actionType: 'GET_EVENT_TABS_OFFLINE',
    tells: { crash: 'eventDataLoadError', actions: ['TOGGLE_EVENT_PUBLISH'] },
  },
  {
    what: 'an event that is gone, by its path',
    error: gone({ url: '/api/v1/events/77/site/mobile/tabs' }),
    errorType: 'chatApiError',
    tells: { crash: 'chatApiError', actions: ['TOGGLE_EVENT_PUBLISH'] },
  },
  {
    what: 'an event that is gone, by the body of the call',
    error: gone({ url: '/api/v2/userProfile/markers', data: '{"eventId":77}' }),
    errorType: 'chatApiError',
    tells: { crash: 'chatApiError', actions: ['TOGGLE_EVENT_PUBLISH'] },
  },
  {
    what: 'another event that is gone',
    error: gone({ url: '/api/v2/polls', params: { eventId: 771 } }),
    errorType: 'chatApiError',
    tells: { crash: 'chatApiError' },
  },
  {
    what: 'something else that is gone',
    error: gone({ url: '/api/v2/mobileApp/mobileAppVersion' }),
    errorType: 'chatApiError',
    tells: { crash: 'chatApiError' },
  },
  {
    what: 'a failure that nobody is to read of',
    error: 'no exception',
    errorType: '',
    actionType: 'GET_EVENT_TABS_OFFLINE',
    tells: { actions: ['GET_EVENT_TABS_OFFLINE'] },
  },
];

test.each(cases)('$what', async ({ tells, what, ...report }) => {
  onError(report);
  await Promise.resolve(); // the crash attributes come first
  expect(told).toEqual(tells);
});
