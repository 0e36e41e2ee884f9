import type { ChoiceListComponent } from './types';

/** React Native brings none: phones choose in a sheet of the app's. */
export const ChoiceList: ChoiceListComponent = null;
