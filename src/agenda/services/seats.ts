import { toggleFavourite } from '@/agenda/services/markers';
import { setOrDeleteSessionRegistration } from '@/agenda/services/tickets';
import { getSelectedTicketsIdsSelector } from '@/agenda/ticketSelectors';
import type { DecoratedSession } from '@/agenda/types';
import { eventIdSelector } from '@/foundation/event/selectors';
import { closePopup, openPopup } from '@/foundation/popup/actions';
import type { AsyncAction } from '@/foundation/store/types';
import { agenda } from '@/foundation/texts';

/** Saves a seat for the one selected ticket, or gives it back. Who gets a seat wants the session. */
const changeSeat =
  (session: DecoratedSession): AsyncAction =>
  (dispatch, getState) => {
    const [ticketId] = getSelectedTicketsIdsSelector(getState());
    const { id: sessionId, isRegistered: isSessionAdded } = session;
    const eventId = eventIdSelector(getState());
    dispatch(setOrDeleteSessionRegistration({ eventId, sessionId, ticketId, isSessionAdded }));
    if (!isSessionAdded && !session.isAddedToSchedule) dispatch(toggleFavourite(session));
  };

/** Asks whether the seat is meant, and then changes it. */
const askForSeat =
  (session: DecoratedSession): AsyncAction =>
  (dispatch) => {
    const close = () => dispatch(closePopup());
    dispatch(
      openPopup({
        type: 'prompt',
        title: session.isRegistered ? agenda.unregisterBtnMsg : agenda.registerBtnMsg,
        acceptBtnTxt: session.isRegistered ? agenda.remove : agenda.save,
        cancelBtnTxt: agenda.cancel,
        withClose: true,
        useDefaultColors: false,
        onAccept() {
          dispatch(changeSeat(session));
          close();
        },
        onDecline: close,
      }),
    );
  };

/** Somebody with several tickets has to choose first for whom the seat is. */
export const openRegisterPopup =
  (session: DecoratedSession, chooseTickets: (sessionId: number) => void): AsyncAction =>
  (dispatch, getState) => {
    const { length } = getSelectedTicketsIdsSelector(getState());
    if (length === 1) dispatch(askForSeat(session));
    if (length > 1) chooseTickets(session.id);
  };
