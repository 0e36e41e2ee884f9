import { Platform } from 'react-native';

/** Milliseconds that such a view takes to go, once somebody has left it. */
const EXIT = 500;

let gone: Promise<void> | undefined;

/**
 * Runs what opens a view of the system over the app, such as its camera, and ends when somebody leaves
 * it. An iPhone that is told to close what lies below closes that view instead, and keeps the rest.
 */
export function openSystemView<Result>(open: () => Promise<Result>) {
  const view = open();
  if (Platform.OS !== 'ios') return view;
  const rest = () => new Promise((resolve) => setTimeout(resolve, EXIT));
  const end = view.then(rest, rest).then(() => {
    if (gone === end) gone = undefined;
  });
  gone = end;
  return view;
}

/** Nothing while no such view lies over the app. */
export const whenSystemViewIsGone = () => gone;
