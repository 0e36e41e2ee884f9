/*
 * Lays out the agenda's main screen: search on top, then the collapsing header with days and list
 * tabs, then the sessions and a button that leads back to now. Nearly all data comes from
 * useShownSessions, whose single result feeds the header, the list and the button, so they agree
 * on the day and the kind of list. The list reports back in two ways: scrolling moves the header,
 * and the visibility of the current session decides about the button.
 */
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSessionActions } from '@/agenda/components/card/useSessionActions';
import { AgendaDaysMenuVesk } from '@/agenda/components/list/AgendaDaysMenuVesk';
import { CollapsingHeader } from '@/agenda/components/list/CollapsingHeader';
import { HappeningNowButton } from '@/agenda/components/list/HappeningNowButton';
import { ListHeader } from '@/agenda/components/list/ListHeader';
import { NoSessions } from '@/agenda/components/list/NoSessions';
import { SessionList } from '@/agenda/components/list/SessionList';
import { useAgendaSearch } from '@/agenda/components/list/useAgendaSearch';
import { useAgendaUpdates } from '@/agenda/components/list/useAgendaUpdates';
import { useHeaderOnScroll } from '@/agenda/components/list/useHeaderOnScroll';
import { useShownSessions } from '@/agenda/components/list/useShownSessions';
import { TabSelectorVesk } from '@/components/lists/TabSelectorVesk';
import { Spinner } from '@/components/loaders/Spinner';
import { SearchHeader } from '@/components/search/SearchHeader';
import { useTheme } from '@/foundation/theme/useTheme';

/** The event's sessions, opened on what is happening now. */
export function AgendaVesk() {
  const { colors } = useTheme();
  const shown = useShownSessions();
  const { days, selectedIndex, listType, goToNow } = shown;
  const actions = useSessionActions({ isFromAgenda: true });
  const search = useAgendaSearch();
  // The same hook result supplies isShown to the header and onScrollBy to the list, which closes
  // the loop between them.
  const header = useHeaderOnScroll(shown.opening);
  // The initialiser runs once, so the animated values survive each render; values made anew would
  // lose how far the chips and speakers are folded. They live in the screen and are lent to the
  // list's header.
  const [folds] = useState(() => ({
    chips: new Animated.Value(0),
    speakers: new Animated.Value(0),
  }));
  // Starts as false, so the button is rendered until the list reports that the current session is
  // in view.
  const [isCurrentVisible, setIsCurrentVisible] = useState(false);

  useAgendaUpdates(shown.comeBack);

  // An empty list can't be scrolled to bring the header back, so emptiness keeps the header shown.
  // It also holds back the spinner above the list and leaves that place to NoSessions.
  const isEmpty = shown.sessions.length === 0;
  return (
    <View style={[styles.screen, { backgroundColor: colors.backgroundSkinColor }]}>
      <SearchHeader
        searchTerm={search.searchTerm}
        updateSearchTerm={search.updateSearchTerm}
        searchActive={search.searchActive}
        toggleSearch={search.toggleSearch}
        isHeaderShown
        style={styles.search}
      />
      <CollapsingHeader isShown={header.isShown || isEmpty} hasDays={days.length > 1}>
        <AgendaDaysMenuVesk
          key={days.map(({ dateTimeStamp }) => dateTimeStamp).join()} // other days: it opens anew
          agendaDaysList={days}
          selectedIndex={selectedIndex}
          updateIndex={shown.chooseDay}
        />
        <TabSelectorVesk
          tabs={shown.tabs}
          selectedType={listType}
          onTabPressed={shown.chooseList}
        />
      </CollapsingHeader>
      {shown.isComing && !isEmpty ? <Spinner containerStyle={styles.busy} /> : null}
      <SessionList
        shown={shown}
        actions={actions}
        onScrollBy={header.onScrollBy}
        onCurrentVisible={setIsCurrentVisible}
        header={<ListHeader folds={folds} onPressSpeaker={search.chooseSpeaker} />}
        empty={<NoSessions listType={listType} day={days[selectedIndex]} />}
      />
      {isCurrentVisible ? null : <HappeningNowButton listType={listType} onPress={goToNow} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  busy: { height: 50 },
  search: { width: '100%', paddingHorizontal: 16 },
});
