/*
 * Header buttons for the filter pages. The three on the right share one text button and differ
 * only in the action they dispatch to clear their filters. The one on the left clears too, and
 * then goes back.
 */
import { filterAgenda } from '@/agenda/actions';
import { clearFilters } from '@/community/actions';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { BackButton } from '@/components/headers/BackButton';
import { Text } from '@/components/text/Text';
import { eventIdSelector } from '@/foundation/event/selectors';
import type { RootNavigation } from '@/foundation/navigation/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { filters } from '@/foundation/texts';
import { T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { cleanPartnersSelectedTagsByType } from '@/partners/actions';
import type { PartnerType } from '@/partners/types';

/**
 * Knows nothing of the store: the caller supplies the action, and the theme supplies the text
 * colour.
 */
function ClearAll({ onPress }: { onPress: () => void }) {
  const { colors } = useTheme();
  return (
    <TertiaryButtonVesk onPress={onPress} marginLeft={0} marginRight={0}>
      <Text style={[T71, { color: colors.mainTextColor }]}>{filters.cleanAll}</Text>
    </TertiaryButtonVesk>
  );
}

export function HeaderRightFilterAgenda() {
  const dispatch = useStoreDispatch();
  // Filters belong to an event, so the action carries the open event's id. It carries nothing
  // else, so no chosen filter is passed along.
  const eventId = useStoreSelector(eventIdSelector);
  return <ClearAll onPress={() => dispatch(filterAgenda({ eventId }))} />;
}

export function HeaderRightFilterPartners({ type }: { type: PartnerType }) {
  const dispatch = useStoreDispatch();
  return <ClearAll onPress={() => dispatch(cleanPartnersSelectedTagsByType(type))} />;
}

export function HeaderRightFilterCommunity() {
  const dispatch = useStoreDispatch();
  return <ClearAll onPress={() => dispatch(clearFilters())} />;
}

/** Leaving a partner filter drops the tags chosen for that kind of partner. */
export function FilterPartnersBack(props: { navigation: RootNavigation; type: PartnerType }) {
  const dispatch = useStoreDispatch();
  return (
    <BackButton
      onPress={() => {
        // The tags are dropped before the page is left. Since this handler is the button's whole
        // action, it has to call goBack itself; without that a press would only clear.
        dispatch(cleanPartnersSelectedTagsByType(props.type));
        props.navigation.goBack();
      }}
    />
  );
}
