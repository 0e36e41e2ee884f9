import { isDeepStrictEqual } from 'node:util';
import { find } from '../http/answer';
import { group, open, type Routes } from '../http/routes';
import { profileViewed } from '../services/updates';
import type { Activity, LogRecord } from '../world/records';

export const telemetry: Routes = {
  'POST /logFromClient': open<LogRecord>(({ world, body }) => {
    world.log.push(body);
    return {};
  }),

  /** The event collector. Its records can be read among the calls. */
  'POST /com.snowplowanalytics.snowplow/:version': open(() => ({})),

  'POST /api/v2/userProfile/activities': group<{ userActivities: Activity[] }>(
    ({ platform, world, eventId = 0, me, body }) => {
      for (const activity of body.userActivities) {
        const record = { ...activity, personId: me };
        const { entityType, entityId } = activity;
        if (world.activities.some((known) => isDeepStrictEqual(known, record))) continue;
        world.activities.push(record);
        if (entityType === 'person') profileViewed(platform, eventId, me, Number(entityId));
      }
      return {};
    },
  ),

  'PUT /api/v2/userProfile/device': group<{ pushId: string }>(({ world, token, body }) => {
    const device = world.devices.findLast(({ email }) => email.toLowerCase() === token.email);
    if (device) device.pushId = body.pushId;
    return {};
  }),

  'GET /api/v1/status': open(() => ({ status: 'ok' })),

  /** A short link ends with the id of an event or with the token of a confirmation mail. */
  'POST /api/v1/short_links/resolve': open<{ url: string }>(({ world, body }) => {
    const code = body.url.split('/').at(-1) ?? '';
    const mail = world.mails.find(({ token }) => token === code);
    if (mail) return { path: mail.appLink };
    const { groupId } = find(world.events, code, 'short link');
    return { path: `tarvolo://?type=goToEvent&eventId=${code}&eventGroupId=${groupId}` };
  }),
};
