/*
 * Plays logins, resets and returns on one store and checks whose typed texts are on show after
 * each. `type` puts the same text into six places, `shown` reads these six back, and `all` builds
 * what is expected of them, so a new place has to be added to all three.
 */
import { storeWith } from 'tests/storeWith';
import * as types from '@/foundation/store/actionTypes';

const [ANNA, BEN] = ['anna@example.com', 'ben@example.com'];
const SESSION = 770004;
const PRIYA = 12;

/** A device on which somebody types to all who listen. */
function device() {
  const store = storeWith({});
  const { dispatch, getState } = store;
  return {
    dispatch,
    isUsedBy: (payload: string) => dispatch({ type: types.SET_CURRENT_EMAIL, payload }),
    type(text: string) {
      const unsent = { created: 1, text, sourceId: 1, targetId: PRIYA };
      const draft = { text, anonymous: false };
      dispatch({ type: types.KEEP_CHAT_DRAFT, payload: { key: 'a chat', text } });
      dispatch({
        type: types.KEEP_PROFILE_DRAFT,
        payload: { eventId: 77, draft: { title: { value: text } } },
      });
      dispatch({ type: types.KEEP_QUESTION_DRAFT, payload: { sessionId: SESSION, draft } });
      dispatch({
        type: types.DRAFT_SESSION_RATING,
        payload: { sessionId: SESSION, draft: { rate: 5, feedback: text } },
      });
      dispatch({ type: types.NEW_MESSAGE_SENT, payload: { targetId: PRIYA, uiMessage: unsent } });
      dispatch({ type: types.UPDATE_MESSAGE_TO_SEND, payload: { targetId: PRIYA, value: text } });
    },
    /** What stands in each field. */
    shown() {
      const { agenda, chat, chatDrafts, editProfile, questionDrafts } = getState();
      // An entry that a reset has removed reads as undefined here instead of failing, which is
      // what `all()` without a text expects six times.
      return [
        chatDrafts.drafts['a chat'],
        editProfile.drafts[77]?.title.value,
        questionDrafts.drafts[SESSION]?.text,
        agenda.ratingDrafts[SESSION]?.feedback,
        chat.messages[PRIYA]?.[0].text,
        chat.messagesToSend[PRIYA],
      ];
    },
  };
}

const all = (text?: string) => Array(6).fill(text);

test('what somebody typed outlives each reset, and only they see it again', () => {
  const { dispatch, isUsedBy, type, shown } = device();
  isUsedBy(ANNA);
  type('Mine');
  dispatch({ type: types.CLEAR_EVENT_DATA_ON_CHANGE });
  dispatch({ type: types.CLEAN_STORE });
  expect(shown()).toEqual(all('Mine'));

  // Anna's texts have to vanish from view now, yet be kept, as she finds them again further down.
  isUsedBy(BEN);
  expect(shown()).toEqual(all());
  type('My own');
  dispatch({ type: types.CLEAN_STORE });
  isUsedBy(ANNA);
  expect(shown()).toEqual(all('Mine'));
  isUsedBy(BEN);
  expect(shown()).toEqual(all('My own'));
});

test('texts of nobody known end with the login', () => {
  const { dispatch, isUsedBy, type, shown } = device();
  // Nobody has signed in before this, so there is no author to keep the text for, and CLEAN_STORE
  // lets it go.
  type('Whose?');
  dispatch({ type: types.CLEAN_STORE });
  isUsedBy(BEN);
  expect(shown()).toEqual(all());
});
