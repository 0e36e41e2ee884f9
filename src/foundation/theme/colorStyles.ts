import { weakMapMemoize } from '@reduxjs/toolkit';
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

// Registered, each colour once: a browser draws by the name of such a style, and needn't read it.

export const inColor = weakMapMemoize(
  (color: string) => StyleSheet.create<{ look: TextStyle }>({ look: { color } }).look,
);

export const filledWith = weakMapMemoize(
  (backgroundColor: string) =>
    StyleSheet.create<{ look: Pick<ViewStyle, 'backgroundColor'> }>({ look: { backgroundColor } })
      .look,
);

export const edgedIn = weakMapMemoize(
  (borderColor: string) =>
    StyleSheet.create<{ look: ViewStyle }>({ look: { borderColor, borderWidth: 1 } }).look,
);

export const ruledIn = weakMapMemoize(
  (borderTopColor: string) =>
    StyleSheet.create<{ look: ViewStyle }>({ look: { borderTopColor, borderTopWidth: 1 } }).look,
);
