import { StyleSheet, View } from 'react-native';
import { toggleFavourite } from '@/agenda/actions';
import { getCurrentSession, getTicketsSelector } from '@/agenda/selectors';
import { HeartButton } from '@/components/buttons/HeartButton';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import type { RootNavigation } from '@/foundation/navigation/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT } from '@/foundation/theme/sizes';

/**
 * The right piece of a session's header: the way to choose tickets, for who holds several, and
 * the heart. The heart shows what the store says, so it empties again when the server refuses.
 */
export function AddToMyFavorite({ navigation }: { navigation: RootNavigation }) {
  const dispatch = useStoreDispatch();
  const session = useStoreSelector(getCurrentSession);
  const hasTickets = useStoreSelector((state) => getTicketsSelector(state).length > 1);

  return (
    <View style={styles.row}>
      {hasTickets ? (
        <TertiaryButtonVesk
          name="coupon-2-line-vesk"
          marginLeft={0}
          marginRight={HORIZONTAL_SCREEN_MARGIN_CURRENT}
          onPress={() => navigation.navigate('SelectAgendaTickets')}
        />
      ) : null}
      <HeartButton
        isFavourite={Boolean(session?.isAddedToSchedule)}
        toggle={() => session && dispatch(toggleFavourite(session))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'flex-end', alignItems: 'center' },
});
