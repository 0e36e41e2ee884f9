import { useRef } from 'react';
import type { ScrollView } from 'react-native';
import { EventHomeScrollView } from '@/events/home/EventHomeScrollView';
import { HomeCards } from '@/events/home/HomeCards';
import { MainCardBackground } from '@/events/home/MainCardBackground';
import { MainCardVesk } from '@/events/home/MainCardVesk';
import { useHomeData } from '@/events/home/useHomeData';
import { getEvent } from '@/foundation/event/selectors';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';

/** The first tab of an event. */
export function EventHome() {
  const scrollView = useRef<ScrollView>(null);
  const refresh = useHomeData();
  const event = useStoreSelector(getEvent);
  const order = useStoreSelector((state) => state.cardsOrder.cardsOrder);

  return (
    <EventHomeScrollView ref={scrollView} onHomeRefresh={refresh}>
      <MainCardBackground
        coverPhotoUrl={event.coverPhotoUrl}
        style={order.length > 0 && { marginBottom: 0 }}
      >
        <MainCardVesk event={event} />
      </MainCardBackground>
      <HomeCards order={order} event={event} parentRef={scrollView} />
    </EventHomeScrollView>
  );
}
