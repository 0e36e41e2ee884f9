import type { ReactNode, Ref } from 'react';
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { ErrorLine } from '@/components/inputs/ErrorLine';
import { Text } from '@/components/text/Text';
import { useOrientationChange } from '@/foundation/hooks/useOrientationChange';
import { GREY_400, GREY_500, GREY_600, INDICATOR_COLOR_CURRENT } from '@/foundation/theme/colors';
import { cardContentWidthCurrent, INPUT_BORDER_CURRENT } from '@/foundation/theme/sizes';
import { T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

export type FieldFrameProps = {
  label?: string;
  /** Points that the label leaves free at its end, for something that lies there. */
  labelInset?: number;
  isError?: boolean;
  errorMessage?: string;
  borderColor?: string;
  inputBorder?: ViewStyle;
  /** That of a card's content when left out. */
  width?: ViewStyle['width'];
  style?: StyleProp<ViewStyle>;
  inputStyle?: StyleProp<ViewStyle>;
  onLayout?: ViewProps['onLayout'];
  /** The whole field, to scroll to it. */
  ref?: Ref<View>;
};

type Props = FieldFrameProps & { besideLabel?: ReactNode; children: ReactNode };

/** What all form fields have around them: a label above, a border, and under it what is wrong. */
export function FieldFrame({
  label,
  labelInset = 0,
  besideLabel,
  isError = false,
  errorMessage = '',
  borderColor,
  inputBorder = INPUT_BORDER_CURRENT,
  width,
  style,
  inputStyle,
  onLayout,
  ref,
  children,
}: Props) {
  const isDark = useTheme().colorMode === 'dark';
  const { SCREEN_WIDTH } = useOrientationChange();
  const grey = isDark ? GREY_600 : GREY_400;
  return (
    <View
      ref={ref}
      onLayout={onLayout}
      style={[styles.field, { width: width ?? cardContentWidthCurrent(SCREEN_WIDTH) }, style]}
    >
      {label ? (
        <View style={[styles.labelRow, { paddingRight: labelInset }]}>
          <Text style={[T71, styles.label, { color: isDark ? GREY_500 : GREY_600 }]}>{label}</Text>
          {besideLabel}
        </View>
      ) : null}
      <View
        style={[
          inputBorder,
          { borderColor: isError ? INDICATOR_COLOR_CURRENT : (borderColor ?? grey) },
          inputStyle,
        ]}
      >
        {children}
      </View>
      <ErrorLine isError={isError} message={errorMessage} />
    </View>
  );
}

const styles = StyleSheet.create({
  field: { maxWidth: '100%' },
  labelRow: { flexDirection: 'row', alignItems: 'flex-end', gap: 8, marginBottom: 8 },
  label: { flex: 1 },
});
