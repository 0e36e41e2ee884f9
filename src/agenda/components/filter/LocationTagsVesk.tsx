/*
 * Shows the event's locations as tags that switch a filter on and off, each followed by tags for
 * its sublocations. It holds no choice of its own: what is chosen is read from the filter passed
 * in, and a press only reports a change, so a tag looks different once the caller hands back a new
 * filter.
 */
import { StyleSheet, View } from 'react-native';
import type { AgendaFilter, FilterChange, FilterLocation } from '@/agenda/types';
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

/**
 * The flag given to toggle is the state wanted after the press: true adds the place, false removes
 * it.
 */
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
  const { colors } = useTheme();
  // Compares ids, not objects, so a place still counts as chosen when the filter holds another
  // copy of it. Each type is looked up in its own list: location 5 and sublocation 5 don't light
  // up together.
  const isChosen = (type: keyof Places, place: { id: number }) =>
    currentFilter[type].some(({ id }) => id === place.id);

  // A location with parts takes the full width, so its tags begin a new line and the next location
  // starts below; one without parts shares a line with its neighbours.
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
      {location.sublocations.length > 0 ? (
        <Text aria-hidden style={[T71, styles.dash, { color: colors.mainTextColor }]}>
          {`${NON_BREAKABLE_SPACE}-${NON_BREAKABLE_SPACE}`}
        </Text>
      ) : null}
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

  return <View style={ChipsStyle.optionsContainer}>{locations.map(tagsOf)}</View>;
}

const styles = StyleSheet.create({ lines: { width: '100%' }, dash: { alignSelf: 'center' } });
