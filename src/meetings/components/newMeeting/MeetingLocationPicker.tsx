/*
 * Shows the chosen place in a field and, when expanded, a scrolling list of places to pick from.
 * The parent owns both the choice and the expanded state: a press on the field asks for a toggle,
 * and a press on a row sends up its id.
 */
import type { Ref } from 'react';
import { ScrollView, StyleSheet, type View } from 'react-native';
import { PressArea } from '@/components/buttons/PressArea';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { CollapsableContainer } from '@/components/screen/CollapsableContainer';
import { Text } from '@/components/text/Text';
import { newMeeting } from '@/foundation/texts';
import { chosen } from '@/foundation/texts/spoken';
import { SUCCESS_GREEN } from '@/foundation/theme/colors';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT, ICON_SIZE_CURRENT } from '@/foundation/theme/sizes';
import { T61 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { TEXT_INSET } from '@/meetings/components/newMeeting/FieldRow';
import { PickerField } from '@/meetings/components/newMeeting/PickerField';

type Location = { id: number; name: string };

type Props = {
  /**
   * An id, not a name. While it is undefined or matches no location, no row is marked and the
   * field shows its placeholder.
   */
  value?: number;
  locations: Location[];
  isExpanded: boolean;
  onToggle: () => void;
  onChange: (id: number) => void;
  /**
   * Goes to the pressable part of the field, so the parent can move the focus here.
   */
  ref?: Ref<View>;
};

/** One of the event's own meeting places. */
export function MeetingLocationPicker({
  value,
  locations,
  isExpanded,
  onToggle,
  onChange,
  ref,
}: Props) {
  const { mainTextColor, backgroundSkinColor } = useTheme().colors;
  // The name is looked up from the id at each render, so the field follows the list when it is
  // loaded again. Ids must be unique, since they serve as React keys and decide which row gets the
  // tint and the check mark.
  return (
    <>
      <PickerField
        ref={ref}
        iconName="map-pin-2-line"
        value={locations.find(({ id }) => id === value)?.name}
        placeholder={newMeeting.locationInputPlaceholder}
        isExpanded={isExpanded}
        onToggle={onToggle}
      />
      <CollapsableContainer isExpanded={isExpanded}>
        <ScrollView nestedScrollEnabled bounces={false} style={styles.list}>
          {locations.map(({ id, name }) => (
            <PressArea
              key={id}
              {...chosen(id === value)}
              onPress={() => onChange(id)}
              style={[styles.item, id === value && { backgroundColor: backgroundSkinColor }]}
            >
              <Text numberOfLines={1} style={[T61, styles.name, { color: mainTextColor }]}>
                {name}
              </Text>
              {id === value ? (
                <CustomIcon name="check-line-vesk" size={ICON_SIZE_CURRENT} color={SUCCESS_GREEN} />
              ) : null}
            </PressArea>
          ))}
        </ScrollView>
      </CollapsableContainer>
    </>
  );
}

/**
 * Shared by the rows and by the list's limit, so the two stay in step.
 */
const ITEM_HEIGHT = 40;

/**
 * The list grows with its rows up to four of them, 4 * 40 = 160, and scrolls from the fifth on.
 * Rows start at TEXT_INSET to stand under the field's text. The negative outline offset draws the
 * focus ring inside the row, where the scroll view can't clip it.
 */
const styles = StyleSheet.create({
  list: { maxHeight: 4 * ITEM_HEIGHT },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: ITEM_HEIGHT,
    paddingLeft: TEXT_INSET,
    paddingRight: HORIZONTAL_SCREEN_MARGIN_CURRENT,
    outlineOffset: -2,
  },
  name: { flex: 1 },
});
