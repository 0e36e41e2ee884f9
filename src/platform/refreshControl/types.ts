import type { ReactElement, ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** For the `refreshControl` of a scroll view or list, which hands over `style` and `children`. */
export type RefreshControlProps = {
  refreshing: boolean;
  onRefresh: () => void;
  color: string;
  backgroundColor: string;
  /** Of the button that a browser has beside the pull. */
  label: string;
  icon: ReactNode;
  style?: StyleProp<ViewStyle>;
  children?: ReactElement;
};
