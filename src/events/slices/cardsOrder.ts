import { eventScoped } from '@/foundation/store/eventScoped';

/** The cards of the event home, in the organiser's order. */
type CardsOrderState = { cardsOrder: { name: string; show: boolean }[] };

export const cardsOrderReducer = eventScoped<CardsOrderState>({ cardsOrder: [] });
