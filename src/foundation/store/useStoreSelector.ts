import { useSelector } from 'react-redux';
import type { RootState } from '@/foundation/store/types';

type Options<Selected> = {
  /** Whether two results are as good as one: the screen keeps the older one then. */
  equalityFn?: (one: Selected, other: Selected) => boolean;
  devModeChecks?: object;
};

const withoutChecks = {
  devModeChecks: { stabilityCheck: 'never', identityFunctionCheck: 'never' },
};

/** How screens read the store. */
export const useStoreSelector = <Selected>(
  selector: (state: RootState) => Selected,
  options: Options<Selected> = {},
): Selected => useSelector(selector, { ...withoutChecks, ...options } as never);
