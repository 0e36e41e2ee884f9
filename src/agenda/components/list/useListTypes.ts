import { useState } from 'react';
import { type ListType, listTypes } from '@/agenda/daySelectors';
import { getRegistrationsStatus } from '@/agenda/ownPart';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { agenda } from '@/foundation/texts';

const always = [
  { type: listTypes.all, name: agenda.allSessions },
  { type: listTypes.favourites, name: agenda.myInterests },
];
const withSeats = [...always, { type: listTypes.registered, name: agenda.registered }];

/**
 * The lists that there are, and the chosen one. Only an event with seats has one of them: when that
 * changes, all sessions show.
 */
export function useListTypes() {
  const hasSeats = useStoreSelector(getRegistrationsStatus);
  const [chosen, chooseList] = useState<ListType>(listTypes.all);
  const [hadSeats, setHadSeats] = useState(hasSeats);
  if (hadSeats !== hasSeats) {
    setHadSeats(hasSeats);
    chooseList(listTypes.all);
  }
  return { tabs: hasSeats ? withSeats : always, listType: chosen, chooseList };
}
