/*
 * Shows one member of the event's community, found by the id in the route. The outer component
 * makes a single way back and hands it to the hardware button, to the page's own buttons and to
 * the lookup, which uses it when there is nobody to show. The inner component waits for the
 * person, then draws the page and its footer. The loading itself is in `useAttendee`, and reports
 * of the view go through `useViewReport`.
 */
import { StyleSheet, View } from 'react-native';
import { useAttendee } from '@/community/components/attendee/useAttendee';
import { useViewReport } from '@/community/components/attendee/useViewReport';
import { PersonFooter } from '@/community/components/PersonFooter';
import { PersonVesk } from '@/community/embeds/PersonVesk';
import { PersonPageButtons } from '@/community/embeds/person/PersonPageButtons';
import { backToCommunity } from '@/community/services/backToCommunity';
import { Spinner } from '@/components/loaders/Spinner';
import { ErrorBoundaryWithNavigation } from '@/components/screen/ErrorBoundaryWithNavigation';
import { ScreenWithCustomHardwareBack } from '@/components/screen/ScreenWithCustomHardwareBack';
import type { OfRoute } from '@/foundation/navigation/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { errors } from '@/foundation/texts';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = { attendeeId: number; goBack: () => void };

/**
 * Kept apart from the screen so that its hooks run beneath the error boundary. A boundary catches
 * what its children throw while rendering, not what its own parent throws.
 */
function Attendee({ attendeeId, goBack }: Props) {
  const { backgroundSkinColor: backgroundColor } = useTheme().colors;
  const ownId = useStoreSelector((state) => state.userProfile.userProfileData.id);
  // `person` is empty at first, so whatever follows must cope with that until the check below.
  const person = useAttendee({ attendeeId, onNobody: goBack });
  // Called before the early return, because hooks must run in the same order at every render. It
  // is therefore given the empty person too.
  const analyticsCallbacks = useViewReport(person);

  // The buttons are drawn along with the spinner, so the person can go back during a slow load.
  // Editing is off, as it isn't known yet whose page it is.
  if (!person) {
    return (
      <View style={[styles.loading, { backgroundColor }]}>
        <PersonPageButtons goBack={goBack} canEdit={false} />
        <Spinner loaderSize={{ width: 80, height: 80 }} />
      </View>
    );
  }
  // The footer takes other names than the record has: `targetId`, `firstName` and `lastName`.
  const { id: targetId, firstname, lastname, photoUrl, title, company } = person;
  return (
    <>
      <PersonVesk
        person={person}
        thumbnailUrl={photoUrl}
        website={person.website}
        linkedinUrl={person.linkedinUrl}
        twitterHandle={person.twitterHandle}
        aboutTitle={person.aboutTitle}
        analyticsCallbacks={analyticsCallbacks}
        isMe={targetId === ownId}
        goBack={goBack}
      />
      <PersonFooter
        person={{ targetId, firstName: firstname, lastName: lastname, photoUrl, title, company }}
      />
    </>
  );
}

/** The page of somebody in the event's community. Back leads there, wherever it was opened. */
export function AttendeePageVesk({ navigation, route }: OfRoute<'AttendeePage'>) {
  const dispatch = useStoreDispatch();
  // Goes through the store and not straight to `navigation.goBack`, since the target is the
  // community and not the screen before.
  const goBack = () => dispatch(backToCommunity(navigation));
  return (
    <ErrorBoundaryWithNavigation message={errors.generalError}>
      <ScreenWithCustomHardwareBack onBackPress={goBack}>
        <Attendee attendeeId={route.params.attendeeId} goBack={goBack} />
      </ScreenWithCustomHardwareBack>
    </ErrorBoundaryWithNavigation>
  );
}

const styles = StyleSheet.create({
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
