/*
 * Shows the main card over the event's cover picture and below it the cards in the order held in
 * the store, all in one scroll view. Pulling it down runs the refresh from `useHomeData`. One ref
 * to the scroll view serves both the jump to the top and the cards.
 */
import { useFocusEffect } from '@react-navigation/native';
import { type RefObject, useCallback, useRef } from 'react';
import type { ScrollView } from 'react-native';
import { EventHomeScrollView } from '@/events/home/EventHomeScrollView';
import { HomeCards } from '@/events/home/HomeCards';
import { MainCardBackground } from '@/events/home/MainCardBackground';
import { MainCardVesk } from '@/events/home/MainCardVesk';
import { useHomeData } from '@/events/home/useHomeData';
import { getEvent } from '@/foundation/event/selectors';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';

/** Firefox would begin where it hid the last event's home, as it takes the two for one. */
function useStartAtTop(scrollView: RefObject<ScrollView | null>) {
  // True from mounting to the first focus. Only that one scrolls, so whoever comes back from
  // another tab finds the page where they left it.
  const isNew = useRef(true);
  useFocusEffect(
    useCallback(() => {
      if (isNew.current) scrollView.current?.scrollTo({ y: 0, animated: false });
      isNew.current = false;
    }, [scrollView]),
  );
}

/** The first tab of an event. */
export function EventHome() {
  const scrollView = useRef<ScrollView>(null);
  useStartAtTop(scrollView);
  const refresh = useHomeData();
  const event = useStoreSelector(getEvent);
  // While this is empty, the main card's background keeps its own bottom margin, as the style
  // below is then just `false`.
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
