import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { PullToRefresh } from '@/components/lists/PullToRefresh';
import { RetryNotice } from '@/components/lists/RetryNotice';
import { SearchHeader } from '@/components/search/SearchHeader';
import { networkValidator } from '@/foundation/connection/connectivity';
import { getEvent } from '@/foundation/event/selectors';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { partnersStrings } from '@/foundation/texts';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';
import { trackingTypes } from '@/foundation/tracking/tables';
import { trackPageView } from '@/foundation/tracking/tracking';
import { openSpecialOfferPopup } from '@/partners/actions';
import { EmptyPartnersComponent } from '@/partners/components/list/EmptyPartnersComponent';
import { ListHeader } from '@/partners/components/list/ListHeader';
import { usePartnersUpdates } from '@/partners/components/list/usePartnersUpdates';
import { PartnersListItemVesk } from '@/partners/embeds/PartnersListItemVesk';
import { partnerKinds } from '@/partners/kinds';
import { partnerSelectors } from '@/partners/selectors';
import type { MarkedPartner, Partner, PartnerType } from '@/partners/types';
import { RecyclingList } from '@/platform/recyclingList';
import type { RecyclingListHandle } from '@/platform/recyclingList/types';

const keyOf = ({ id }: Partner) => String(id);

type Props = { contentType: PartnerType; tabTitle?: string; searchActive: boolean };

/** The sponsors or the exhibitors of the open event. */
export function Partners({ contentType, tabTitle = '', searchActive }: Props) {
  const dispatch = useStoreDispatch();
  const isFocused = useIsFocused();
  const event = useStoreSelector(getEvent);
  const { getShown, getTerm, getList, getIsKnown } = partnerSelectors[contentType];
  const { listView, toggleSearch, updateSearchTerm, updateNumberOfResults } =
    partnerKinds[contentType];
  const shown = useStoreSelector(getShown);
  const isKnown = useStoreSelector(getIsKnown);
  const searchTerm = useStoreSelector(getTerm);
  const { selectedTags } = useStoreSelector(getList);
  const { isLoadingFollowOrOffer, loadingFollowOrOfferType } = useStoreSelector(
    (state) => state.partners,
  );
  const { isRefreshing, refresh } = usePartnersUpdates(contentType);

  // biome-ignore lint/correctness/useExhaustiveDependencies: one visit, whatever changes meanwhile
  useEffect(() => trackPageView(listView, trackingTypes.event, event), [listView]);
  useEffect(() => {
    dispatch(updateNumberOfResults(shown.length)); // the filter's button says it
  }, [dispatch, updateNumberOfResults, shown.length]);

  const list = useRef<RecyclingListHandle>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each choice begins at the top
  useEffect(() => list.current?.scrollToTop(), [selectedTags, searchTerm]);

  const openOffer = useCallback(
    (partner: Partner) => networkValidator(() => dispatch(openSpecialOfferPopup(partner))),
    [dispatch],
  );
  const renderItem = useCallback(
    ({ item }: { item: MarkedPartner }) => (
      <PartnersListItemVesk
        data={item}
        contentType={contentType}
        isLoadingFollowOrOffer={isLoadingFollowOrOffer === item.id && item.id}
        loadingFollowOrOfferType={loadingFollowOrOfferType}
        openSpecialOfferPopup={openOffer}
      />
    ),
    [contentType, isLoadingFollowOrOffer, loadingFollowOrOfferType, openOffer],
  );
  const header = useMemo(
    () => <ListHeader contentType={contentType} tabTitle={tabTitle} />,
    [contentType, tabTitle],
  );

  return (
    <View style={[styles.page, { backgroundColor: useTheme().colors.backgroundSkinColor }]}>
      <SearchHeader
        searchTerm={searchTerm}
        updateSearchTerm={(term) => dispatch(updateSearchTerm(term))}
        searchActive={searchActive}
        toggleSearch={() => dispatch(toggleSearch())}
        isHeaderShown={shown.length > 0 || searchTerm !== ''}
        style={styles.search}
      />
      <RecyclingList
        ref={list}
        data={shown}
        renderItem={renderItem}
        keyExtractor={keyOf}
        estimatedItemSize={240}
        keyboardShouldPersistTaps="handled"
        refreshControl={
          <PullToRefresh refreshing={isFocused && isKnown && isRefreshing} onRefresh={refresh} />
        }
        ListHeaderComponent={header}
        ListEmptyComponent={
          isKnown || isRefreshing ? (
            <EmptyPartnersComponent contentType={contentType} isLoading={!isKnown} />
          ) : (
            <RetryNotice title={partnersStrings.cannotLoad} onRetry={refresh} />
          )
        }
        contentContainerStyle={styles.list}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  search: { width: '100%', paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT },
  list: { flexGrow: 1, paddingBottom: 72 },
});
