import {
  matchmakingAttributesSelector,
  matchmakingFilledAttributeSelector,
} from '@/community/matchmakingSelectors';
import { useGetAttributesQuery } from '@/community/services/profileService';
import { eventIdSelector } from '@/foundation/event/selectors';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';

const INTERESTS = { key: 'interests' };
const NONE: string[] = [];

/** The interests that the open event knows, as tags, and those that the person has. */
export function useInterests() {
  const eventId = useStoreSelector(eventIdSelector);
  const isLoading = !useStoreSelector(matchmakingAttributesSelector);
  const filled = useStoreSelector((state) => matchmakingFilledAttributeSelector(state, INTERESTS));
  useGetAttributesQuery({ eventId }, { skip: !eventId });
  const tags = filled?.values.map(({ value }) => ({ id: value, name: value })) ?? [];
  const own = Array.isArray(filled?.value) ? filled.value : NONE;
  return { tags, own, isLoading };
}
