/*
 * Joins the slice reducers and the query caches into one reducer, and adjusts the state around
 * them when it is restored, reset or handed to another person. An ordinary action goes straight to
 * the combined slices. For a restore or a logout `before` first swaps the state they work on, and
 * they then handle the same action on top of it. A change of email takes a path of its own through
 * `changeAuthor`. After a reset `keepTyped` gets the state from before and the one after, so both
 * have to be at hand until the end.
 */
import {
  combineReducers,
  type ReducersMapObject,
  type StateFromReducersMapObject,
  type UnknownAction,
} from '@reduxjs/toolkit';
import { agendaReducer } from '@/agenda/slices/agenda';
import { agendaFilterReducer } from '@/agenda/slices/agendaFilter';
import { speakerReducer } from '@/agenda/slices/speaker';
import { ticketsReducer } from '@/agenda/slices/tickets';
import { queryCaches } from '@/app/store/queryServices';
import { changeAuthor, keepTyped, typedReducer } from '@/app/store/typedTexts';
import { chatDraftsReducer } from '@/chatModule/slices/chatDrafts';
import { chatHistoryReducer } from '@/chatModule/slices/chatHistory';
import { communityReducer } from '@/community/slices/community';
import { editProfileReducer } from '@/community/slices/editProfile';
import { initialState, matchingCommunityReducer } from '@/community/slices/matchingCommunity';
import { peopleReducer } from '@/community/slices/people';
import { settingsReducer } from '@/community/slices/settings';
import { userProfileReducer } from '@/community/slices/userProfile';
import { pollsReducer } from '@/engagement/slices/polls';
import { cardsOrderReducer } from '@/events/slices/cardsOrder';
import { eventDataReducer } from '@/events/slices/eventData';
import { eventGroupsReducer } from '@/events/slices/eventGroups';
import { eventSplashReducer } from '@/events/slices/eventSplash';
import { eventsListReducer } from '@/events/slices/eventsList';
import { eventTabsReducer } from '@/events/slices/eventTabs';
import { appSettingsReducer } from '@/foundation/appSettings/slice';
import { WhiteLabelConfig } from '@/foundation/configuration/whiteLabelConfig';
import { deepLinkDataReducer } from '@/foundation/deepLink/slice';
import { answersReducer } from '@/foundation/event/answersSlice';
import { featuresFlagsReducer } from '@/foundation/flags/slice';
import { appLoadingReducer } from '@/foundation/navigation/appLoadingSlice';
import { popupReducer } from '@/foundation/popup/slice';
import {
  CLEAN_STORE,
  CLEAR_EVENT_DATA_ON_CHANGE,
  SET_CURRENT_EMAIL,
  STATE_RESTORED,
} from '@/foundation/store/actionTypes';
import { isAction } from '@/foundation/store/isAction';
import { eventGroupConfigReducer } from '@/foundation/theme/slice';
import { appLevelLoginReducer } from '@/login/slices/appLevelLogin';
import { failedLoginAttemptsReducer } from '@/login/slices/failedLoginAttempts';
import { meetingDraftsReducer } from '@/meetings/slices/meetingDrafts';
import { chatReducer } from '@/messaging/slices/chat';
import { eventUpdatesReducer } from '@/messaging/slices/eventUpdates';
import { inboxReducer } from '@/messaging/slices/inbox';
import { partnersReducer } from '@/partners/slices/partners';
import { partnersSortingAndFilteringReducer } from '@/partners/slices/partnersSortingAndFiltering';
import { questionDraftsReducer } from '@/qnaModule/slices/questionDrafts';
import { questionsReducer } from '@/qnaModule/slices/questions';

/**
 * A key is the name of the slice in the state and, for a slice that is kept, part of the name of
 * its stored item, as in `root/agenda`. After a renaming, what an earlier run wrote under the old
 * name is no longer found. Three keys come from the slice's own `name`, so renaming that slice
 * moves its state too.
 */
const reducers = {
  userProfile: userProfileReducer,
  eventsList: eventsListReducer,
  eventGroupConfig: eventGroupConfigReducer,
  agenda: agendaReducer,
  agendaFilter: agendaFilterReducer,
  answers: answersReducer,
  appLoading: appLoadingReducer,
  popup: popupReducer,
  inbox: inboxReducer,
  chat: chatReducer,
  chatDrafts: chatDraftsReducer,
  chatHistory: chatHistoryReducer,
  editProfile: editProfileReducer,
  meetingDrafts: meetingDraftsReducer,
  eventData: eventDataReducer,
  eventSplash: eventSplashReducer,
  partners: partnersReducer,
  tickets: ticketsReducer,
  cardsOrder: cardsOrderReducer,
  deepLinkData: deepLinkDataReducer,
  appLevelLogin: appLevelLoginReducer,
  failedLoginAttempts: failedLoginAttemptsReducer,
  eventUpdates: eventUpdatesReducer,
  settings: settingsReducer,
  speaker: speakerReducer,
  eventGroups: eventGroupsReducer,
  community: communityReducer,
  people: peopleReducer,
  polls: pollsReducer,
  questions: questionsReducer,
  questionDrafts: questionDraftsReducer,
  typed: typedReducer,
  featuresFlags: featuresFlagsReducer,
  appSettings: appSettingsReducer.reducer,
  [partnersSortingAndFilteringReducer.name]: partnersSortingAndFilteringReducer.reducer,
  [eventTabsReducer.name]: eventTabsReducer.reducer,
  [matchingCommunityReducer.name]: matchingCommunityReducer.reducer,
  ...queryCaches,
};

