import { AppState } from 'react-native';

/**
 * Nothing while somebody can see the app; else it ends as soon as somebody does. What asks the
 * server again and again waits for it: a turn that was missed is made up for at once.
 */
export function whenShown() {
  if (AppState.currentState !== 'background') return undefined;
  return new Promise<void>((resolve) => {
    const changes = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      changes.remove();
      resolve();
    });
  });
}
