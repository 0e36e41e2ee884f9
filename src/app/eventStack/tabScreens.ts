/*
 * Maps each tab type to the component that draws it. Home and agenda are imported directly and are
 * there from the start, while the others wrap a dynamic import in lazyScreen. loadSavedTab looks a
 * screen up here by the type of the tab and calls its loadAhead if it has one, so a type without
 * an entry is simply not fetched early.
 */
import { AgendaVesk } from '@/agenda/screens/AgendaVesk';
import { lazyScreen } from '@/components/screen/lazyScreen';
import { EventHome } from '@/events/screens/EventHome';
import { TAB_TYPES } from '@/foundation/navigation/routeNames';

/**
 * The import has to stay inside the function: a static one would load the module together with
 * this map.
 */
const CustomTab = lazyScreen(
  async () => (await import('@/events/screens/EventCustomTabView')).EventCustomTabView,
);

/** What each kind of tab shows. Those that people mostly start on come with the start of the app. */
export const tabScreens = {
  [TAB_TYPES.HOME]: EventHome,
  [TAB_TYPES.AGENDA]: AgendaVesk,
  [TAB_TYPES.SPEAKERS]: lazyScreen(
    async () => (await import('@/agenda/screens/SpeakersVesk')).SpeakersVesk,
  ),
  [TAB_TYPES.COMMUNITY]: lazyScreen(
    async () => (await import('@/community/screens/CommunityScreenWrapper')).CommunityScreenWrapper,
  ),
  [TAB_TYPES.POLLS]: lazyScreen(async () => (await import('@/engagement/screens/Polls')).Polls),
  [TAB_TYPES.TWEETS]: lazyScreen(
    async () => (await import('@/engagement/screens/TweetsWidgetTab')).TweetsWidgetTab,
  ),
  [TAB_TYPES.SPONSORS]: lazyScreen(
    async () => (await import('@/partners/screens/Sponsors')).Sponsors,
  ),
  [TAB_TYPES.EXHIBITORS]: lazyScreen(
    async () => (await import('@/partners/screens/Exhibitors')).Exhibitors,
  ),
  [TAB_TYPES.ONSITE_ENGAGE]: lazyScreen(
    async () => (await import('@/events/screens/OnSiteEngageTabView')).OnSiteEngageTabView,
  ),
  [TAB_TYPES.CUSTOM]: CustomTab,
};
