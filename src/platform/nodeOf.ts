/** For browsers: the element that React Native's ref to a view holds there. */
export const nodeOf = (view: unknown) => view as HTMLElement;
