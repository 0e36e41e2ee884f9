export type QnaTokens = { refresh_token: string; access_token: string };

export type QnaColors = {
  mainColor: string;
  buttonTextColor: string;
  mainColorDarken: string;
  mainColorLighten: string;
};

/** What the module tells of a session's questions. Only it reads this. */
export type QnaSessionDetails = object;

export type QnaQuestionRecord = {
  id: string;
  text?: string;
  firstName?: string;
  lastName?: string;
  title?: string;
  company?: string;
  /** As it is shown. */
  created: string;
  photoURL?: string;
  /** A whole number. */
  voteCount?: string;
  isVotedByMe?: boolean;
  anonymous?: boolean;
};

export type QnaManagerEvents = {
  /** `qnaClosed`: somebody left the module's screens. */
  QNA_STATE_UPDATE: { qnaEventType: string };
  /** `sent` to the moderator, `failed` or `posted`. */
  SUBMIT_QUESTION_STATE_UPDATE: { toastType: string };
};

type Failure = (problem?: unknown) => void;
type Success<Answer = unknown> = (answer: Answer) => void;

/** All that the app asks of its questions and answers. A native module could take its place. */
export type QnaManager = {
  getQnaSessionDetails(
    tokens: QnaTokens,
    eventId: number,
    sessionId: number,
    onFailure: Failure,
    onSuccess: Success<QnaSessionDetails>,
  ): void;
  initQnaManager(tokens: QnaTokens, details: QnaSessionDetails, colors: QnaColors): void;
  getQuestionsByCreatedTime(
    count: number,
    onFailure: Failure,
    onSuccess: Success<QnaQuestionRecord[]>,
  ): void;
  showQnaScreen(): void;
  showQnaQuestion(questionId: string): void;
  showSubmitQuestionScreen(): void;
  upVoteQuestion(questionId: string, onFailure: Failure, onSuccess: Success): void;
  downVoteQuestion(questionId: string, onFailure: Failure, onSuccess: Success): void;
  startPollingPostedQuestions(): void;
  stopPolling(): void;
};
