import type { ReactElement } from 'react';
import * as ReactNative from 'react-native';

type Make = <Props extends object>(tag: string, props: Props) => ReactElement<Props>;

/** How React Native makes its elements in a browser, styles and all. Its types don't know of it. */
export const browserElement = (ReactNative as unknown as { unstable_createElement: Make })
  .unstable_createElement;
