import { StyleSheet, View } from 'react-native';
import type { AgendaFilter, FilterChange, FilterLocation } from '@/agenda/types';
import { FewAtFirst } from '@/components/tags/FewAtFirst';
import { Tag } from '@/components/tags/Tag';
import { Text } from '@/components/text/Text';
import { NON_BREAKABLE_SPACE } from '@/foundation/constants';
import { ChipsStyle, deriveTagsColors } from '@/foundation/theme/sizes';
import { T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

type Places = Pick<AgendaFilter, 'locations' | 'sublocations'>;

type Props = {
  locations?: FilterLocation[];
  currentFilter: Places;
  updateAgendaFilterState: (change: FilterChange) => void;
};

const DASH = `${NON_BREAKABLE_SPACE}-${NON_BREAKABLE_SPACE}`;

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

/** The places of the event. A place and its parts are chosen apart. */
export function LocationTagsVesk({
  locations = [],
  currentFilter,
  updateAgendaFilterState: update,
}: Props) {
  const { mainTextColor: color } = useTheme().colors;
  const isChosen = (type: keyof Places, place: { id: number }) =>
    currentFilter[type].some(({ id }) => id === place.id);

  const tagsOf = (location: FilterLocation) => [
    <View key={location.id} style={styles.location}>
      <PlaceTag
        text={location.name}
        isChosen={isChosen('locations', location)}
        toggle={(isAdd) => update({ type: 'locations', value: location, isAdd })}
      />
      {location.sublocations.length > 0 ? <Text style={[T71, { color }]}>{DASH}</Text> : null}
    </View>,
    ...location.sublocations.map((part) => (
      <PlaceTag
        key={`${location.id} ${part.id}`}
        text={part.name && `${location.name} - ${part.name}`}
        isChosen={isChosen('sublocations', part)}
        toggle={(isAdd) => update({ type: 'sublocations', value: part, isAdd })}
      />
    )),
  ];

  return (
    <FewAtFirst
      all={locations}
      isChosen={(location) =>
        isChosen('locations', location) ||
        location.sublocations.some((part) => isChosen('sublocations', part))
      }
    >
      {(shown) => <View style={ChipsStyle.optionsContainer}>{shown.flatMap(tagsOf)}</View>}
    </FewAtFirst>
  );
}

const styles = StyleSheet.create({
  location: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
});
