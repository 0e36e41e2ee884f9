import { View, type ViewStyle } from 'react-native';
import type { DrawerPaneProps } from './types';

/** As long as the drawer slides, so that it doesn't slide away empty. */
const sliding = { flex: 1, transitionProperty: 'visibility', transitionDuration: '0.3s' };

export const DrawerPane = ({ isOpen, children }: DrawerPaneProps) => (
  <View style={{ ...sliding, visibility: isOpen ? 'visible' : 'hidden' } as ViewStyle}>
    {children}
  </View>
);
