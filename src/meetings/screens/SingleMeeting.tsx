/*
 * Shows one meeting, found from the route, with its people, details and possible answers.
 * SingleMeeting looks the meeting up and chooses between the meeting, a spinner and a text that it
 * is invalid. KnownMeeting works out the kind of meeting and whether it conflicts, and passes both
 * on to the header, details and buttons. The two share the navigation header: KnownMeeting fills
 * it, and SingleMeeting empties it when no meeting is left. Rescheduling opens NewMeeting, and
 * once its invitation is sent, the handler from useRetireMeeting is called for the present one.
 */
import { useEffect, useLayoutEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/PressArea';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { Spinner } from '@/components/loaders/Spinner';
import { ErrorBoundaryWithNavigation } from '@/components/screen/ErrorBoundaryWithNavigation';
import { Text } from '@/components/text/Text';
import { PUSH_DEEP_LINK, SCHEDULE_ITEM_PROPERTIES } from '@/foundation/constants';
import { clearDeepLinkData } from '@/foundation/deepLink/actions';
import { eventIdSelector, getEvent } from '@/foundation/event/selectors';
import { featureFlagKeys, useFeatureFlag } from '@/foundation/flags/featureFlags';
import type { OfRoute, OfScreen } from '@/foundation/navigation/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { errors, singleMeeting as texts } from '@/foundation/texts';
import { CARD_BORDER_CURRENT } from '@/foundation/theme/sizes';
import { T61 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { badgeOf } from '@/meetings/components/meeting/badges';
import { MeetingActionButtons } from '@/meetings/components/meeting/MeetingActionButtons';
import { MeetingDetails } from '@/meetings/components/meeting/MeetingDetails';
import { MeetingHeader } from '@/meetings/components/meeting/MeetingHeader';
import { useMeeting } from '@/meetings/components/meeting/useMeeting';
import { useMeetingView } from '@/meetings/components/meeting/useMeetingView';
import { useRetireMeeting } from '@/meetings/components/meeting/useRetireMeeting';
import { NewMeeting } from '@/meetings/embeds/NewMeeting';
import type { TimedMeeting } from '@/meetings/types';
import { useIsInConflict } from '@/meetings/useIsInConflict';
import { useMeetingData } from '@/meetings/useMeetingData';
import { openVenueChat } from '@/messaging/actions';
import { SystemButtons } from '@/platform/systemButtons';

/**
 * The type of a meeting is compared with PENDING_GUEST by identity below, so it has to be this
 * very object and not a copy.
 */
const { PENDING_GUEST, PENDING_HOST } = SCHEDULE_ITEM_PROPERTIES;

/** A known meeting: with whom, when and where it is, and what the person can answer. */
function KnownMeeting({ meeting, navigation }: OfScreen & { meeting: TimedMeeting }) {
  const { backgroundCardsColor: backgroundColor } = useTheme().colors;
  const dispatch = useStoreDispatch();
  const { id: eventId, timezone } = useStoreSelector(getEvent);
  const hasMatchmaking = useFeatureFlag(featureFlagKeys.hasMatchmakingEnabled);
  const { participant, location, type } = useMeetingData(meeting, true);
  // Does nothing while the other participant is unknown. The header button is disabled for the
  // same case.
  const openChat = () => participant && dispatch(openVenueChat(participant));
  const retire = useRetireMeeting({ meeting, type, navigation });
  // Set by the action buttons and cleared when NewMeeting is dismissed.
  const [isRescheduling, setIsRescheduling] = useState(false);
  // Can be undefined, which isn't the same as false: the action buttons get isKnown only once this
  // has a value and the participant is there.
  const isConflicting = useIsInConflict(meeting);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new opener is no new header
  useLayoutEffect(() => {
    // A layout effect, so that the title and button are in place before the screen is painted.
    // Kinds other than the two pending ones have no entry and take the title of a scheduled
    // meeting.
    const titles = {
      [PENDING_GUEST.type]: texts.pendingInviteTitle,
      [PENDING_HOST.type]: texts.pendingResponseTitle,
    } as Record<string, string>;
    // Options are merged into the earlier ones, so headerRight is set to undefined outright. Left
    // out, the chat button would stay after an invitation has been accepted.
    navigation.setOptions({
      title: titles[type.type] ?? texts.scheduledMeetingTitle,
      headerRight:
        type === PENDING_GUEST
          ? () => (
              <TertiaryButtonVesk
                name="chat-3-line-vesk"
                marginRight={0}
                disabled={!participant}
                onPress={openChat}
              />
            )
          : undefined,
    });
  }, [navigation, type, participant]);

  function goToAttendeePage() {
    // The press area is disabled without a participant as well; this check also lets the compiler
    // treat the participant as present below.
    if (!participant) return;
    const { userProfileId, contactId } = participant;
    // The flag decides which profile screen opens. The two take different parameters: the
    // matchmaking one wants the contact's id too, the other takes the profile id under the name
    // attendeeId.
    if (hasMatchmaking) {
      navigation.navigate('MatchmakingAttendeeScreen', { userProfileId, contactId });
    } else {
      navigation.navigate('AttendeePage', { attendeeId: userProfileId });
    }
  }

  // NewMeeting is mounted as soon as a conflict is known, though it stays invisible until the
  // person chooses to reschedule; without a conflict it mounts at that choice. Its guest's id is
  // set after the spread, so the profile id replaces any id the participant already has. In the
  // same way the details get the location from useMeetingData in place of the meeting's own.
  return (
    <ScrollView>
      <PressArea
        disabled={!participant || participant.isHidden}
        onPress={goToAttendeePage}
        style={styles.header}
      >
        <MeetingHeader
          participant={participant}
          intro={meeting.intro}
          type={type}
          badge={badgeOf(type, isConflicting)}
        />
      </PressArea>
      <View style={[styles.card, { backgroundColor }]}>
        <MeetingDetails
          type={type}
          meeting={{ ...meeting, location, isConflicting }}
          timeZone={timezone ?? ''}
        />
        <MeetingActionButtons
          type={type}
          isConflicting={isConflicting}
          openNewMeeting={() => setIsRescheduling(true)}
          meeting={meeting}
          isKnown={participant !== undefined && isConflicting !== undefined}
          openChat={openChat}
        />
      </View>
      {(isConflicting || isRescheduling) && participant ? (
        <NewMeeting
          isReschedule
          visible={isRescheduling}
          onDismiss={() => setIsRescheduling(false)}
          guestAttendee={{ ...participant, id: participant.userProfileId }}
          eventId={eventId}
          openChat={openChat}
          onInviteSent={retire}
        />
      ) : null}
      <SystemButtons />
    </ScrollView>
  );
}

/** One meeting with somebody, or the invitation to one. */
export function SingleMeeting({ navigation, route }: OfRoute<'SingleMeeting'>) {
  const dispatch = useStoreDispatch();
  const { mainTextColor } = useTheme().colors;
  const eventId = useStoreSelector(eventIdSelector);
  const { meeting, isLoading } = useMeeting(route);
  useMeetingView(meeting, route.params);

  // Placed here and not in KnownMeeting, so that the push data is cleared even if the meeting
  // can't be found. It runs again if another event is opened.
  useEffect(() => {
    dispatch(clearDeepLinkData(PUSH_DEEP_LINK, eventId));
  }, [dispatch, eventId]);

  // A message can put another meeting in the place of the one shown.
  const isMissing = !meeting;
  // Header options outlive the component that set them, so without this the title and chat button
  // of the former meeting would stay above the spinner or the text. Depending on the boolean alone
  // keeps it from running at each new meeting object.
  useEffect(() => {
    if (isMissing) navigation.setOptions({ title: '', headerRight: undefined });
  }, [navigation, isMissing]);

  // The key makes a new KnownMeeting for each id. Without it, an open reschedule form would carry
  // over from one meeting to the next.
  if (meeting) {
    return (
      <ErrorBoundaryWithNavigation message={errors.generalError}>
        <KnownMeeting key={meeting.id} meeting={meeting} navigation={navigation} />
      </ErrorBoundaryWithNavigation>
    );
  }
  // Here there is no meeting. The text that it is invalid waits until loading has ended, so it
  // doesn't flash up during a slow answer.
  return (
    <View style={styles.middle}>
      {isLoading ? (
        <Spinner loaderSize={{ width: 40, height: 40 }} />
      ) : (
        <Text style={[T61, styles.missing, { color: mainTextColor }]}>{texts.invalidMeeting}</Text>
      )}
    </View>
  );
}

/**
 * The negative offset draws the outline of the focused header inside its edges.
 */
const styles = StyleSheet.create({
  header: { outlineOffset: -2 },
  card: { ...CARD_BORDER_CURRENT, marginHorizontal: 16, marginBottom: 24, padding: 16 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32 },
  missing: { textAlign: 'center' },
});
