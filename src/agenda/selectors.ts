// What other features ask of the agenda.
export {
  getRegisteredSessions,
  getTodayGeneralSessions,
  getTodayRegisteredSessions,
  getUpcoming,
  isTodayBeforeAgendaSelector,
} from '@/agenda/daySelectors';
export {
  decorateSessionsSelector,
  getCurrentSession,
  getRawSessions,
  isVideoPlaying,
} from '@/agenda/sessionSelectors';
export { extractWebcastStatus, sessionLifecycleStatuses } from '@/agenda/sessionTimes';
export {
  getEnrichedWithNameAndSelectedTicketsSelector,
  getRegistrationsFormsSubmissions,
  getTicketsSelector,
} from '@/agenda/ticketSelectors';
