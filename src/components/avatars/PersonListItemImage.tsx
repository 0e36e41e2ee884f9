import { Avatar } from '@/components/avatars/Avatar';
import { type Person, type PersonType, personTypes } from '@/components/avatars/types';
import {
  ATTENDEE_THUMB_SIZE,
  SECONDARY_BORDER_RADIUS,
  SPEAKER_THUMB_SIZE,
} from '@/foundation/theme/sizes';

const shapes = {
  [personTypes.ATTENDEE]: { size: ATTENDEE_THUMB_SIZE },
  [personTypes.SPEAKER]: {
    size: SPEAKER_THUMB_SIZE,
    radius: SECONDARY_BORDER_RADIUS.borderRadius as number,
  },
};

type Props = { person: Person; type?: PersonType };

/** A person's small picture: round for attendees, square for speakers. */
export const PersonListItemImage = ({ person, type = personTypes.ATTENDEE }: Props) => (
  <Avatar
    imageUrl={person.thumbnailSet?.medium || person.thumbnailUrl}
    firstName={person.firstname}
    lastName={person.lastname}
    {...shapes[type]}
  />
);
