import {
  matchmakingAttributesSelector,
  matchmakingFilledAttributeSelector,
} from '@/community/matchmakingSelectors';
import { useGetAttributesQuery } from '@/community/services/profileService';
import { eventIdSelector } from '@/foundation/event/selectors';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';

const INTERESTS = { key: 'interests' };
const NONE: string[] = [];

/** Milliseconds after which those that could not be read are asked for again. */
const PAUSE = 3000;

/** The interests that the open event knows, as tags, and those that the person has. */
export function useInterests() {
  const eventId = useStoreSelector(eventIdSelector);
  const isLoading = !useStoreSelector(matchmakingAttributesSelector);
  const filled = useStoreSelector((state) => matchmakingFilledAttributeSelector(state, INTERESTS));
  useGetAttributesQuery(
    { eventId },
    {
      skip: !eventId,
      refetchOnReconnect: true,
      pollingInterval: isLoading ? PAUSE : 0,
      skipPollingIfUnfocused: true,
    },
  );
  const tags = filled?.values.map(({ value }) => ({ id: value, name: value })) ?? [];
  const own = Array.isArray(filled?.value) ? filled.value : NONE;
  return { tags, own, isLoading };
}
