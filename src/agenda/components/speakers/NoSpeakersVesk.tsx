import { areSpeakersKnown } from '@/agenda/speakerSelectors';
import { EmptyList } from '@/components/lists/EmptyList';
import { Notice } from '@/components/lists/Notice';
import { useIsConnected } from '@/foundation/hooks/useIsConnected';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { errors, speakers } from '@/foundation/texts';

type Props = { isSearch: boolean; isAsking: boolean };

/** Why the grid is empty. */
export function NoSpeakersVesk({ isSearch, isAsking }: Props) {
  const isKnown = useStoreSelector(areSpeakersKnown);
  const { isConnected } = useIsConnected();
  if (isSearch) {
    const { noSearchResultsVeskFirst, noSearchResultsVeskSecond } = speakers;
    return <Notice title={`${noSearchResultsVeskFirst}\n${noSearchResultsVeskSecond}`} />;
  }
  if (!isKnown) {
    const title = isConnected ? errors.generalError : errors.noConnection;
    return <EmptyList isLoading={isAsking} title={title} />;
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
