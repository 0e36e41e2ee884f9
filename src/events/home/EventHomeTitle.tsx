import { TitleRow } from '@/events/home/TitleRow';
import { routeOf } from '@/events/tabs/shareOut';
import { tabsSelector } from '@/foundation/event/selectors';
import { useAppNavigation } from '@/foundation/navigation/hooks';
import { TAB_TYPES } from '@/foundation/navigation/routeNames';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { eventHome } from '@/foundation/texts';

/** The title of the upcoming sessions, with the way to the whole agenda. */
export function EventHomeTitle({ title }: { title: string }) {
  const navigation = useAppNavigation();
  const agendaTab = useStoreSelector(tabsSelector).find(({ type }) => type === TAB_TYPES.AGENDA);
  const open = () => agendaTab && navigation.navigate(routeOf(agendaTab));
  return <TitleRow title={title} action={eventHome.viewAll} onPress={open} />;
}
