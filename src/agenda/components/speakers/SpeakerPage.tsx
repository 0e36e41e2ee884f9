/*
 * Fills the general person page with a speaker's data, likes and sessions, and reports the visit
 * when the page mounts. The visit is a store action, so it reads the event and the sessions at the
 * moment it runs. It also requests the agenda's sessions if the store has none yet, since the card
 * at the bottom of the page draws on the store.
 */
import { useEffect } from 'react';
import { SpeakerSessionsCard } from '@/agenda/components/speakers/SpeakerSessionsCard';
import { useSpeakerLikes } from '@/agenda/components/speakers/useSpeakerLikes';
import { getAgendaSessions } from '@/agenda/services/sessions';
import type { Speaker } from '@/agenda/types';
import { sendActivityReport } from '@/api/activityReport';
import { PersonVesk, types } from '@/community/embeds/PersonVesk';
import { getEvent } from '@/foundation/event/selectors';
import { extractWebsite } from '@/foundation/links/website';
import type { AsyncAction } from '@/foundation/store/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { speakers } from '@/foundation/texts';
import { trackingActions, trackingTypes } from '@/foundation/tracking/tables';
import { trackEvent, trackPageView } from '@/foundation/tracking/tracking';

const beginVisit =
  (speaker: Speaker): AsyncAction =>
  (dispatch, getState) => {
    const event = getEvent(getState());
    const viewed = { eventId: event.id, entityId: speaker.id } as const;
    trackPageView(trackingActions.viewSpeaker, trackingTypes.speaker, event, speaker);
    dispatch(sendActivityReport({ ...viewed, entityType: 'speaker', activity: 'view' }));
    // Null is the state that calls for a request. An empty list counts as loaded and is not
    // fetched again.
    const hasSessions = getState().agenda.agendaSessions.sessions !== null;
    if (!hasSessions) dispatch(getAgendaSessions({ eventId: event.id }));
  };

type Props = { speaker: Speaker; goBack: () => void };

/** Everything about one speaker. */
export function SpeakerPage({ speaker, goBack }: Props) {
  const dispatch = useStoreDispatch();
  const event = useStoreSelector(getEvent);
  const likes = useSpeakerLikes(speaker);
  // biome-ignore lint/correctness/useExhaustiveDependencies: one visit, whatever changes meanwhile
  useEffect(() => {
    // Runs once per mount, so a speaker record that is renewed in the store while the page is open
    // doesn't count as a second view.
    dispatch(beginVisit(speaker));
  }, []);

  const { viewWebsite, viewLinkedinPage, viewTwitterPage } = trackingActions;
  // Calling it with an action reports nothing yet: it returns the callback that does so when the
  // link is used.
  const track = (action: string) => () => trackEvent(action, trackingTypes.speaker, event, speaker);
  // The likes are spread first, so a prop written out below would win over one of the same name.
  // The large thumbnail is preferred, and the plain one takes its place when it is absent.
  return (
    <PersonVesk
      {...likes}
      type={types.SPEAKER}
      person={speaker}
      goBack={goBack}
      thumbnailUrl={speaker.thumbnailSet?.large || speaker.thumbnailUrl}
      aboutTitle={speakers.speakerBio}
      website={extractWebsite(speaker)}
      linkedinUrl={speaker.linkedinProfile}
      twitterHandle={speaker.twitterHandle}
      analyticsCallbacks={{
        viewWebsite: track(viewWebsite),
        viewLinkedinPage: track(viewLinkedinPage),
        viewTwitterPage: track(viewTwitterPage),
      }}
    >
      <SpeakerSessionsCard speakerId={speaker.id} />
    </PersonVesk>
  );
}
