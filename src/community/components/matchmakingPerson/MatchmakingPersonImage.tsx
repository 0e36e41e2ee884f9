import { StyleSheet, View } from 'react-native';
import { PersonPageButtons } from '@/community/embeds/person/PersonPageButtons';
import { usePictureSize } from '@/community/embeds/person/usePictureSize';
import { Avatar } from '@/components/avatars/Avatar';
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
const RADIUS = CARD_BORDER_BANNER.borderRadius as number;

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
  const person = { imageUrl: image, firstName, lastName };
  return (
    <View style={styles.box}>
      {image ? (
        <View role="img" aria-label="attendee-profile-image">
          <Avatar {...person} size={width} radius={RADIUS} style={{ height }} />
        </View>
      ) : (
        <View style={[styles.tint, { width, height }]}>
          <Avatar {...person} size={120} />
        </View>
      )}
      <PersonPageButtons
        goBack={goBack ?? navigation.goBack}
        canEdit={isUser}
        canClose={false}
        top={18}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignSelf: 'center' },
  tint: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIUS,
    backgroundColor: withOpacity(DEFAULT_AVATAR_COLOR, 0.15),
  },
});
