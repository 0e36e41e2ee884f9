import { useMemo } from 'react';
import {
  type EditorProps,
  ProfileEditor,
} from '@/community/components/profileEditor/ProfileEditor';
import { WaitForProfile } from '@/community/components/profileEditor/WaitForProfile';
import {
  userInterestsSelector,
  userMatchmakingProfileObjectSelector,
} from '@/community/matchmakingSelectors';
import { deriveDefaultValues } from '@/community/profileFields';
import { networkingProfileSchema } from '@/community/profileRules';
import { useGetAttributesQuery, useGetProfileQuery } from '@/community/services/profileService';
import { updateMatchmakingProfile } from '@/community/services/saveProfile';
import type { AttributeChange, ProfileFormField } from '@/community/types';
import { useHasNetworkingProfile } from '@/community/useHasNetworkingProfile';
import { FIELD_VISIBILITY } from '@/foundation/constants';
import { eventIdSelector } from '@/foundation/event/selectors';
import { featureFlagKeys, useFeatureFlag } from '@/foundation/flags/featureFlags';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { editProfile as texts } from '@/foundation/texts';
import snowplowTracking, { events } from '@/foundation/tracking/collector';
import { safeStringify } from '@/foundation/utilities/json';

const isInterests = ({ key }: { key: string }) => key === 'interests';

/** The fields of the open event, with what the person filled in. Undefined: not all is known. */
function useSections() {
  const eventId = useStoreSelector(eventIdSelector);
  const profile = useGetProfileQuery({ eventId });
  const definitions = useGetAttributesQuery({ eventId });
  const held = useStoreSelector(userMatchmakingProfileObjectSelector);
  const canHide = Boolean(useFeatureFlag(featureFlagKeys.attendeeNetworkingProfile));
  const hasContactExchange = useHasNetworkingProfile();
  const attributes = definitions.data?.attributes;
  const isKnown = Boolean(profile.data);

  const sections = useMemo(() => {
    if (!attributes || !isKnown) return undefined;
    const { publicProfile, contactExchange } = deriveDefaultValues(attributes, held);
    const drawn = (fields: ProfileFormField[]) =>
      fields.map((field) => ({
        ...field,
        allowHide: field.allowHide && canHide && !isInterests(field),
        visibility: isInterests(field) ? FIELD_VISIBILITY.public : field.visibility,
        type: field.type === 'checkboxselect' ? 'chips' : field.type,
        displayName: isInterests(field) ? '' : field.displayName, // the section says it
      }));
    const others = (fields: ProfileFormField[]) => drawn(fields.filter((one) => !isInterests(one)));
    return [
      { title: texts.publicProfile, fields: others(publicProfile) },
      {
        title: texts.interests, // in a section of their own, whoever may see them
        fields: drawn([...publicProfile, ...contactExchange].filter(isInterests)),
      },
      { title: texts.contactExchange, fields: hasContactExchange ? others(contactExchange) : [] },
    ];
  }, [attributes, isKnown, held, canHide, hasContactExchange]);

  const load = () => Promise.all([profile, definitions].map(({ refetch }) => refetch()));
  return { sections, load };
}

function trackSave(changed: AttributeChange[], interests: string[]) {
  const { COMMUNITY_PROFILE_SAVED } = events.USER_PROFILE;
  snowplowTracking.trackButtonClick({
    button_type: COMMUNITY_PROFILE_SAVED,
    action: COMMUNITY_PROFILE_SAVED,
    sub_category: events.EVENT_AREA.EVENT_COMMUNITY_VIEW,
    description: safeStringify({
      interestes_updated: changed.some(isInterests) ? 'Y' : 'N', // the collector knows it so
      interests_selected: interests.length,
      interests_listed: interests,
    }),
  });
}

/** The editor for the profile by which people are matched at an event. */
export function EditMatchmakingProfile(props: EditorProps) {
  const dispatch = useStoreDispatch();
  const { sections, load } = useSections();
  const interests = useStoreSelector(userInterestsSelector);
  if (!sections) return <WaitForProfile {...props} load={load} />;

  function save(changed: AttributeChange[]) {
    const { value = interests } = changed.find(isInterests) ?? {};
    trackSave(changed, Array.isArray(value) ? value : []);
    return dispatch(updateMatchmakingProfile(changed));
  }
  return (
    <ProfileEditor {...props} sections={sections} schemaOf={networkingProfileSchema} save={save} />
  );
}
