/*
 * Chooses what the author row of a question reveals: a pizza and a general name for an anonymous
 * one, or else name, work and photo.
 */
import { AuthorRow } from '@/components/avatars/AuthorRow';
import { blobSize, ImageBlob } from '@/components/avatars/ImageBlob';
import { qna } from '@/foundation/texts';
import { BACKGROUND_COLOR_THUMB } from '@/foundation/theme/colors';
import { concatFirstAndLastNames } from '@/foundation/utilities/names';
import type { QnaQuestionRecord } from '@/qnaModule/types';

/**
 * Depends on no props, so one element serves every anonymous question.
 */
const pizza = (
  <ImageBlob size={blobSize.TINY} emoji="pizza" backgroundColor={BACKGROUND_COLOR_THUMB} />
);

/** Who asks, where they want that to be known. */
export function QuestionAuthor({ question }: { question: QnaQuestionRecord }) {
  const { anonymous, firstName, lastName, title, company, photoURL } = question;
  // Returns before name, work and photo are handed on, even if the record has them.
  if (anonymous) return <AuthorRow name={qna.anonymousQuestion} blob={pizza} />;
  return (
    <AuthorRow
      name={concatFirstAndLastNames(firstName, lastName)}
      work={concatFirstAndLastNames(title, company, '@')}
      photoUrl={photoURL}
    />
  );
}
