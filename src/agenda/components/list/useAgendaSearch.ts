/*
 * Keeps the text of the agenda's search field and turns it into requests to the store. Each key
 * changes the text at once, but the request waits for a pause in the typing. Whichever way the
 * search closes, one effect clears the text, drops the waiting request and asks for the plain list
 * if a search had been made. Choosing a speaker closes the search and goes through the filter
 * instead.
 */
import { useEffect, useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { toggleAgendaSearch } from '@/agenda/actions';
import { getCurrentFilter } from '@/agenda/filterSelectors';
import { filterAgenda, searchAgenda } from '@/agenda/services/filter';
import type { Speaker } from '@/agenda/types';
import { networkValidator } from '@/foundation/connection/connectivity';
import { eventIdSelector } from '@/foundation/event/selectors';
import type { AsyncAction } from '@/foundation/store/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';

/** Milliseconds after the last key. */
const PAUSE = 400;

/** Lists the sessions of one more speaker. */
const filterBySpeaker =
  (speaker: Speaker): AsyncAction =>
  (dispatch, getState) => {
    const filter = getCurrentFilter(getState());
    const isChosen = filter.speakers.some(({ id }) => id === speaker.id);
    // A speaker who is in the filter already isn't added twice, though the list is asked for
    // again.
    const speakers = isChosen ? filter.speakers : [...filter.speakers, speaker];
    dispatch(filterAgenda({ eventId: eventIdSelector(getState()), ...filter, speakers }));
  };

/** The search over the agenda. What is typed fast is searched for once. */
export function useAgendaSearch() {
  const dispatch = useStoreDispatch();
  const eventId = useStoreSelector(eventIdSelector);
  const searchActive = useStoreSelector((state) => state.agendaFilter.searchAgendaActive);
  const [searchTerm, setSearchTerm] = useState('');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** What the list was searched for last. */
  const searched = useRef('');

  function search(term: string) {
    searched.current = term;
    dispatch(searchAgenda({ eventId, searchTerm: term }));
  }
  const latest = useRef(search);
  // The timer and the effect call the search through this ref, so a search that fires after
  // another render uses the event id of that render.
  latest.current = search;

  function updateSearchTerm(term: string) {
    setSearchTerm(term);
    clearTimeout(timer.current);
    // Keys at 0, 100 and 250 ms lead to one search, at 650 ms.
    timer.current = setTimeout(() => latest.current(term), PAUSE);
  }

  // The header's button closes it, too.
  useEffect(() => {
    if (searchActive) return;
    setSearchTerm('');
    // Without this, a search still waiting would narrow the list after the field has closed.
    clearTimeout(timer.current);
    if (searched.current) latest.current('');
  }, [searchActive]);
  useEffect(() => () => clearTimeout(timer.current), []);

  const toggleSearch = () => dispatch(toggleAgendaSearch());

  function listSpeaker(speaker: Speaker) {
    Keyboard.dismiss();
    searched.current = ''; // the filter asks for the list without a search
    toggleSearch();
    dispatch(filterBySpeaker(speaker));
  }
  const chooseSpeaker = (speaker: Speaker) => networkValidator(() => listSpeaker(speaker));

  return { searchTerm, searchActive, updateSearchTerm, toggleSearch, chooseSpeaker };
}
