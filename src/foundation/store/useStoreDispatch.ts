import { useDispatch } from 'react-redux';
import type { AppDispatch } from '@/foundation/store/types';

/** How screens ask the store for something. */
export const useStoreDispatch: () => AppDispatch = useDispatch;
