import type { TextStyle } from 'react-native';
import { noFocusFrame } from '@/foundation/theme/noFocusFrame';

/** A text input that fills its frame. The frame shows the focus in place of the browser's ring. */
export const bareInput: TextStyle = {
  flex: 1,
  minWidth: 0, // browsers have one of their own
  alignSelf: 'stretch',
  padding: 0,
  backgroundColor: 'transparent',
  ...noFocusFrame,
};
