/*
 * Lists the people of the event under a search box and opens a conversation with the one who is
 * pressed. The search text lives in the inner component and goes into useAttendees, whose people
 * become rows and whose state decides what stands in place of an empty list. A press first puts
 * the person among the chat's conversations and then navigates with their id alone, so the next
 * screen finds the name and photo there.
 */
import { useCallback, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { VenuePerson } from '@/api/records/community';
import { useAttendees } from '@/chatModule/components/useAttendees';
import { useHeader } from '@/chatModule/components/useHeader';
import { WithChat } from '@/chatModule/components/WithChat';
import type { EventChat } from '@/chatModule/services/eventChat';
import { PersonListItemVesk } from '@/components/avatars/PersonListItemVesk';
import { Notice } from '@/components/lists/Notice';
import { RetryNotice } from '@/components/lists/RetryNotice';
import { Spinner } from '@/components/loaders/Spinner';
import { SearchBox } from '@/components/search/SearchBox';
import type { OfRoute } from '@/foundation/navigation/types';
import { community, chat as texts } from '@/foundation/texts';
import { deriveInputBgColor } from '@/foundation/theme/colorTools';
import { ATTENDEE_ITEM_HEIGHT, HORIZONTAL_SCREEN_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';
import { concatFirstAndLastNames } from '@/foundation/utilities/names';
import { RecyclingList } from '@/platform/recyclingList';

type Props = OfRoute<'ChatAttendees'>;

/**
 * The id becomes a string here, as the chat compares ids with ===: person 42 is '42' in the row,
 * in the conversation and in the route.
 */
const toRow = (person: VenuePerson) => ({
  id: String(person.userProfileId),
  firstname: person.firstName,
  lastname: person.lastName,
  title: person.title,
  company: person.company,
  thumbnailUrl: person.photoUrl,
});
type Row = ReturnType<typeof toRow>;

/**
 * Stands outside the component, so the list gets the same function at every render.
 */
const idOf = ({ id }: Row) => id;

/**
 * A component of its own, since its hooks could not stand in the function that WithChat is given.
 */
function People({ chat, navigation, route }: Props & { chat: EventChat }) {
  const { meetingsEnabled } = route.params;
  const { colors, colorMode } = useTheme();
  const [query, setQuery] = useState('');
  const { people, state, fetchMore, retry } = useAttendees(query);
  // Typing draws the screen anew; while people is the same array, the rows stay the same objects.
  const rows = useMemo(() => people.map(toRow), [people]);

  // Takes the row as its argument, so one function serves all rows.
  const open = useCallback(
    ({ id, firstname, lastname, title, company, thumbnailUrl }: Row) => {
      const name = concatFirstAndLastNames(firstname, lastname);
      const photoUrl = thumbnailUrl;
      // Comes before the navigation: the conversation screen looks for this id among the
      // conversations and need not ask for somebody it finds. Pressing the same person twice adds
      // nothing, as meet passes over an id that is held.
      chat.conversations.meet({ id, name, photoUrl, title, company, isHost: false });
      navigation.navigate('Conversation', { personId: id, meetingsEnabled });
    },
    [chat, navigation, meetingsEnabled],
  );
  const renderItem = useCallback(
    ({ item }: { item: Row }) => (
      <PersonListItemVesk person={item} onPress={open} lineColor={colors.backgroundCardsColor} />
    ),
    [open, colors.backgroundCardsColor],
  );
  // Used as the list's empty component, so a state of 'failed' does not take away rows that are
  // already there. 'ready' without rows is an answer with nobody in it.
  const inPlaceOfRows = {
    loading: <Spinner containerStyle={{ flex: 1 }} />,
    ready: <Notice isCentred icon="search-line-vesk" title={community.notFound} />,
    failed: <RetryNotice title={texts.notLoaded} onRetry={retry} />,
  };

  return (
    <View style={styles.page}>
      <View style={styles.search}>
        <SearchBox
          searchTerm={query}
          updateSearchTerm={setQuery}
          waitsForPress
          hasGlyph
          mainColor={colors.mainColor}
          textColor={colors.mainTextColor}
          titleColor={colors.mainTitleColor}
          backgroundColor={deriveInputBgColor({
            colorMode,
            backgroundColor: colors.backgroundSkinColor,
          })}
          borderColor={colors.backgroundCardsColor}
        />
      </View>
      <RecyclingList
        endsPage
        data={rows}
        renderItem={renderItem}
        keyExtractor={idOf}
        estimatedItemSize={ATTENDEE_ITEM_HEIGHT}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        onEndReached={fetchMore}
        ListEmptyComponent={inPlaceOfRows[state]}
        contentContainerStyle={styles.list}
      />
    </View>
  );
}

/** Everybody at the event, to begin a conversation with. */
export function ChatAttendees(props: Props) {
  // Called outside WithChat, so the title does not wait for a chat.
  useHeader(props.navigation, texts.newChat);
  return <WithChat>{(chat) => <People chat={chat} {...props} />}</WithChat>;
}

/**
 * flexGrow lets the content fill the height when there are no rows; without it the spinner's flex:
 * 1 would have no room to take.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  search: { flexDirection: 'row', paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT },
  list: { flexGrow: 1, paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT },
});
