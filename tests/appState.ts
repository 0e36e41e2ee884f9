import { AppState, type AppStateStatus } from 'react-native';

const listeners = new Set<(state: AppStateStatus) => void>();

/** The phone's app states, played by a test. Call it before what listens to them. */
export function playAppStates(first: AppStateStatus = 'active') {
  AppState.currentState = first;
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) } as never;
  });
  return (...states: AppStateStatus[]) => {
    for (const state of states) {
      AppState.currentState = state;
      for (const listener of listeners) listener(state);
    }
  };
}
