import { StyleSheet, View } from 'react-native';
import { toggleAgendaSearch, toggleSpeakersSearch } from '@/agenda/actions';
import { AgendaButtons } from '@/agenda/embeds/AgendaButtons';
import { LeaveCommunityButton } from '@/community/embeds/LeaveCommunityButton';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import type { OfTab } from '@/events/types';
import { useHasOldCommunity, useIsVenueCommunityEnabled } from '@/foundation/event/selectors';
import { TAB_TYPES } from '@/foundation/navigation/routeNames';
import type { RootState, StoreAction } from '@/foundation/store/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { ICON_HORIZONTAL_MARGIN } from '@/foundation/theme/sizes';
import { ConversationsIcon } from '@/messaging/embeds/ConversationsIcon';
import { EventUpdatesIcon } from '@/messaging/embeds/EventUpdatesIcon';
import { toggleExhibitorsSearch, toggleSponsorsSearch } from '@/partners/actions';
import { partnerSelectors } from '@/partners/selectors';

type Search = {
  isOpen: (state: RootState) => boolean;
  /** There is something to search, or it isn't known yet. */
  isOffered?: (state: RootState) => boolean;
  toggle: () => StoreAction;
};

const searches: Record<string, Search | undefined> = {
  [TAB_TYPES.AGENDA]: {
    isOpen: (state) => state.agendaFilter.searchAgendaActive,
    isOffered: (state) => state.agenda.agendaSessions.sessions?.length !== 0,
    toggle: toggleAgendaSearch,
  },
  [TAB_TYPES.SPEAKERS]: {
    isOpen: (state) => state.speaker.searchSpeakersActive,
    isOffered: (state) => state.speaker.speakers.length > 0,
    toggle: toggleSpeakersSearch,
  },
  [TAB_TYPES.SPONSORS]: {
    isOpen: (state) => state.partners.searchSponsorsActive,
    isOffered: (state) => !partnerSelectors.sponsors.isEmpty(state),
    toggle: toggleSponsorsSearch,
  },
  [TAB_TYPES.EXHIBITORS]: {
    isOpen: (state) => state.partners.searchExhibitorsActive,
    isOffered: (state) => !partnerSelectors.exhibitors.isEmpty(state),
    toggle: toggleExhibitorsSearch,
  },
};

function SearchToggle({ isOpen, isOffered = () => true, toggle }: Search) {
  const dispatch = useStoreDispatch();
  const isActive = useStoreSelector(isOpen);
  if (!useStoreSelector(isOffered)) return null;
  return (
    <TertiaryButtonVesk
      name="search-line-vesk"
      active={isActive}
      onPress={() => dispatch(toggle())}
    />
  );
}

/** What can be done in a tab, and the way to messages. */
export function TabHeaderRight({ tab: { type } }: OfTab) {
  const hasHostedChat = useIsVenueCommunityEnabled();
  const hasConversations = useHasOldCommunity() || hasHostedChat;
  const search = searches[type];
  return (
    <View style={styles.row}>
      {search ? <SearchToggle {...search} /> : null}
      {type === TAB_TYPES.COMMUNITY ? <LeaveCommunityButton /> : null}
      {type === TAB_TYPES.AGENDA ? <AgendaButtons /> : <EventUpdatesIcon />}
      {hasConversations ? <ConversationsIcon /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginRight: -ICON_HORIZONTAL_MARGIN },
});
