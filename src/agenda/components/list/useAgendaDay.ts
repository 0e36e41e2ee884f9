import { useLayoutEffect, useState } from 'react';
import { updateAgendaDayIndex } from '@/agenda/actions';
import { getFilteredAgendaDaysSelector, getIndexOfToday } from '@/agenda/daySelectors';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';

/** The days menu and the chosen day, which is today when the agenda opens. */
export function useAgendaDay() {
  const dispatch = useStoreDispatch();
  const days = useStoreSelector(getFilteredAgendaDaysSelector);
  const todayIndex = useStoreSelector(getIndexOfToday);
  // By its stamp: other sessions can bring other days before it.
  const [chosen, setChosen] = useState<number>();
  const index =
    chosen === undefined
      ? todayIndex
      : days.findIndex(({ dateTimeStamp }) => dateTimeStamp === chosen);
  const selectedIndex = Math.max(0, index);

  useLayoutEffect(() => {
    dispatch(updateAgendaDayIndex(selectedIndex));
  }, [dispatch, selectedIndex]);

  return {
    days,
    selectedIndex,
    todayIndex,
    chooseDay: (newIndex: number) => setChosen(days[newIndex]?.dateTimeStamp),
    chooseToday: () => setChosen(undefined),
  };
}
