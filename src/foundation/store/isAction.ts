import type { ActionType, StoreAction } from '@/foundation/store/types';

/** For a library's middleware or reducer, which sees every action but doesn't know their types. */
export const isAction = <Type extends ActionType>(
  action: unknown,
  type: Type,
): action is StoreAction<Type> => (action as { type?: unknown }).type === type;
