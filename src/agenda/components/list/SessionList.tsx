/*
 * Puts the session cards into a recycling list and ties it to its surroundings: paging at both
 * ends, pull to refresh, scroll reports, and the sheet that comes with seat actions. Which
 * sessions show, and which of them is current, is decided by the hook behind the shown prop. The
 * current session gets a label above its card and is where the list opens.
 */
import { type ReactElement, useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { SessionComponentVesk } from '@/agenda/components/card/SessionComponentVesk';
import type { useSessionActions } from '@/agenda/components/card/useSessionActions';
import { HappeningNowLabel } from '@/agenda/components/list/HappeningNowLabel';
import { refreshAgenda } from '@/agenda/components/list/useAgendaUpdates';
import type { useShownSessions } from '@/agenda/components/list/useShownSessions';
import { useSeatActions } from '@/agenda/components/seats/useSeatActions';
import { letProportionsWait } from '@/agenda/services/sessionPictures';
import type { DecoratedSession } from '@/agenda/types';
import { PullToRefresh } from '@/components/lists/PullToRefresh';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { Box } from '@/platform/listElements';
import { RecyclingList } from '@/platform/recyclingList';

/** Points. */
const COMMON_CARD = 300;

type Props = {
  shown: ReturnType<typeof useShownSessions>;
  actions: ReturnType<typeof useSessionActions>;
  onScrollBy: (distance: number, isAtTop: boolean) => void;
  /** Told whether the session that is on can be seen. */
  onCurrentVisible: (isVisible: boolean) => void;
  header: ReactElement;
  empty: ReactElement;
};

const keyOf = ({ id }: DecoratedSession) => String(id);

export function SessionList(props: Props) {
  const { shown, actions, onScrollBy, onCurrentVisible, header, empty } = props;
  const dispatch = useStoreDispatch();
  const isRefreshing = useStoreSelector((state) => state.agenda.isRefreshing);
  // The opening serves as the list's key: a new number mounts a fresh list, which then starts at
  // the current session again. The label gets the same number to tell one opening from the next.
  const { currentId, opening } = shown;
  const { registerForSession, ticketSheet } = useSeatActions();
  // Kept stable so that a render for another reason, such as the refresh flag changing, doesn't
  // hand the list a new function. Whatever the row reads from outside has to be among the
  // dependencies, or rows would go on showing an old label or calling old actions.
  const renderItem = useCallback(
    ({ item, isBrief }: { item: DecoratedSession; isBrief?: boolean }) => (
      <Box>
        {item.id === currentId ? <HappeningNowLabel opening={opening} /> : null}
        <SessionComponentVesk
          session={item}
          hasActions
          isBrief={isBrief}
          registerForSession={registerForSession}
          {...actions}
        />
      </Box>
    ),
    [actions, registerForSession, currentId, opening],
  );

  // The ticket sheet stands beside the list, not in a row, so recycling a row can't take it away.
  return (
    <>
      <RecyclingList
        key={opening}
        data={shown.sessions}
        keyExtractor={keyOf}
        renderItem={renderItem}
        canBeBrief
        estimatedItemSize={COMMON_CARD}
        initialKey={currentId === undefined ? undefined : String(currentId)}
        onStartReached={shown.loadPrevious}
        onEndReached={shown.loadNext}
        onScrollBy={(distance, isAtTop) => {
          // Runs with every scroll report, ahead of the parent's own handling.
          letProportionsWait();
          onScrollBy(distance, isAtTop);
        }}
        onVisibleChange={(keys) => onCurrentVisible(keys.includes(String(currentId)))}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        refreshControl={
          <PullToRefresh refreshing={isRefreshing} onRefresh={() => dispatch(refreshAgenda())} />
        }
        ListHeaderComponent={header}
        ListEmptyComponent={empty}
        contentContainerStyle={styles.content}
      />
      {ticketSheet}
    </>
  );
}

/**
 * Growing to the full height gives the empty notice the whole list area; the padding leaves room
 * below the last card.
 */
const styles = StyleSheet.create({ content: { flexGrow: 1, paddingBottom: 72 } });
