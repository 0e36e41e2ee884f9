import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { causeOf } from '@/api/failures';
import { useViewReport } from '@/community/components/attendee/useViewReport';
import { MatchmakingPersonDetails } from '@/community/components/matchmakingPerson/MatchmakingPersonDetails';
import { MatchmakingPersonImage } from '@/community/components/matchmakingPerson/MatchmakingPersonImage';
import { PersonFooter } from '@/community/components/PersonFooter';
import { toDisplayedPerson } from '@/community/displayedPerson';
import { matchmakingPersonSelector } from '@/community/matchmakingSelectors';
import { backToCommunity } from '@/community/services/backToCommunity';
import { useGetPersonQuery } from '@/community/services/matchmakingPeopleService';
import { Spinner } from '@/components/loaders/Spinner';
import { ErrorBoundaryWithNavigation } from '@/components/screen/ErrorBoundaryWithNavigation';
import { isConnectionFailure } from '@/foundation/errors/connectionFailure';
import { eventIdSelector } from '@/foundation/event/selectors';
import type { Routes } from '@/foundation/navigation/routes';
import type { OfRoute } from '@/foundation/navigation/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { errors } from '@/foundation/texts';
import { useTheme } from '@/foundation/theme/useTheme';
import { showToast } from '@/foundation/toast';

/** The person whom the list knows; somebody else is asked for. */
function usePerson({ userProfileId, contactId }: Routes['MatchmakingAttendeeScreen']) {
  const eventId = useStoreSelector(eventIdSelector);
  const listed = useStoreSelector((state) => matchmakingPersonSelector(state, userProfileId));
  const { currentData, isFetching, error } = useGetPersonQuery(
    { eventId, contactId: contactId ?? '' },
    {
      skip: Boolean(listed) || !contactId,
      refetchOnMountOrArgChange: true,
      refetchOnFocus: true,
    },
  );
  return { person: listed ?? currentData, isFetching, failure: causeOf(error) };
}

/** The page of somebody in the matchmaking community. */
export function MatchmakingPerson({ route, navigation }: OfRoute<'MatchmakingAttendeeScreen'>) {
  const dispatch = useStoreDispatch();
  const { backgroundSkinColor: backgroundColor } = useTheme().colors;
  const { person, isFetching, failure } = usePerson(route.params);
  const shown = person && toDisplayedPerson(person.userProfileId, person);
  const analyticsCallbacks = useViewReport(shown);
  const isMissing = !person && !isFetching;

  useEffect(() => {
    if (!isMissing) return;
    showToast(isConnectionFailure(failure) ? errors.noConnection : errors.attendeeNotFound);
    dispatch(backToCommunity(navigation));
  }, [dispatch, navigation, isMissing, failure]);

  return (
    <ErrorBoundaryWithNavigation message={errors.generalError}>
      <SafeAreaView edges={['top', 'bottom']} style={[styles.page, { backgroundColor }]}>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          <MatchmakingPersonImage
            image={person?.thumbnailUrl}
            firstName={person?.firstName}
            lastName={person?.lastName}
          />
          <MatchmakingPersonDetails person={person} analyticsCallbacks={analyticsCallbacks} />
          {person ? null : <Spinner containerStyle={styles.loading} />}
        </ScrollView>
        {person ? (
          <PersonFooter
            person={{
              targetId: person.userProfileId,
              firstName: person.firstName,
              lastName: person.lastName,
              photoUrl: person.thumbnailUrl,
              title: person.title,
              company: person.company,
            }}
          />
        ) : null}
      </SafeAreaView>
    </ErrorBoundaryWithNavigation>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingTop: 8, paddingBottom: 24 },
  loading: { marginTop: 48 },
});
