/*
 * Picks one of four things to show in place of speakers: no search results, a first load, a failed
 * load with a retry, or an event without speakers. The order of the checks matters, as each one
 * relies on those before it having been ruled out.
 */
import { areSpeakersKnown } from '@/agenda/speakerSelectors';
import { FirstLoad } from '@/components/lists/FirstLoad';
import { Notice } from '@/components/lists/Notice';
import { RetryNotice } from '@/components/lists/RetryNotice';
import { getAnswerState } from '@/foundation/event/answersSlice';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { speakers } from '@/foundation/texts';

type Props = { isSearch: boolean; onRetry: () => Promise<unknown> };

/** Why the grid is empty. */
export function NoSpeakersVesk({ isSearch, onRetry }: Props) {
  const isKnown = useStoreSelector(areSpeakersKnown);
  // One missing answer of the two is enough to offer the retry.
  const isMissing = useStoreSelector((state) =>
    (['speakers', 'speakersOrder'] as const).some(
      (name) => getAnswerState(state, name) === 'missing',
    ),
  );
  // Comes first: an empty search says nothing about whether the speakers have loaded.
  if (isSearch) {
    const { noSearchResultsVeskFirst, noSearchResultsVeskSecond } = speakers;
    return <Notice title={`${noSearchResultsVeskFirst}\n${noSearchResultsVeskSecond}`} />;
  }
  if (!isKnown) {
    if (!isMissing) return <FirstLoad />;
    return <RetryNotice title={speakers.cannotLoad} onRetry={onRetry} />;
  }
  const { noSpeakersVeskFirst, noSpeakersVeskSecond, noSpeakersVeskThird } = speakers;
  return (
    <Notice
      isCentred
      title={noSpeakersVeskFirst}
      text={`${noSpeakersVeskSecond}\n${noSpeakersVeskThird}`}
    />
  );
}
