import { type ReactNode, useRef } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { changeEventListState } from '@/events/organizer/actions';
import { Toggle } from '@/events/organizer/Toggle';
import { useOrientationChange } from '@/foundation/hooks/useOrientationChange';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { glideTo } from '@/foundation/theme/motion';

type Props = {
  hasToggle: boolean;
  isSearchShown: boolean;
  /** Stands between the toggle and the pages. */
  search: ReactNode;
  upcoming: ReactNode;
  past: ReactNode;
};

/** Two pages side by side. A swipe or the toggle leads from one to the other. */
export function EventPager({ hasToggle, isSearchShown, search, upcoming, past }: Props) {
  const dispatch = useStoreDispatch();
  const { SCREEN_WIDTH } = useOrientationChange();
  const shown = useStoreSelector((state) => state.eventsList.currentEventsDisplayed);
  const pager = useRef<ScrollView>(null);
  const place = useRef(new Animated.Value(0)).current;
  const lastPlace = useRef(0);

  const scrollTo = (list: typeof shown, animated: boolean) =>
    glideTo(pager.current, { x: list === 'past' ? SCREEN_WIDTH : 0, animated });

  /** The page that fills more of the screen counts, from the moment it does. */
  function follow(now: number) {
    place.setValue(now);
    if (now > 0.5 && lastPlace.current <= 0.5) dispatch(changeEventListState('past'));
    if (now < 0.5 && lastPlace.current >= 0.5) dispatch(changeEventListState('upcoming'));
    lastPlace.current = now;
  }

  return (
    <>
      {hasToggle ? (
        <Toggle
          currentState={shown}
          changeEventListState={(list) => {
            scrollTo(list, true);
            dispatch(changeEventListState(list));
          }}
          isSearchShown={isSearchShown}
          transitionLeftRight={place}
        />
      ) : null}
      {search}
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        onLayout={() => scrollTo(shown, false)}
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x / SCREEN_WIDTH)}
      >
        <View style={[styles.page, { width: SCREEN_WIDTH }]}>{upcoming}</View>
        <View style={[styles.page, { width: SCREEN_WIDTH }]}>{past}</View>
      </ScrollView>
    </>
  );
}

/** A browser would make the page as long as its list, which then couldn't be scrolled. */
const styles = StyleSheet.create({ page: { height: '100%' } });
