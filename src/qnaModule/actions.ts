import { createEmitter } from '@/foundation/utilities/createEmitter';
import type { QnaManager, QnaManagerEvents } from '@/qnaModule/types';

const events = createEmitter<QnaManagerEvents>();

/** What the module tells the app. */
export const qnaManagerEvents = { addListener: events.addListener };

const isMissing = () => {};

/** The questions of a session, behind the calls of a native module. */
export const QnaManagerNativeModule: QnaManager = {
  getQnaSessionDetails: (_tokens, _eventId, _sessionId, onFailure) => onFailure(),
  initQnaManager: isMissing,
  getQuestionsByCreatedTime: (_count, onFailure) => onFailure(),
  showQnaScreen: isMissing,
  showQnaQuestion: isMissing,
  showSubmitQuestionScreen: isMissing,
  upVoteQuestion: (_id, onFailure) => onFailure(),
  downVoteQuestion: (_id, onFailure) => onFailure(),
  startPollingPostedQuestions: isMissing,
  stopPolling: isMissing,
};
