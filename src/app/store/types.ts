/*
 * Joins the type tables of the app's areas into the types that the store is used through.
 * `Payloads` is an intersection, so an action type that stood in two tables would need a payload
 * that fits both.
 */
import type { Store } from '@reduxjs/toolkit';
import type { AgendaPayloads } from '@/agenda/payloads';
import type { State } from '@/app/store/rootReducer';
import type { ChatModulePayloads } from '@/chatModule/payloads';
import type { CommunityPayloads } from '@/community/payloads';
import type { EngagementPayloads } from '@/engagement/payloads';
import type { EventsPayloads } from '@/events/payloads';
import type { FoundationPayloads } from '@/foundation/store/payloads';
import type { AppDispatch } from '@/foundation/store/types';
import type { LoginPayloads } from '@/login/payloads';
import type { MeetingsPayloads } from '@/meetings/payloads';
import type { MessagingPayloads } from '@/messaging/payloads';
import type { PartnersPayloads } from '@/partners/payloads';
import type { QnaPayloads } from '@/qnaModule/payloads';

export type RootState = State;

/** By action type, what the action carries. A type that stands in no table can't be sent. */
export type Payloads = FoundationPayloads &
  LoginPayloads &
  EventsPayloads &
  AgendaPayloads &
  CommunityPayloads &
  MeetingsPayloads &
  MessagingPayloads &
  ChatModulePayloads &
  PartnersPayloads &
  EngagementPayloads &
  QnaPayloads;

/**
 * `Omit` comes before the intersection because the library's own `dispatch` would otherwise stay
 * as an overload and let through actions that `AppDispatch` refuses.
 */
export type AppStore = Omit<Store<RootState>, 'dispatch'> & { dispatch: AppDispatch };
