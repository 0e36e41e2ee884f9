/*
 * Lays out a glyph followed by whatever field it is given, so that the fields line up in one
 * column. TEXT_INSET repeats the sum of the row's padding, glyph and gap for rows that have no
 * glyph of their own.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GlyphName } from '@/assets/icons/glyphs';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import {
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  ICON_SIZE_CURRENT,
  NEW_MEETING_INPUT_HEIGHT,
} from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';

/** Where the text of each field begins, from the edge of the sheet. */
export const TEXT_INSET = HORIZONTAL_SCREEN_MARGIN_CURRENT + ICON_SIZE_CURRENT + 8;

type Props = { iconName: GlyphName; children: ReactNode };

/** What every field of the form begins with. */
export const FieldRow = ({ iconName, children }: Props) => (
  <View style={styles.row}>
    <CustomIcon
      name={iconName}
      size={ICON_SIZE_CURRENT}
      color={useTheme().colors.mainTitleColor}
      style={styles.icon}
    />
    {children}
  </View>
);

/**
 * The gap of 8 is the same 8 that TEXT_INSET adds, so change both together. The icon's top margin
 * centres it on the first line's height, not on a row that has grown: a height of 56 and an icon
 * of 24 give 16.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 8,
    minHeight: NEW_MEETING_INPUT_HEIGHT,
    paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT,
  },
  icon: { marginTop: (NEW_MEETING_INPUT_HEIGHT - ICON_SIZE_CURRENT) / 2 },
});
