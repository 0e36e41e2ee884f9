import { useRef } from 'react';
import type {
  LayoutChangeEvent,
  NativeScrollEvent,
  NativeSyntheticEvent,
  ScrollView,
  View,
} from 'react-native';
import { glideTo } from '@/foundation/theme/motion';

/** Points between the field and the edge. */
const MARGIN = 16;

/** Scrolls a long form to what matters: a field that is wrong, or that the keyboard would cover. */
export function useFieldInView() {
  const scrollView = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const fields = useRef<Record<string, View | null>>({});
  const focused = useRef('');
  const window = useRef({ top: 0, height: 0 });

  function reveal(name: string) {
    const field = fields.current[name];
    if (!field || !content.current) return;
    field.measureLayout(content.current, (_x, y, _width, height) => {
      const { top, height: room } = window.current;
      if (y >= top && y + height <= top + room) return;
      glideTo(scrollView.current, { y: Math.max(0, y - MARGIN) });
    });
  }

  const hold = (name: string, view: View | null) => {
    fields.current[name] = view;
  };
  const focusOn = (name = '') => {
    focused.current = name;
  };

  const ofScrollView = {
    ref: scrollView,
    scrollEventThrottle: 100,
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      window.current.top = nativeEvent.contentOffset.y;
    },
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      window.current.height = nativeEvent.layout.height;
      reveal(focused.current); // the keyboard has come or gone
    },
  };
  return { ofScrollView, content, hold, focusOn, reveal };
}
