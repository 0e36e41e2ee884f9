import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '@/components/text/Text';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { TARVOMAIN_TITLE_COLOR_CURRENT } from '@/foundation/theme/colors';
import { T60 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = {
  /** The group's own header text when left out; an empty one shows nothing. */
  headerText?: string;
  titleComponent?: ReactNode;
  useDefaultColor?: boolean;
  titleStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
};

export function HeaderTitleVesk({
  headerText,
  titleComponent,
  useDefaultColor = false,
  titleStyle,
  style,
}: Props) {
  const { colors } = useTheme();
  const groupText = useStoreSelector((state) => state.eventGroupConfig.headerText);
  const color = (!useDefaultColor && colors.mainTitleColor) || TARVOMAIN_TITLE_COLOR_CURRENT;

  return (
    <View style={[styles.box, style]}>
      {titleComponent ?? (
        <Text role="heading" selectable numberOfLines={1} style={[T60, titleStyle, { color }]}>
          {headerText ?? groupText}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ box: { alignItems: 'center', justifyContent: 'center' } });
