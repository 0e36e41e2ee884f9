import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';
import type { Payloads, RootState } from '@/app/store/types';

export type { RootState };

export type ActionType = keyof Payloads;

/** The types of the actions that need no payload. */
export type SignalType = {
  [Type in ActionType]: undefined extends Payloads[Type] ? Type : never;
}[ActionType];

type Actions = {
  [Type in ActionType]: Type extends SignalType
    ? { type: Type; payload?: Payloads[Type] }
    : { type: Type; payload: Payloads[Type] };
};

/** A plain action with what its type carries, as the `payloads.ts` of its feature says. */
export type StoreAction<Type extends ActionType = ActionType> = Actions[Type];

/** The toolkit's slices and query services make and type their own. */
type ToolkitAction = { type: `${string}/${string}`; payload: unknown };

export type PlainAction = StoreAction | ToolkitAction;

/** An action that runs with the store at hand. */
export type AsyncAction<Result = void> = (
  dispatch: AppDispatch,
  getState: () => RootState,
) => Result;

/** One that a cached service makes. */
export type QueryAction<Result> = ThunkAction<Result, RootState, unknown, UnknownAction>;

export type AppDispatch = {
  <Result>(action: AsyncAction<Result>): Result;
  <Result>(action: QueryAction<Result>): Result;
  (action: PlainAction): void;
};
