import type { ReactElement } from 'react';
// By its name: with `* as`, all of React Native's components would come along.
// @ts-expect-error Its types are those of phones, which lack it.
import { unstable_createElement } from 'react-native';

type Make = <Props extends object>(tag: string, props: Props) => ReactElement<Props>;

/** How React Native makes its elements in a browser, styles and all. */
export const browserElement: Make = unstable_createElement;
