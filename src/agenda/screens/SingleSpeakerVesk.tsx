/*
 * Looks up the speaker named by the route's speakerId in the store and renders either that
 * speaker's page or a fallback, both inside one error boundary and both with the same way back.
 */
import { MissingSpeaker } from '@/agenda/components/speakers/MissingSpeaker';
import { SpeakerPage } from '@/agenda/components/speakers/SpeakerPage';
import { getSpeaker } from '@/agenda/speakerSelectors';
import { ErrorBoundaryWithNavigation } from '@/components/screen/ErrorBoundaryWithNavigation';
import type { OfRoute } from '@/foundation/navigation/types';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { errors } from '@/foundation/texts';

/** The page of one speaker of the open event. */
export function SingleSpeakerVesk({ route, navigation }: OfRoute<'SingleSpeaker'>) {
  // A falsy result leads to MissingSpeaker below, so SpeakerPage is given a speaker in every case.
  const speaker = useStoreSelector((state) => getSpeaker(state, route.params.speakerId));
  return (
    <ErrorBoundaryWithNavigation message={errors.generalError}>
      {speaker ? (
        <SpeakerPage speaker={speaker} goBack={navigation.goBack} />
      ) : (
        <MissingSpeaker goBack={navigation.goBack} />
      )}
    </ErrorBoundaryWithNavigation>
  );
}
