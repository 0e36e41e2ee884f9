import { StyleSheet, View } from 'react-native';
import type { AgendaFilter, FilterChange, FilterLocation } from '@/agenda/types';
import { FewAtFirst } from '@/components/tags/FewAtFirst';
import { Tag } from '@/components/tags/Tag';
import { ChipsStyle, deriveTagsColors } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';

type Places = Pick<AgendaFilter, 'locations' | 'sublocations'>;

type Props = {
  locations?: FilterLocation[];
  currentFilter: Places;
  updateAgendaFilterState: (change: FilterChange) => void;
};

type PlaceTagProps = { text: string; isChosen: boolean; toggle: (isAdd: boolean) => void };

function PlaceTag({ text, isChosen, toggle }: PlaceTagProps) {
  const { colors, colorMode } = useTheme();
  return (
    <Tag
      {...deriveTagsColors(isChosen, colors, colorMode)}
      tagText={text}
      isTagSelected={isChosen}
      onTagPress={() => toggle(!isChosen)}
    />
  );
}

/** The places of the event. A place and its parts are chosen apart, and have lines of their own. */
export function LocationTagsVesk({
  locations = [],
  currentFilter,
  updateAgendaFilterState: update,
}: Props) {
  const isChosen = (type: keyof Places, place: { id: number }) =>
    currentFilter[type].some(({ id }) => id === place.id);

  const tagsOf = (location: FilterLocation) => (
    <View
      key={location.id}
      style={[ChipsStyle.optionsContainer, location.sublocations.length > 0 && styles.lines]}
    >
      <PlaceTag
        text={location.name}
        isChosen={isChosen('locations', location)}
        toggle={(isAdd) => update({ type: 'locations', value: location, isAdd })}
      />
      {location.sublocations.map((part) => (
        <PlaceTag
          key={part.id}
          text={part.name && `${location.name} - ${part.name}`}
          isChosen={isChosen('sublocations', part)}
          toggle={(isAdd) => update({ type: 'sublocations', value: part, isAdd })}
        />
      ))}
    </View>
  );

  return (
    <FewAtFirst
      all={locations}
      isChosen={(location) =>
        isChosen('locations', location) ||
        location.sublocations.some((part) => isChosen('sublocations', part))
      }
    >
      {(shown) => <View style={ChipsStyle.optionsContainer}>{shown.map(tagsOf)}</View>}
    </FewAtFirst>
  );
}

const styles = StyleSheet.create({ lines: { width: '100%' } });
