/** For what takes the focus in a browser, but shows it otherwise or has nothing to press, as a long text. */
export const noFocusFrame = { outlineStyle: 'none' as 'solid' }; // React Native's types lack this word
