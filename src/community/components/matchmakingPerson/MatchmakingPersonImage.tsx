import { StyleSheet, View } from 'react-native';
import { PersonPageButtons } from '@/community/embeds/person/PersonPageButtons';
import { usePictureSize } from '@/community/embeds/person/usePictureSize';
import { Avatar } from '@/components/avatars/Avatar';
import { useImageAspectRatio } from '@/foundation/hooks/useImageAspectRatio';
import { useAppNavigation } from '@/foundation/navigation/hooks';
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
  const wholeHeight = useImageAspectRatio(image, width, DEFAULT_HEIGHT);
  // The buttons lie on it, and the name stands below it on the same screen.
  const height = Math.min(Math.max(wholeHeight, DEFAULT_HEIGHT), 1.25 * width);
  return (
    <View style={styles.box}>
      <Avatar
        imageUrl={image}
        firstName={firstName}
        lastName={lastName}
        size={width}
        radius={CARD_BORDER_BANNER.borderRadius as number}
        style={{ height }}
      />
      <PersonPageButtons goBack={goBack ?? navigation.goBack} canEdit={isUser} top={18} />
    </View>
  );
}

const styles = StyleSheet.create({ box: { alignSelf: 'center' } });
