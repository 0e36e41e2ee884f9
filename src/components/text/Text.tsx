// biome-ignore lint/style/noRestrictedImports: this is the one place that may
import { Text as NativeText, type TextProps } from 'react-native';

/** All text of the app keeps its designed size, whatever the device's font size is set to. */
export const Text = (props: TextProps) => <NativeText allowFontScaling={false} {...props} />;
