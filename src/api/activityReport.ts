import { sendUserActivityReport } from '@/api/endpoints/activities';
import { networkValidator } from '@/foundation/connection/connectivity';
import { IS_IOS } from '@/foundation/constants';
import { onError } from '@/foundation/errors/onError';

type Viewed = {
  eventId?: number | null;
  activity: 'view';
  entityType: 'person' | 'speaker' | 'partner' | 'session';
  entityId?: number | null;
};

/**
 * Tells the server that somebody opened the page of a person, speaker, partner or session. A store
 * action that nobody waits for; offline nothing is sent.
 */
export const sendActivityReport =
  ({ eventId, activity, entityType, entityId }: Viewed) =>
  async () => {
    try {
      const isOnline = await networkValidator();
      if (!isOnline || !eventId || !activity || !entityType || !entityId) return undefined;
      const report = {
        eventId,
        activity,
        entityType,
        entityId,
        context: IS_IOS ? 'iphone' : 'android',
        activityTimestamp: Date.now(),
        visible: true,
      } as const;
      return await sendUserActivityReport({ data: { userActivities: [report] }, eventId });
    } catch (error) {
      onError({ error });
      return undefined;
    }
  };
