import type { createAppStore } from '@/app/store/createAppStore';
import type { slices } from '@/app/store/rootReducer';

export type RootState = ReturnType<typeof slices>;
export type AppStore = ReturnType<typeof createAppStore>;
