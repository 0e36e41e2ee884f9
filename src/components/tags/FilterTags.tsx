import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/PressArea';
import { TagList } from '@/components/tags/TagList';
import type { TagRecord, ToggleTag } from '@/components/tags/types';
import { Text } from '@/components/text/Text';
import { tags as texts } from '@/foundation/texts';
import { ChipsStyle, TAG_HEIGHT, TAG_MARGIN, TAGS_BOX_HEIGHT } from '@/foundation/theme/sizes';
import { T60, T80 } from '@/foundation/theme/textStyles';
import { useMainColorOn } from '@/foundation/theme/useMainColorOn';
import { useTheme } from '@/foundation/theme/useTheme';

type Props<One extends TagRecord> = {
  tags?: One[];
  /** The selected tags, by their ids or else as records. */
  filtersIds?: TagRecord['id'][];
  currentFilter?: TagRecord[];
  toggleFilterTag?: ToggleTag<One>;
  disabled?: boolean;
  showTitle?: boolean;
  /** Lets a box that is high enough fold to two rows and a bit. */
  showMoreButton?: boolean;
};

const FOLDS_FROM = TAGS_BOX_HEIGHT + 2 * TAG_MARGIN + TAG_HEIGHT;
const LINK_TOUCH_AREA = { top: 13, bottom: 13, left: 10, right: 10 };

function Tags<One extends TagRecord>({
  tags = [],
  currentFilter = [],
  filtersIds = currentFilter.map(({ id }) => id),
  toggleFilterTag = () => {},
  disabled = false,
  showTitle = true,
  showMoreButton = false,
}: Props<One>) {
  const { colors } = useTheme();
  const linkColor = useMainColorOn('backgroundSkinColor');
  const [fullHeight, setFullHeight] = useState(0);
  const [isOpen, setIsOpen] = useState(false);
  const canFold = showMoreButton && fullHeight >= FOLDS_FROM;

  return (
    <View style={{ opacity: fullHeight ? 1 : 0 }}>
      {showTitle ? (
        <View style={styles.titleRow}>
          <Text role="heading" style={[T60, { color: colors.mainTitleColor }]}>
            {texts.tags}
          </Text>
          {canFold ? (
            <PressArea
              aria-expanded={isOpen}
              hitSlop={LINK_TOUCH_AREA}
              onPress={() => setIsOpen(!isOpen)}
            >
              <Text style={[T80, styles.link, { color: linkColor }]}>
                {isOpen ? texts.viewLess : texts.viewAll}
              </Text>
            </PressArea>
          ) : null}
        </View>
      ) : null}
      <View style={canFold && !isOpen && styles.folded}>
        <View
          // A screen in the background is measured as nothing.
          onLayout={({ nativeEvent }) => setFullHeight((last) => nativeEvent.layout.height || last)}
          testID="tags"
          style={ChipsStyle.optionsContainer}
        >
          <TagList
            tags={tags}
            filtersIds={filtersIds}
            disabled={disabled}
            toggleFilterTag={toggleFilterTag}
          />
        </View>
      </View>
    </View>
  );
}

/** The tags of a list, to narrow it by. */
export const FilterTags = memo(Tags) as typeof Tags;

const styles = StyleSheet.create({
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: 8,
  },
  link: { textDecorationLine: 'underline' },
  folded: { height: TAGS_BOX_HEIGHT, overflow: 'hidden' },
});
