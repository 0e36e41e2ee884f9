import { Tag } from '@/components/tags/Tag';
import type { TagRecord, ToggleTag } from '@/components/tags/types';
import { deriveTagsColors } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';

type Props<One extends TagRecord> = {
  tags: One[];
  filtersIds: TagRecord['id'][];
  disabled?: boolean;
  toggleFilterTag: ToggleTag<One>;
};

export function TagList<One extends TagRecord>({
  tags,
  filtersIds,
  disabled,
  toggleFilterTag,
}: Props<One>) {
  const { colors, colorMode } = useTheme();
  return tags.map((tag) => {
    const isSelected = filtersIds.includes(tag.id);
    return (
      <Tag
        key={tag.id}
        {...deriveTagsColors(isSelected, colors, colorMode)}
        tagText={tag.count ? `${tag.name} (${tag.count})` : tag.name}
        isTagSelected={isSelected}
        disabled={disabled}
        onTagPress={() => toggleFilterTag({ value: tag, isAdd: !isSelected })}
      />
    );
  });
}
