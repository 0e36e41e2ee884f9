import { useSelector } from 'react-redux';
import type { RootState } from '@/foundation/store/types';

type Options = Parameters<typeof useSelector>[1];

const withoutChecks: Options = {
  devModeChecks: { stabilityCheck: 'never', identityFunctionCheck: 'never' },
};

/** How screens read the store. */
export const useStoreSelector = <Selected>(
  selector: (state: RootState) => Selected,
  options: Options = withoutChecks,
): Selected => useSelector(selector, options as never);
