/*
 * Lists the person's conversations under a search field. The chats come from the store already
 * narrowed by the search term; typing, toggling the search, refreshing and retrying dispatch
 * actions, and their effect comes back through the store. On iOS a poller around the list also
 * keeps loading the chats, while elsewhere the list is rendered without one.
 */
import { HeaderHeightContext } from '@react-navigation/elements';
import { type ReactNode, useCallback, useContext } from 'react';
import { KeyboardAvoidingView, StyleSheet } from 'react-native';
import type { ChatMessage } from '@/api/records/messages';
import { CHAT_ITEM_HEIGHT, ChatListItem } from '@/components/conversation/ChatListItem';
import { PullToRefresh } from '@/components/lists/PullToRefresh';
import { ErrorBoundaryWithNavigation } from '@/components/screen/ErrorBoundaryWithNavigation';
import { WithPoller } from '@/components/screen/WithPoller';
import { SearchHeader } from '@/components/search/SearchHeader';
import { IS_IOS } from '@/foundation/constants';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { errors } from '@/foundation/texts';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';
import { getChats, toggleChatsSearch, updateSearchTerm } from '@/messaging/actions';
import { EmptyMessageList } from '@/messaging/components/inbox/EmptyMessageList';
import { useInbox, useOpenConversation } from '@/messaging/components/inbox/useInbox';
import { filterChatsBySearchTerm, isUnread } from '@/messaging/selectors';
import { RecyclingList } from '@/platform/recyclingList';

/** Milliseconds from the end of a load to the next. */
const POLL = 15_000;

const keyOf = ({ id }: ChatMessage) => String(id);

/** Elsewhere, pushes tell of new messages. */
function WithInboxMessagesPoller({ children }: { children: ReactNode }) {
  const dispatch = useStoreDispatch();
  // The platform can't change while the app runs, so this branch never switches and the inbox
  // isn't remounted by it.
  if (!IS_IOS) return children;
  return (
    <WithPoller delay={POLL} apiCall={() => dispatch(getChats())}>
      {children}
    </WithPoller>
  );
}

function Inbox() {
  const dispatch = useStoreDispatch();
  const { backgroundSkinColor } = useTheme().colors;
  // Read from the context because `useHeaderHeight` throws where no header provides a height. Here
  // it is then undefined, and the keyboard offset falls back to its default of zero. With a
  // header, its height has to be counted in, or the keyboard would cover that much of the page.
  const headerHeight = useContext(HeaderHeightContext);
  const ownId = useStoreSelector((state) => state.userProfile.person.id);
  // Holds only the matches, so an empty list can mean no conversations or no match; `searchTerm`
  // tells the two apart below.
  const chats = useStoreSelector(filterChatsBySearchTerm);
  // The slice is selected whole and taken apart afterwards. A selector that built a new object of
  // these three fields would differ on each run and render the inbox on every change of the store.
  const { searchTerm, searchChatsActive, isRefreshing } = useStoreSelector((state) => state.inbox);
  const open = useOpenConversation();
  useInbox();

  // Depends on the person's id and `open` alone, so typing a search term doesn't by itself give
  // the rows a new renderer.
  const renderItem = useCallback(
    ({ item }: { item: ChatMessage }) => (
      <ChatListItem
        userProfile={item.userProfile}
        timestamp={item.created}
        message={item.text}
        showIndicator={isUnread(item, ownId)}
        onPress={() => open(item)}
      />
    ),
    [ownId, open],
  );

  // The search header stays while a term is set, even if nothing matches. With three chats and a
  // term that fits none, `chats.length` is 0 but the term isn't empty, so the field remains to be
  // cleared; with no chats and no term it goes. Taps are "handled" so that a press on a row opens
  // it while the keyboard is up, instead of only closing the keyboard.
  return (
    <KeyboardAvoidingView
      behavior="padding"
      keyboardVerticalOffset={headerHeight}
      style={[styles.page, { backgroundColor: backgroundSkinColor }]}
    >
      <SearchHeader
        searchTerm={searchTerm}
        updateSearchTerm={(term) => dispatch(updateSearchTerm(term))}
        searchActive={searchChatsActive}
        toggleSearch={() => dispatch(toggleChatsSearch())}
        isHeaderShown={chats.length > 0 || searchTerm !== ''}
        style={styles.search}
      />
      <RecyclingList
        endsPage
        followsStart
        data={chats}
        renderItem={renderItem}
        keyExtractor={keyOf}
        estimatedItemSize={CHAT_ITEM_HEIGHT}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        refreshControl={
          <PullToRefresh
            refreshing={isRefreshing}
            onRefresh={() => dispatch(getChats({ isRefreshing: true }))}
          />
        }
        ListEmptyComponent={
          <EmptyMessageList isSearch={searchTerm !== ''} onRetry={() => dispatch(getChats())} />
        }
        contentContainerStyle={styles.list}
      />
    </KeyboardAvoidingView>
  );
}

/** The person's conversations with other attendees, to search and to open. */
export const Conversations = () => (
  <ErrorBoundaryWithNavigation message={errors.generalError}>
    <WithInboxMessagesPoller>
      <Inbox />
    </WithInboxMessagesPoller>
  </ErrorBoundaryWithNavigation>
);

/**
 * `flexGrow` in `list` lets the content fill the page when rows are few or absent, which gives the
 * empty view the full height, and still lets a longer list scroll.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  search: { width: '100%', paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT },
  list: { flexGrow: 1, paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT },
});
