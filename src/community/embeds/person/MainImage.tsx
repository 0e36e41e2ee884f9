import type { ShownPerson } from '@/community/embeds/person/types';
import { usePictureSize } from '@/community/embeds/person/usePictureSize';
import { Avatar } from '@/components/avatars/Avatar';
import { useHighQualityImageUrl } from '@/foundation/hooks/useHighQualityImageUrl';

type Props = { person?: ShownPerson | null; thumbnailUrl?: string | null };

/** A person's picture, as wide as the screen. */
export function MainImage({ person, thumbnailUrl }: Props) {
  const { width, height } = usePictureSize();
  return (
    <Avatar
      imageUrl={useHighQualityImageUrl(thumbnailUrl ?? undefined, width)}
      firstName={person?.firstname}
      lastName={person?.lastname}
      size={width}
      radius={0}
      style={{ height }}
    />
  );
}
