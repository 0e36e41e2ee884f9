/*
 * Reads the waiting deep-link record from the store and sorts it by its type into pushes and web
 * links. The state may be partial: without the slice or a record the event id is undefined and
 * both kind checks are false.
 */
import { createSelector } from '@reduxjs/toolkit';
import { PUSH_TYPE } from '@/foundation/constants';
import type { DeepLinkRecord } from '@/foundation/deepLink/types';
import type { RootState } from '@/foundation/store/types';

const PUSHES: string[] = Object.values(PUSH_TYPE);
const WEB_LINKS = ['appLevelLogin', 'verifyUserDevice', 'goToEvent'];

export const getDeepLinkData = (state: Partial<RootState>) => state.deepLinkData?.deepLinkData;

/** A link that somebody followed, whose event they haven't entered yet. */
export const isWayToEvent = (link?: DeepLinkRecord | null) =>
  link?.type === 'goToEvent' && !link.goToEventSagaFinished;

export const getDeepLinkEventId = createSelector([getDeepLinkData], (record) => record?.eventId);

/**
 * Each call makes a selector with a memo of its own, so the two kinds don't displace each other's
 * result.
 */
const kindSelector = (types: string[]) =>
  createSelector([getDeepLinkData], (record) =>
    Boolean(record?.type && types.includes(record.type)),
  );

export const hasPushSelector = kindSelector(PUSHES);
export const hasWebDeepLinkSelector = kindSelector(WEB_LINKS);
