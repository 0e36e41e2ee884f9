import {
  type CallEffect,
  call,
  type Effect,
  type PutEffect,
  put as putAny,
  putResolve,
  type SelectEffect,
  select,
  take,
} from 'redux-saga/effects';
import type { AsyncAction, PlainAction, RootState } from '@/foundation/store/types';

// Steps of a flow that have the type of what they give: `const tokens = yield* waitFor(ask, email)`.

/** A flow that is replaced by a newer one ends at such a step. */
export function* waitFor<Args extends unknown[], Result>(
  step: (...args: Args) => Result,
  ...args: Args
): Generator<CallEffect, Awaited<Result>> {
  return (yield call(step, ...args)) as Awaited<Result>;
}

export const put = (action: PlainAction): PutEffect => putAny(action);

export function* runAction<Result>(
  action: AsyncAction<Result>,
): Generator<PutEffect, Awaited<Result>> {
  return (yield putResolve(action as never)) as Awaited<Result>;
}

export function* readStore<Found>(
  selector: (state: RootState) => Found,
): Generator<SelectEffect, Found> {
  return (yield select(selector)) as Found;
}

/** Goes on once that holds. */
export function* untilStore(holds: (state: RootState) => boolean): Generator<Effect, void> {
  while (!(yield* readStore(holds))) yield take('*');
}
