/*
 * Two tabs stand side by side with a thin line under the chosen one, and a search button takes the
 * far end when it is asked for. The choice comes in as `currentState` and goes out through
 * `changeEventListState`, so nothing here remembers it; the search button, by contrast, dispatches
 * to the store itself. What is kept here are the measured widths of the tabs. From them and
 * `transitionLeftRight` the line gets its length and place.
 */
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/PressArea';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { Text } from '@/components/text/Text';
import { toggleEventsSearch } from '@/events/organizer/actions';
import type { EventsListState } from '@/events/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { organizerEventsPage } from '@/foundation/texts';
import { withOpacity } from '@/foundation/theme/colorTools';
import {
  BUTTON_TOUCH_AREA_CURRENT,
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { T61 } from '@/foundation/theme/textStyles';
import { useMainColorOn } from '@/foundation/theme/useMainColorOn';
import { useTheme } from '@/foundation/theme/useTheme';

export const TOGGLE_HEIGHT = 60;
/**
 * Serves both as the space between the tabs and in the sum for the line's left edge, so the two
 * stay in step.
 */
const GAP = 24;

type List = EventsListState['currentEventsDisplayed'];

type Props = {
  currentState: List;
  changeEventListState: (list: List) => void;
  isSearchShown: boolean;
  /** 0 while the upcoming events fill the screen, 1 while those that are over do. */
  transitionLeftRight: Animated.Value;
};

/**
 * The order here is the order on the screen. The line counts on it: `upcoming` begins at 0 and
 * `past` comes after it.
 */
const lists: { list: List; text: string }[] = [
  { list: 'upcoming', text: organizerEventsPage.upcomingEvents },
  { list: 'past', text: organizerEventsPage.pastEvents },
];

/** Chooses between the organiser's two lists. Its line follows the finger from one to the other. */
export function Toggle(props: Props) {
  const { currentState, changeEventListState, isSearchShown, transitionLeftRight } = props;
  const dispatch = useStoreDispatch();
  const { colors } = useTheme();
  // Both are 0 until the first layout, so the line has no length before that. Each tab reports
  // only its own width, and the updater form keeps the other's when both report before the next
  // drawing.
  const [widths, setWidths] = useState({ upcoming: 0, past: 0 });
  const main = useMainColorOn('backgroundSkinColor');
  // Maps 0 to the first number and 1 to the second. With widths of 80 and 50 the line goes from 80
  // wide at 0 to 50 wide at 104, which is 80 + 24. Halfway it is 65 wide at 52.
  const between = (outputRange: number[]) =>
    transitionLeftRight.interpolate({ inputRange: [0, 1], outputRange });

  return (
    <View style={styles.row}>
      <View role="tablist" style={styles.lists}>
        {lists.map(({ list, text }) => (
          <PressArea
            key={list}
            role="tab"
            aria-selected={list === currentState}
            hitSlop={BUTTON_TOUCH_AREA_CURRENT}
            onPress={() => changeEventListState(list)}
            onLayout={({ nativeEvent }) =>
              setWidths((known) => ({ ...known, [list]: nativeEvent.layout.width }))
            }
          >
            <Text
              numberOfLines={1}
              style={[
                T61,
                { color: list === currentState ? main : withOpacity(colors.mainTextColor, 0.7) },
              ]}
            >
              {text}
            </Text>
          </PressArea>
        ))}
        <Animated.View
          style={[
            styles.line,
            {
              backgroundColor: main,
              width: between([widths.upcoming, widths.past]),
              left: between([0, widths.upcoming + GAP]),
            },
          ]}
        />
      </View>
      {isSearchShown ? (
        <TertiaryButtonVesk
          name="search-line-vesk"
          marginLeft={0}
          marginRight={0}
          onPress={() => dispatch(toggleEventsSearch())}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: TOGGLE_HEIGHT,
    paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT,
  },
  lists: { flexDirection: 'row', flexShrink: 1, gap: GAP },
  line: { position: 'absolute', bottom: -4, height: 1 },
});
