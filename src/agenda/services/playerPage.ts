import type { Session, VirtualSession } from '@/api/records/agenda';
import { AppConfig } from '@/foundation/configuration/appConfig';
import { IS_IOS } from '@/foundation/constants';
import { encodeToUri } from '@/foundation/links/encodeToUri';
import type { RootState } from '@/foundation/store/types';

/** A session on the event's website. */
export const buildSessionWebUrl = (sessionId: number) =>
  `${AppConfig.eventsUrl}/agenda/session/${sessionId}`;

type Inputs = {
  state: RootState;
  sessionId: number;
  session?: Session;
  virtualData: VirtualSession;
  /** Signs the person in on the page. */
  magicLinkToken?: string;
};

/**
 * The platform's own page that plays a session's video to this person. It never stands on another
 * host: whoever has the address is signed in.
 */
export function buildPlayerUrl({ state, sessionId, session, virtualData, magicLinkToken }: Inputs) {
  const { person, firstName, lastName } = state.userProfile;
  const { id, title, startDate, endDate, startMinute, endMinute } = session ?? {};
  const query = encodeToUri({
    IS_IOS: IS_IOS || undefined,
    magicLinkToken: magicLinkToken || undefined,
    session: { id, title, startDate, endDate, startMinute, endMinute },
    userData: {
      id: person.id,
      firstName,
      lastName,
      company: person.company,
      tickets_ids: state.tickets.selectedTicketsIds,
    },
    virtualData,
  });
  return `${AppConfig.eventsUrl}/mobile_app/video_play/session/${sessionId}?${query}`;
}
