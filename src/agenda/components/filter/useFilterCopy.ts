/*
 * Keeps an editable copy of the store's filter in local state; edits stay here and are not
 * dispatched.
 */
import { useCallback, useEffect, useState } from 'react';
import { getCurrentFilter } from '@/agenda/filterSelectors';
import type { AgendaFilter, FilterChange } from '@/agenda/types';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';

export function changeFilter(filter: AgendaFilter, change: FilterChange): AgendaFilter {
  if (change.type === 'time') return { ...filter, time: change.value };
  const { type, value, isAdd } = change;
  // Taking the value out first, by id, serves both cases: removing is then done, and adding can't
  // make a duplicate. Adding 2 to [2, 3] gives [3, 2].
  const others = (filter[type] as { id: number }[]).filter(({ id }) => id !== value.id);
  return { ...filter, [type]: isAdd ? [...others, value] : others };
}

/** The filter as it is being edited. When the agenda's own is replaced, it begins anew from that. */
export function useFilterCopy() {
  const current = useStoreSelector(getCurrentFilter);
  const [filter, setFilter] = useState(current);
  useEffect(() => setFilter(current), [current]);
  const updateAgendaFilterState = useCallback(
    (change: FilterChange) => setFilter((last) => changeFilter(last, change)),
    [],
  );
  return { filter, updateAgendaFilterState };
}
