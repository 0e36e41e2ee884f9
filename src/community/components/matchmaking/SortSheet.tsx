import { setQueryArgs } from '@/community/actions';
import { queryArgsSelector } from '@/community/matchmakingSelectors';
import type { QueryArgs } from '@/community/types';
import { SortingOptions } from '@/components/filters/SortingOptions';
import { BottomActionMenu } from '@/components/overlays/BottomActionMenu';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { matchmakingCommunity } from '@/foundation/texts';
import snowplowTracking, { events } from '@/foundation/tracking/collector';
import { safeStringify } from '@/foundation/utilities/json';

const { sortBy: title, sortByDefault, sortAlphabetically } = matchmakingCommunity;

const options: { value: QueryArgs['sortBy']; label: string }[] = [
  { value: 'COMMON_INTERESTS', label: sortByDefault },
  { value: 'ALPHABETICAL_NAME', label: sortAlphabetically },
];

type Props = { isVisible: boolean; close: () => void };

/** The orders that the matchmaking community can have. */
export function SortSheet({ isVisible, close }: Props) {
  const dispatch = useStoreDispatch();
  const { sortBy } = useStoreSelector(queryArgsSelector);

  function choose(chosen: QueryArgs['sortBy']) {
    const sortOrder = chosen === 'COMMON_INTERESTS' ? 'DESC' : 'ASC';
    dispatch(setQueryArgs({ sortBy: chosen, sortOrder }));
    const { COMMUNITY_MEMBERS_SORTED, EVENT_COMMUNITY_VIEW } = events.EVENT_AREA;
    snowplowTracking.trackButtonClick({
      button_type: COMMUNITY_MEMBERS_SORTED,
      description: safeStringify({ sorted_by: chosen }),
      action: COMMUNITY_MEMBERS_SORTED,
      sub_category: EVENT_COMMUNITY_VIEW,
    });
  }

  return (
    <BottomActionMenu
      hasPan
      title={title}
      height={210}
      visible={isVisible}
      onDecline={close}
      component={
        <SortingOptions
          title={title}
          options={options}
          selectedValue={sortBy}
          onValueChange={choose}
          onSelect={close}
        />
      }
    />
  );
}
