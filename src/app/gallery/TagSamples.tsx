/*
 * Shows chips, filter tags, sorting options and the filters page in the gallery. The tags and the
 * sorting respond to presses, because small wrappers hold the chosen ids or the order in state and
 * pass them down with the handler that changes them. Each wrapper drawn has a state of its own, so
 * a press in one sample leaves the others as they were.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Samples } from '@/app/gallery/Samples';
import { FiltersPage } from '@/components/filters/FiltersPage';
import { SortingOptions } from '@/components/filters/SortingOptions';
import { Chip } from '@/components/tags/Chip';
import { FilterTags } from '@/components/tags/FilterTags';
import type { TagRecord, ToggleTag } from '@/components/tags/types';
import { useTheme } from '@/foundation/theme/useTheme';

const topics =
  'Design,Engineering,Sustainability,Public transport,Maps,Typography,Research,Accessibility,Ferries,Night trains,Timetables,Data,Open source,Photography,Harbour towns';
/**
 * The index serves as id, and the counts run from 0 to 11 in mixed order: id 1 gets 7, id 2 gets
 * 14 % 12 = 2, and ids 0 and 12 get 0.
 */
const tags: TagRecord[] = topics.split(',').map((name, id) => ({ id, name, count: (id * 7) % 12 }));
const LONG = 'Everything that has to do with arriving early and leaving late';

type TagsProps = {
  tags: TagRecord[];
  showTitle?: boolean;
  showMoreButton?: boolean;
  disabled?: boolean;
};

function Tags(props: TagsProps) {
  // Starts with ids 1 and 3 chosen, where the given tags have them. The long tag has id 1 and so
  // begins as chosen; a list of ids 8 to 14 begins with none.
  const [filtersIds, setIds] = useState<TagRecord['id'][]>([1, 3]);
  // Builds a new array instead of changing the old one, since React skips the render when the
  // state is the same object.
  const toggle: ToggleTag = ({ value, isAdd }) =>
    setIds(isAdd ? [...filtersIds, value.id] : filtersIds.filter((id) => id !== value.id));
  return <FilterTags {...props} filtersIds={filtersIds} toggleFilterTag={toggle} />;
}

function Sorting() {
  const [order, setOrder] = useState('default');
  const options = [
    { value: 'default', label: 'Best matches' },
    { value: 'name', label: 'A-Z' },
  ];
  return (
    <SortingOptions
      title="Sort By"
      options={options}
      selectedValue={order}
      onValueChange={setOrder}
    />
  );
}

function Filters({ numberOfResults }: { numberOfResults?: number }) {
  // The tags of a section are wrapped in one more array, so that the section has a single item and
  // one Tags draws them together.
  const sections = [
    { name: 'Topics', data: [tags.slice(0, 8)] },
    { name: 'More topics', data: [tags.slice(8)] },
  ];
  return (
    <View style={{ height: 400 }}>
      <FiltersPage
        sections={sections}
        renderItem={({ item }) => (
          <View style={{ paddingHorizontal: 16 }}>
            <Tags showTitle={false} tags={item} />
          </View>
        )}
        keyExtractor={(_, index) => String(index)}
        numberOfResults={numberOfResults}
        disabled={numberOfResults === 0}
        performFiltering={() => {}}
      />
    </View>
  );
}

export function TagSamples() {
  const { colors } = useTheme();
  const { mainTextColor, mainColor, buttonTextColor } = colors;
  return (
    <>
      <Samples
        title="Chip"
        samples={{
          plain: <Chip label="Maps" textColor={mainTextColor} />,
          filled: <Chip label="Maps" textColor={buttonTextColor} fillColor={mainColor} />,
          'with icon': <Chip label="Mutual" iconName="check-line-vesk" textColor={mainTextColor} />,
          'long text': <Chip label={LONG} textColor={mainTextColor} />,
        }}
      />
      <Samples
        width="card"
        title="FilterTags"
        samples={{
          'few tags': <Tags tags={tags.slice(0, 5)} showMoreButton />,
          'folds from the fourth row on': <Tags tags={tags} showMoreButton />,
          disabled: <Tags tags={tags.slice(0, 3)} disabled />,
          'long text': <Tags tags={[{ id: 1, name: LONG }]} />,
        }}
      />
      <Samples
        width="screen"
        title="SortingOptions, FiltersPage"
        samples={{
          'two orders': <Sorting />,
          'number of results known': <Filters numberOfResults={12} />,
          'nothing found': <Filters numberOfResults={0} />,
        }}
      />
    </>
  );
}
