import { PersonVesk, types } from '@/community/embeds/PersonVesk';
import { personSelector } from '@/community/selectors';
import { ScreenWithCustomHardwareBack } from '@/components/screen/ScreenWithCustomHardwareBack';
import { useEventId } from '@/foundation/event/selectors';
import type { OfScreen } from '@/foundation/navigation/types';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { userProfile } from '@/foundation/texts';

/** Outside an event, `goBack` leads into the open one. */
export function UserProfileVesk({
  navigation,
  goBack = navigation.goBack,
}: OfScreen & { goBack?: () => void }) {
  const person = useStoreSelector(personSelector);
  const eventId = useEventId();
  return (
    <ScreenWithCustomHardwareBack onBackPress={() => goBack()}>
      <PersonVesk
        isMe
        type={types.USER_PROFILE}
        person={person}
        thumbnailUrl={person?.photoUrl}
        aboutTitle={userProfile.about}
        eventId={eventId}
        goBack={goBack}
      />
    </ScreenWithCustomHardwareBack>
  );
}
