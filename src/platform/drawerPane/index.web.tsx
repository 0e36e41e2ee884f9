import { View, type ViewStyle } from 'react-native';
import type { DrawerPaneProps } from './types';

/** As long as the drawer slides, so that it doesn't slide away empty. */
const sliding = { flex: 1, transitionProperty: 'visibility', transitionDuration: '0.3s' };

/** From the moment at which it begins to close: what is pressed then was meant for the page. */
const outOfReach = { inert: true, 'aria-hidden': true };

export const DrawerPane = ({ isOpen, children }: DrawerPaneProps) => (
  <View
    {...(isOpen ? null : outOfReach)}
    style={{ ...sliding, visibility: isOpen ? 'visible' : 'hidden' } as ViewStyle}
  >
    {children}
  </View>
);
