/*
 * Lays out the time, place and introduction fields with a send button below. The values live in
 * the parent and change through partial updates, while this form holds which field is open. A pick
 * in one field opens or focuses the next. What is checked and sent is a completed copy of the
 * values, in which the place may be filled in.
 */
import { useRef, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, type TextInput, View } from 'react-native';
import { PrimaryAccessibilityButton } from '@/components/buttons/PrimaryAccessibilityButton';
import { Divider } from '@/components/lists/Divider';
import { getEvent } from '@/foundation/event/selectors';
import { featureFlagKeys, useFeatureFlag } from '@/foundation/flags/featureFlags';
import { useOrientationChange } from '@/foundation/hooks/useOrientationChange';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { newMeeting } from '@/foundation/texts';
import { STICKY_BAR_BUTTON_WIDTH_COEFFICIENT } from '@/foundation/theme/sizes';
import { MeetingIntroInput } from '@/meetings/components/newMeeting/MeetingIntroInput';
import { MeetingLocationPicker } from '@/meetings/components/newMeeting/MeetingLocationPicker';
import { MeetingTimeField } from '@/meetings/components/newMeeting/MeetingTimeField';
import { NewMeetingInput } from '@/meetings/components/newMeeting/NewMeetingInput';
import { type NewMeetingValues, transformRequestData } from '@/meetings/newMeetingRequest';
import { useGetMeetingLocationsQuery } from '@/meetings/services/meetingsApi';
import type { Guest } from '@/meetings/types';

/** The event's own places. None: the person names one. */
function useLocations(eventId: number) {
  const hasLocationsList = Boolean(useFeatureFlag(featureFlagKeys.hasLocationsList));
  // The flag being off skips the request, and the hook then returns an empty list, which makes the
  // form show a text input for the place.
  const { currentData } = useGetMeetingLocationsQuery(
    { eventId },
    { skip: !hasLocationsList, refetchOnMountOrArgChange: true },
  );
  return (hasLocationsList && currentData) || [];
}

type Props = {
  eventId: number;
  guestAttendee: Guest;
  values: NewMeetingValues;
  onChange: (changes: Partial<NewMeetingValues>) => void;
  onSend: (values: NewMeetingValues) => void;
  isSending: boolean;
  openChat: () => void;
};

/** When, where and why. One field is open at a time, and leads to the next. */
export function NewMeetingForm({
  eventId,
  guestAttendee,
  values,
  onChange,
  onSend,
  isSending,
  openChat,
}: Props) {
  const { SCREEN_WIDTH } = useOrientationChange();
  const { timezone } = useStoreSelector(getEvent);
  const locations = useLocations(eventId);
  // One value for the three fields, so opening one closes the others. The form begins with the
  // times open, and null means that all are closed.
  const [open, setOpen] = useState<'time' | 'place' | 'intro' | null>('time');
  // Of places and place one is mounted at a time, depending on hasList; the other ref is null.
  const places = useRef<View>(null);
  const place = useRef<TextInput>(null);
  const intro = useRef<TextInput>(null);

  /** Who has begun to name a place goes on, though the list comes after all. */
  const hasList = locations.length > 0 && !values.physicalLocation;
  // Picks the first place when none was chosen, without writing it to the parent. With places 7
  // and 9 and no choice, locationId is 7. Once a place has been typed, or when there is no list,
  // it is undefined. The button's check and onSend both use this copy, so they judge and send the
  // same thing.
  const complete = {
    ...values,
    locationId: hasList ? (values.locationId ?? locations[0].id) : undefined,
  };

  // The pickers need no keyboard, so it is put away before one opens or closes. Text fields don't
  // come through here: they open by gaining focus.
  function toggle(field: 'time' | 'place') {
    Keyboard.dismiss();
    setOpen(open === field ? null : field);
  }

  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.form}>
        {/* A finger here moves what it touches, not the sheet. */}
        <View onStartShouldSetResponder={() => true}>
          <MeetingTimeField
            value={values.selectedTime}
            eventId={eventId}
            guestAttendee={guestAttendee}
            eventTimeZone={timezone ?? ''}
            isExpanded={open === 'time'}
            onToggle={() => toggle('time')}
            onChange={(selectedTime) => {
              onChange({ selectedTime });
              // Needed for the list, because focusing a picker field doesn't expand it. The text
              // input would also set this from its own onFocus.
              setOpen('place');
              (hasList ? places : place).current?.focus();
            }}
            openChat={openChat}
          />
          <Divider />
          {hasList ? (
            <MeetingLocationPicker
              ref={places}
              value={complete.locationId}
              locations={locations}
              isExpanded={open === 'place'}
              onToggle={() => toggle('place')}
              onChange={(locationId) => {
                onChange({ locationId });
                // The introduction's onFocus sets the open field to 'intro', which closes the list
                // of places. That is why setOpen isn't called here.
                intro.current?.focus();
              }}
            />
          ) : (
            <NewMeetingInput
              ref={place}
              name="physicalLocation"
              iconName="map-pin-2-line"
              placeholder={newMeeting.locationInputPlaceholder}
              maxLength={50}
              returnKeyType="next"
              submitBehavior="submit"
              onSubmitEditing={() => intro.current?.focus()}
              onFocus={() => setOpen('place')}
              value={values.physicalLocation}
              onChangeText={(physicalLocation) => onChange({ physicalLocation })}
            />
          )}
          <Divider />
          <MeetingIntroInput
            ref={intro}
            value={values.intro}
            isExpanded={open === 'intro'}
            onFocus={() => setOpen('intro')}
            onChange={(text) => onChange({ intro: text })}
            selectGreeting={(text) => {
              // The greeting replaces the whole text and is not added to what was typed.
              onChange({ intro: text });
              // Folds the greetings away after a pick. Clearing the text or focusing the input
              // again brings them back.
              setOpen(null);
            }}
          />
          <Divider />
        </View>
      </ScrollView>
      <PrimaryAccessibilityButton
        text={newMeeting.invitationButton}
        isLoading={isSending}
        disabled={isSending || !transformRequestData(guestAttendee.id, complete)}
        onPress={() => onSend(complete)}
        style={[styles.send, { width: STICKY_BAR_BUTTON_WIDTH_COEFFICIENT * SCREEN_WIDTH }]}
      />
    </>
  );
}

const styles = StyleSheet.create({
  form: { flex: 1 },
  send: { alignSelf: 'center', marginTop: 8, marginBottom: 16 },
});
