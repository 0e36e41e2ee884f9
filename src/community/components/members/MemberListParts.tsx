import { type ComponentProps, memo } from 'react';
import { StyleSheet } from 'react-native';
import { memberListSelector } from '@/community/memberSelectors';
import { refreshMembers, searchMembers } from '@/community/services/members';
import { PullToRefresh } from '@/components/lists/PullToRefresh';
import { Spinner } from '@/components/loaders/Spinner';
import { SearchHeader } from '@/components/search/SearchHeader';
import { useOrientationChange } from '@/foundation/hooks/useOrientationChange';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT } from '@/foundation/theme/sizes';

/** Stays as it is while the members come. */
export const MemberSearch = memo(function MemberSearch() {
  const dispatch = useStoreDispatch();
  const { SCREEN_WIDTH } = useOrientationChange();
  return (
    <SearchHeader
      oneliner
      isHeaderShown
      searchTerm={useStoreSelector((state) => memberListSelector(state).query)}
      updateSearchTerm={(text) => dispatch(searchMembers(text))}
      style={{ width: SCREEN_WIDTH - 2 * HORIZONTAL_SCREEN_MARGIN_CURRENT }}
    />
  );
});

export function RefreshMembers(fromList: Partial<ComponentProps<typeof PullToRefresh>>) {
  const dispatch = useStoreDispatch();
  return (
    <PullToRefresh
      {...fromList}
      refreshing={useStoreSelector((state) => memberListSelector(state).isRefreshing)}
      onRefresh={() => dispatch(refreshMembers())}
    />
  );
}

export function MoreToCome() {
  const isComing = useStoreSelector((state) => memberListSelector(state).isInfinite);
  return isComing ? <Spinner containerStyle={styles.more} /> : null;
}

const styles = StyleSheet.create({ more: { height: 50 } });
