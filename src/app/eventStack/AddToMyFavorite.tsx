import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { toggleFavourite } from '@/agenda/actions';
import { getCurrentSession, getTicketsSelector } from '@/agenda/selectors';
import type { DecoratedSession } from '@/agenda/types';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { ToggleIconButton } from '@/components/buttons/ToggleIconButton';
import { networkValidator } from '@/foundation/connectivity';
import type { RootNavigation } from '@/foundation/navigation/types';
import type { AppDispatch } from '@/foundation/store/types';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { leadingOnly } from '@/foundation/utilities/leadingOnly';

/** Milliseconds in which further presses of the heart are one with the first. */
const BURST = 1000;

/**
 * The right piece of a session's header: the way to choose tickets, for who holds several, and
 * the heart. The heart shows what the store says, so it empties again when the server refuses.
 */
export function AddToMyFavorite({ navigation }: { navigation: RootNavigation }) {
  const dispatch = useDispatch<AppDispatch>();
  const session = useStoreSelector(getCurrentSession);
  const hasTickets = useStoreSelector((state) => getTicketsSelector(state).length > 1);
  const isFavorite = Boolean(session?.isAddedToSchedule);

  const toggle = useMemo(
    () =>
      leadingOnly(
        (shown: DecoratedSession) => networkValidator(() => dispatch(toggleFavourite(shown))),
        BURST,
      ),
    [dispatch],
  );

  return (
    <View style={styles.row}>
      {hasTickets ? (
        <TertiaryButtonVesk
          name="coupon-2-line-vesk"
          marginLeft={0}
          marginRight={HORIZONTAL_SCREEN_MARGIN_CURRENT}
          onPress={() => navigation.navigate('SelectAgendaTickets', { key: 'SelectAgendaTickets' })}
        />
      ) : null}
      <ToggleIconButton
        isToggled={isFavorite}
        icon={isFavorite ? 'heart-3-fill-vesk' : 'heart-3-line-vesk'}
        onPress={() => session && toggle(session)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'flex-end', alignItems: 'center' },
});
