/*
 * Draws the two header buttons of the agenda, each of which opens a screen by its route name. Both
 * depend on the store: the filter button is told whether filters are active, and the ticket button
 * appears only where there is a choice.
 */
import { getHasActiveFilters } from '@/agenda/filterSelectors';
import { getTicketsSelector } from '@/agenda/ticketSelectors';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { useAppNavigation } from '@/foundation/navigation/hooks';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';

/** For the agenda tab's header: the choice of tickets, and the filters. */
export function AgendaButtons() {
  const navigation = useAppNavigation();
  const hasFilters = useStoreSelector(getHasActiveFilters);
  // With one ticket there is nothing to choose, so the button needs at least two.
  const hasTickets = useStoreSelector((state) => getTicketsSelector(state).length > 1);
  return (
    <>
      {hasTickets ? (
        <TertiaryButtonVesk
          name="coupon-2-line-vesk"
          onPress={() => navigation.navigate('SelectAgendaTickets')}
        />
      ) : null}
      <TertiaryButtonVesk
        name="filter-3-line-vesk"
        hasFilters={hasFilters}
        onPress={() => navigation.navigate('FilterAgenda')}
      />
    </>
  );
}
