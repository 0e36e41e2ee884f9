import { createSelector } from '@reduxjs/toolkit';
import {
  type EditorProps,
  ProfileEditor,
} from '@/community/components/profileEditor/ProfileEditor';
import { WaitForProfile } from '@/community/components/profileEditor/WaitForProfile';
import { userNetworkingProfileSelector } from '@/community/networkingSelectors';
import { networkingProfileSchema } from '@/community/profileRules';
import { getUserNetworkingProfileAction } from '@/community/services/readProfile';
import { updateUserNetworkingProfileAction } from '@/community/services/saveProfile';
import { eventIdSelector } from '@/foundation/event/selectors';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { editProfile as texts } from '@/foundation/texts';

const sectionsSelector = createSelector(
  [userNetworkingProfileSelector],
  ({ publicProfile, contactExchange }) => [
    { title: texts.publicProfile, fields: publicProfile },
    { title: texts.contactExchange, fields: contactExchange },
  ],
);

/** The editor for the fields that an organiser defined for the networking at an event. */
export function EditNetworkingProfile(props: EditorProps) {
  const dispatch = useStoreDispatch();
  const eventId = useStoreSelector(eventIdSelector);
  const sections = useStoreSelector(sectionsSelector);
  if (sections.every(({ fields }) => fields.length === 0)) {
    const load = getUserNetworkingProfileAction(eventId);
    return <WaitForProfile {...props} load={() => dispatch(load)} />;
  }
  return (
    <ProfileEditor
      {...props}
      sections={sections}
      schemaOf={networkingProfileSchema}
      save={(changed) => dispatch(updateUserNetworkingProfileAction(changed))}
    />
  );
}
