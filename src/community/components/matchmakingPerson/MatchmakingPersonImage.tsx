import { StyleSheet, View } from 'react-native';
import { PersonPageButtons } from '@/community/embeds/person/PersonPageButtons';
import { usePictureSize } from '@/community/embeds/person/usePictureSize';
import { Avatar } from '@/components/avatars/Avatar';
import { usePicture } from '@/components/avatars/usePicture';
import { BACKDROP, Picture } from '@/components/pictures/Picture';
import { useImageAspectRatio } from '@/foundation/hooks/useImageAspectRatio';
import { useAppNavigation } from '@/foundation/navigation/hooks';
import { DEFAULT_AVATAR_COLOR } from '@/foundation/theme/colors';
import { withOpacity } from '@/foundation/theme/colorTools';
import { CARD_BORDER_BANNER, HORIZONTAL_SCREEN_MARGIN_CURRENT } from '@/foundation/theme/sizes';

type Props = {
  image?: string;
  firstName?: string;
  lastName?: string;
  /** One screen back when left out. */
  goBack?: () => void;
  /** The signed-in person looks at their own page. */
  isUser?: boolean;
};

const DEFAULT_HEIGHT = 220;

/** Somebody's whole picture, or their initials, with the buttons of their page. */
export function MatchmakingPersonImage({
  image,
  firstName,
  lastName,
  goBack,
  isUser = false,
}: Props) {
  const navigation = useAppNavigation();
  const width = usePictureSize().width - 1.5 * HORIZONTAL_SCREEN_MARGIN_CURRENT;
  const height = useImageAspectRatio(image, width, DEFAULT_HEIGHT);
  const picture = usePicture(image);
  return (
    <View style={[styles.box, { width, height: picture ? height : DEFAULT_HEIGHT }]}>
      {picture ? (
        <Picture {...picture} alt="attendee-profile-image" style={BACKDROP} />
      ) : (
        <Avatar firstName={firstName} lastName={lastName} style={styles.avatar} />
      )}
      <PersonPageButtons goBack={goBack ?? navigation.goBack} canEdit={isUser} top={18} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    ...CARD_BORDER_BANNER,
    overflow: 'hidden',
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: withOpacity(DEFAULT_AVATAR_COLOR, 0.15),
  },
  avatar: { width: 120, height: 120, borderRadius: 60 },
});
