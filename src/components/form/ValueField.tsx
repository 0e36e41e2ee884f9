import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GlyphName } from '@/assets/icons/glyphs';
import type { FormFieldProps } from '@/components/form/types';
import { ErrorLine } from '@/components/inputs/ErrorLine';
import { FieldFrame, type FieldFrameProps } from '@/components/inputs/FieldFrame';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { Text } from '@/components/text/Text';
import { GREY_500 } from '@/foundation/theme/colors';
import { ChipsStyle, SECONDARY_ICON_SIZE_CURRENT } from '@/foundation/theme/sizes';
import { T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

export type ValueFieldProps = Pick<
  FormFieldProps<never>,
  | 'label'
  | 'labelInset'
  | 'placeholder'
  | 'textColor'
  | 'borderColor'
  | 'inputStyle'
  | 'isDisabled'
  | 'isError'
  | 'errorMessage'
> & {
  width?: FieldFrameProps['width'];
  /** A text, or chips. */
  value?: ReactNode;
  icon?: GlyphName;
  iconColor?: string;
  iconSize?: number;
  /** In place of the glyph. */
  customIcon?: ReactNode;
};

/** A field that shows a value and can't be typed into. What a press does stands around it. */
export function ValueField({
  value,
  label,
  labelInset,
  placeholder,
  textColor,
  borderColor,
  width,
  inputStyle,
  isDisabled = false,
  icon,
  iconColor = GREY_500,
  iconSize = SECONDARY_ICON_SIZE_CURRENT,
  customIcon,
  isError = false,
  errorMessage = '',
}: ValueFieldProps) {
  const { colors } = useTheme();
  const color = value && !isDisabled ? (textColor ?? colors.mainTextColor) : GREY_500;
  const isText = !value || typeof value === 'string';
  return (
    <View>
      <FieldFrame {...{ label, labelInset, isError, borderColor, width, inputStyle }}>
        <View style={styles.row}>
          <View style={[styles.value, ChipsStyle.optionsContainer]}>
            {isText ? <Text style={[T71, { color }]}>{value || placeholder}</Text> : value}
          </View>
          {customIcon ??
            (icon ? <CustomIcon name={icon} size={iconSize} color={iconColor} /> : null)}
        </View>
      </FieldFrame>
      <ErrorLine isError={isError} message={errorMessage} style={styles.error} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 42,
    paddingHorizontal: 12,
    paddingVertical: 5,
  },
  value: { flex: 1 },
  error: { alignItems: 'flex-end' },
});
