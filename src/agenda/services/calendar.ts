/*
 * Turns a session into an entry for the device's calendar and asks the platform to add it.
 * addEventToCalendar passes over sessions without absolute times, tracks the request and hands the
 * entry on. addToCalendar takes any entry and deals with the outcome: a blocked calendar brings up
 * a prompt that can open the app's settings, and a failure goes to onError.
 */
import { Alert } from 'react-native';
import type { DecoratedSession } from '@/agenda/types';
import { ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { onError } from '@/foundation/errors/onError';
import { getEvent } from '@/foundation/event/selectors';
import type { AsyncAction } from '@/foundation/store/types';
import { eventHome } from '@/foundation/texts';
import { buttonClickTypes, trackingActions, trackingTypes } from '@/foundation/tracking/tables';
import { trackButtonClick, trackEvent } from '@/foundation/tracking/tracking';
import { openAppSettings } from '@/platform/appSettings';
import { calendar } from '@/platform/calendar';
import type { CalendarEntry } from '@/platform/calendar/types';

const promptRedirectToSettings = () =>
  Alert.alert(eventHome.calSettingsAlertTitle, eventHome.calSettingsAlertMessage, [
    { text: eventHome.cancel, style: 'cancel' },
    { text: eventHome.ok, onPress: openAppSettings },
  ]);

/** Offers an entry to the device's calendar. */
export async function addToCalendar(entry: CalendarEntry) {
  // A rejected addEvent ends here, which lets addEventToCalendar start this without waiting for
  // it.
  try {
    if ((await calendar.addEvent(entry)) === 'blocked') promptRedirectToSettings();
  } catch (error) {
    onError({ error, errorType: ERROR_TYPES.calendarError });
  }
}

type Scheduled = DecoratedSession & { absoluteStartTime: number; absoluteEndTime: number };

/**
 * Compares with null because a time of 0 is a number like any other and would fail a truthiness
 * check.
 */
const isScheduled = (session: DecoratedSession): session is Scheduled =>
  session.absoluteStartTime !== null && session.absoluteEndTime !== null;

function entryOf(session: Scheduled): CalendarEntry {
  // A hall with a room gives "Hall ,Room" and a hall alone gives "Hall". A sublocation without a
  // location is left out.
  const { location, sublocation } = session.location;
  return {
    id: `session-${session.id}`,
    title: session.title,
    start: session.absoluteStartTime,
    end: session.absoluteEndTime,
    location: location && sublocation ? `${location} ,${sublocation}` : location,
    notes: session.description,
  };
}

/** Offers a session to the device's calendar, once it has a time. */
export const addEventToCalendar =
  (session: DecoratedSession): AsyncAction =>
  (_dispatch, getState) => {
    // Comes before the tracking, so a session without times isn't counted either.
    if (!isScheduled(session)) return;
    const { eventHomePageBtnType, addToCalendarBtnName } = buttonClickTypes;
    const event = getEvent(getState());
    trackEvent(trackingActions.addToCalendar, trackingTypes.event, event, session);
    trackButtonClick(eventHomePageBtnType, addToCalendarBtnName);
    addToCalendar(entryOf(session));
  };
