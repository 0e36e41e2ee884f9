import { useNavigation } from '@react-navigation/native';
import { TitleRow } from '@/events/home/TitleRow';
import { tabsSelector } from '@/foundation/event/selectors';
import { TAB_TYPES } from '@/foundation/navigation/routeNames';
import type { RootNavigation } from '@/foundation/navigation/types';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { eventHome } from '@/foundation/texts';

/** The title of the upcoming sessions, with the way to the whole agenda. */
export function EventHomeTitle({ title }: { title: string }) {
  const navigation = useNavigation<RootNavigation>();
  const agendaTab = useStoreSelector(tabsSelector).find(({ type }) => type === TAB_TYPES.AGENDA);
  const open = () =>
    agendaTab && navigation.navigate(`${agendaTab.uniqueName}Tab`, { key: agendaTab.id });
  return <TitleRow title={title} action={eventHome.viewAll} onPress={open} />;
}
