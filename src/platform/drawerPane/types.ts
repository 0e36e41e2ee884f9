import type { ReactNode } from 'react';

/** What a drawer holds. While it is closed, neither a screen reader nor the keyboard gets there. */
export type DrawerPaneProps = { isOpen: boolean; children: ReactNode };
