import type { DrawerPaneProps } from './types';

/** A phone's drawer sees to that itself. */
export const DrawerPane = ({ children }: DrawerPaneProps) => children;
