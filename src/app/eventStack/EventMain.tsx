import { BottomTabStack } from '@/app/eventStack/BottomTabStack';
import { EventMainWithBottomTabs } from '@/events/screens/EventMainWithBottomTabs';
import { NotificationHandler } from '@/messaging/components/NotificationHandler';

/** The open event, with the pages of all features. */
export const EventMain = () => (
  <>
    <EventMainWithBottomTabs>{(tabs) => <BottomTabStack tabs={tabs} />}</EventMainWithBottomTabs>
    <NotificationHandler />
  </>
);
