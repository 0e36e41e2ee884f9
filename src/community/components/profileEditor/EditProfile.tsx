import { createSelector } from '@reduxjs/toolkit';
import {
  type EditorProps,
  ProfileEditor,
} from '@/community/components/profileEditor/ProfileEditor';
import { WaitForProfile } from '@/community/components/profileEditor/WaitForProfile';
import { countries } from '@/community/profileFields';
import { editProfileSchema } from '@/community/profileRules';
import { getUserProfileData, getVenueUserProfileDetails } from '@/community/services/readProfile';
import { submitEditProfile } from '@/community/services/saveProfile';
import type { EditProfileValues, ProfileFormField } from '@/community/types';
import { eventIdSelector, getIsVenueEnabled } from '@/foundation/event/selectors';
import type { RootState } from '@/foundation/store/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { editProfile as texts } from '@/foundation/texts';

type Field = Pick<ProfileFormField, 'type' | 'displayName' | 'maxLength' | 'values'> & {
  key: keyof EditProfileValues | 'primaryEmail';
};

const fields: Field[] = [
  { key: 'firstName', type: 'text', displayName: texts.firstName, maxLength: 50 },
  { key: 'lastName', type: 'text', displayName: texts.lastName, maxLength: 50 },
  { key: 'title', type: 'text', displayName: texts.jobTitle, maxLength: 150 },
  { key: 'company', type: 'text', displayName: texts.company, maxLength: 150 },
  { key: 'web', type: 'url', displayName: texts.webSite, maxLength: 255 },
  { key: 'twitterHandle', type: 'text', displayName: texts.twitterHandle, maxLength: 255 },
  { key: 'linkedinId', type: 'url', displayName: texts.linkedinProfile, maxLength: 255 },
  { key: 'primaryEmail', type: 'text', displayName: texts.primaryEmail },
  { key: 'summary', type: 'textarea', displayName: texts.tellUsMore },
  { key: 'country', type: 'list', displayName: texts.country, values: countries },
];
const AT_VENUES = ['twitterHandle', 'linkedinId'];

/** With what the event's people directory knows, where there is one, else with the account. */
const sectionsSelector = createSelector(
  [
    getIsVenueEnabled,
    (state: RootState) => state.userProfile.userVenueProfile,
    (state: RootState) => state.userProfile.userProfileData,
  ],
  (isVenue, entry, account) => {
    const { primaryEmail } = account;
    const held: Partial<Record<Field['key'], string>> = isVenue ? entry : account;
    const shown = fields
      .filter(({ key }) => isVenue || !AT_VENUES.includes(key))
      .map((field) => ({
        ...field,
        value: (field.key === 'primaryEmail' ? primaryEmail : held[field.key]) ?? '',
        allowHide: false,
        editAvailable: field.key !== 'primaryEmail',
      }));
    return [{ fields: shown }];
  },
);

/** The editor for a set of fields that is the same everywhere. */
export function EditProfile(props: EditorProps) {
  const dispatch = useStoreDispatch();
  const eventId = useStoreSelector(eventIdSelector);
  const isVenue = useStoreSelector(getIsVenueEnabled);
  const sections = useStoreSelector(sectionsSelector);
  const isKnown = useStoreSelector(({ userProfile }) =>
    Boolean(isVenue ? userProfile.userVenueProfile.userProfileId : userProfile.userProfileData.id),
  );
  if (!isKnown) {
    const load = isVenue ? getVenueUserProfileDetails(eventId) : getUserProfileData();
    return <WaitForProfile {...props} load={() => dispatch(load)} />;
  }
  return (
    <ProfileEditor
      {...props}
      sections={sections}
      schemaOf={editProfileSchema}
      save={(changed) => {
        // Who may see a field is chosen in another editor, which shares the drafts.
        const values = changed.filter(({ value }) => value !== undefined);
        const change = Object.fromEntries(values.map(({ key, value }) => [key, value]));
        return dispatch(submitEditProfile(change));
      }}
    />
  );
}
