/*
 * Shows a question from the audience in its states, and the toast for one that could not be sent.
 * The samples that show a question start from one base object and override single fields, so a
 * change to the base reaches all of them.
 */
import { View } from 'react-native';
import { Samples } from '@/app/gallery/Samples';
import { QnaToast } from '@/engagement/components/qna/QnaToast';
import { QnAQuestion } from '@/engagement/embeds/QnAQuestion';
import { INDICATOR_COLOR_CURRENT } from '@/foundation/theme/colors';

const nothing = () => {};

/**
 * Ends in a blank, so that the sentences stay apart when it is repeated.
 */
const LONG =
  'When four ports ask their ships to slow down, who tells the fish, who pays for the time, and what do the captains do with all the evenings? ';

/**
 * Has no voteCount, which makes it the sample without votes as it stands; where votes are given
 * they are a text, not a number.
 */
const question = {
  id: '1',
  text: 'Who waters the trees in August?',
  created: '3:04pm',
  firstName: 'Beatriz',
  lastName: 'Figueiredo',
  title: 'Architect',
  company: 'Praça',
};

/**
 * Needs no hook, so the elements are made once as the module loads. The text without blanks is 23
 * letters repeated 9 times, 207 in a row with no gap to break at.
 */
const samples = {
  'no votes': <QnAQuestion question={question} />,
  'voted for, long text': (
    <QnAQuestion
      question={{ ...question, text: LONG.repeat(3), voteCount: '29', isVotedByMe: true }}
    />
  ),
  'all of it': <QnAQuestion isWhole question={{ ...question, text: LONG, voteCount: '1' }} />,
  'without a name': <QnAQuestion question={{ ...question, anonymous: true }} />,
  'long names, no blanks': (
    <QnAQuestion
      question={{
        ...question,
        lastName: 'de Figueiredo e Vasconcelos da Silva Rodrigues',
        company: 'The Office for Shade, Benches and Other Public Comforts',
        text: 'Harbourmasterapprentice'.repeat(9),
      }}
    />
  ),
  'waits for the moderator': <QnAQuestion question={question} note="Waiting for approval" />,
  'on its way': <QnAQuestion placeholder />,
  'none yet': <QnAQuestion noQuestions />,
};

/**
 * The box keeps a height of 72 for the toast, whatever room the toast itself takes up.
 */
export const QuestionSamples = () => (
  <>
    <Samples width="card" title="QnAQuestion" samples={samples} />
    <Samples
      width="card"
      title="QnaToast"
      samples={{
        'with a way on': (
          <View style={{ height: 72 }}>
            <QnaToast
              text="We Failed to send your question, please"
              clickableText="Try again"
              clickableTextAction={nothing}
              buttonIcon="close-line-vesk"
              textColor="#fff"
              backgroundColor={INDICATOR_COLOR_CURRENT}
              position={{ top: 0, left: 0, right: 0 }}
              setToastState={nothing}
            />
          </View>
        ),
      }}
    />
  </>
);
