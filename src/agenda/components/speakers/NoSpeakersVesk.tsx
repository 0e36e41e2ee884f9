import { areSpeakersKnown } from '@/agenda/speakerSelectors';
import { FirstLoad } from '@/components/lists/FirstLoad';
import { Notice } from '@/components/lists/Notice';
import { RetryNotice } from '@/components/lists/RetryNotice';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { speakers } from '@/foundation/texts';

type Props = { isSearch: boolean; isAsking: boolean; onRetry: () => unknown };

/** Why the grid is empty. */
export function NoSpeakersVesk({ isSearch, isAsking, onRetry }: Props) {
  const isKnown = useStoreSelector(areSpeakersKnown);
  if (isSearch) {
    const { noSearchResultsVeskFirst, noSearchResultsVeskSecond } = speakers;
    return <Notice title={`${noSearchResultsVeskFirst}\n${noSearchResultsVeskSecond}`} />;
  }
  if (!isKnown) {
    return isAsking ? <FirstLoad /> : <RetryNotice title={speakers.cannotLoad} onRetry={onRetry} />;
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