/**
 * Follows from the map, so a new slice enters the type by itself. The functions below return a
 * `Partial` of it: the compiler won't tell that a new slice is missing there.
 */
export type State = StateFromReducersMapObject<typeof reducers>;

// Each reducer knows only the app's actions, and lets those of the toolkit pass.
const slices = combineReducers(reducers as ReducersMapObject<State>);

/** What outlives a logout or a change of group. A slice that is not named starts anew. */
const keptAfterReset = (state: State): Partial<State> => ({
  appLoading: { currentRoute: '', showOverAppLoader: state.appLoading.showOverAppLoader },
  failedLoginAttempts: {
    failedLoginAttempts: state.failedLoginAttempts.failedLoginAttempts ?? [],
  },
  appLevelLogin: state.appLevelLogin,
  ...(WhiteLabelConfig.isWL && { eventGroupConfig: state.eventGroupConfig }),
  eventGroups: {
    eventGroups: state.eventGroups.eventGroups,
    appLevelLoginTicketId: state.eventGroups.appLevelLoginTicketId,
  },
  eventsList: state.eventsList,
  typed: state.typed,
  deepLinkData: { deepLinkData: state.deepLinkData.deepLinkData },
  matchingCommunity: {
    ...initialState,
    userInterestsShownEvents: state.matchingCommunity.userInterestsShownEvents,
    imageUploadPromoShownEvents: state.matchingCommunity.imageUploadPromoShownEvents,
  },
});

/** What the next person finds: the app as it stands, with nothing in it of the last one. */
function keptForNext(state: State): Partial<State> {
  // `state` is the one from before the action, so `typed.author` still names the person whose
  // traces have to go, not the one who comes.
  const { appLevelLogin, appLoading, featuresFlags, popup, typed } = state;
  const { failedLoginAttempts: attempts } = state.failedLoginAttempts;
  // The next one's, unless the last one has just left.
  const ofNext = (email: string) => (email === typed.author ? '' : email);
  return {
    ...keptAfterReset(state),
    appLoading,
    appLevelLogin: {
      ...appLevelLogin,
      appLevelEmail: ofNext(appLevelLogin.appLevelEmail),
      appLevelTicketId: '',
      submittedEmail: ofNext(appLevelLogin.submittedEmail),
    },
    failedLoginAttempts: {
      failedLoginAttempts: attempts.filter(({ email }) => email !== typed.author),
    },
    featuresFlags,
    popup,
    eventGroups: {
      eventGroups: [],
      appLevelLoginTicketId: state.eventGroups.appLevelLoginTicketId,
    },
    eventsList: undefined,
    matchingCommunity: undefined,
  };
}

/**
 * Fields that an update of the app has added since keep their first values. The query caches are
 * missing here: their services take up what was restored themselves.
 */
function withRestored(state: State, restored: Record<string, object | undefined>): State {
  const known: Record<string, object> = state;
  const own = Object.entries(restored).filter(([name]) => !(name in queryCaches));
  // Merges one level deep: a nested object that was restored replaces the present one whole,
  // without the fields that it lacks. A slice restored as undefined changes nothing, as spreading
  // it adds no fields. Within this function `slices` is a list of entries and hides the combined
  // reducer of that name.
  const slices = own.map(([name, slice]) => [name, { ...known[name], ...slice }]);
  return { ...state, ...Object.fromEntries(slices) };
}

/**
 * Chooses the state that the slices start from. While there is none yet, undefined passes through,
 * and each slice builds its first state.
 */
function before(state: State | undefined, action: UnknownAction): Partial<State> | undefined {
  // The slices left out arrive as undefined, which is what makes them begin anew.
  // CLEAR_EVENT_DATA_ON_CHANGE has no branch here: the slices get the full state with it and clear
  // their own part.
  if (state && action.type === CLEAN_STORE) return keptAfterReset(state);
  if (state && isAction(action, STATE_RESTORED)) return withRestored(state, action.payload);
  return state;
}

export function RootReducer(state: State | undefined, action: UnknownAction): State {
  if (state && isAction(action, SET_CURRENT_EMAIL)) {
    // Passed as a function, so the state for the next person is built only when `changeAuthor`
    // calls it. The early return keeps this action away from the reset below.
    return changeAuthor(state, action.payload, () => slices(keptForNext(state), action));
  }
  const next = slices(before(state, action), action);
  // Texts of nobody known could show to whoever signs in next.
  const isKept = action.type === CLEAN_STORE && Boolean(state?.typed.author);
  // Looks at the author in the old state, since `next` has already been through the slices. A
  // change of event needs no author: the same person goes on using the app.
  const isReset = isKept || action.type === CLEAR_EVENT_DATA_ON_CHANGE;
  // The old state still holds the texts that the slices have just dropped from `next`, so
  // `keepTyped` needs both.
  return state && isReset ? keepTyped(state, next) : next;
}
