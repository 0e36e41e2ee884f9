import { type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import { DefaultAvatar } from '@/components/avatars/DefaultAvatar';
import { IconBadge, type IconBadgeProps } from '@/components/avatars/IconBadge';
import { usePicture } from '@/components/avatars/usePicture';
import { Spinner } from '@/components/loaders/Spinner';
import { Picture } from '@/components/pictures/Picture';
import { DEFAULT_AVATAR_COLOR } from '@/foundation/theme/colors';
import { AVATAR_IMAGE_SIZE, BADGE_SIZE } from '@/foundation/theme/sizes';
import { concatFirstAndLastNames } from '@/foundation/utilities/names';

type Props = {
  imageUrl?: string | null;
  firstName?: string | null;
  lastName?: string | null;
  badge?: IconBadgeProps;
  isSaving?: boolean;
  /** A `width` in it sets the size. */
  style?: StyleProp<ImageStyle>;
};

/** A person's picture or, without one, their initials. */
export function Avatar({ imageUrl, firstName, lastName, badge, isSaving = false, style }: Props) {
  const picture = usePicture(imageUrl);
  const { width, borderRadius } = StyleSheet.flatten(style) ?? {};
  const size = typeof width === 'number' ? width : AVATAR_IMAGE_SIZE;
  const name = concatFirstAndLastNames(firstName, lastName);

  return (
    <View {...(name && { role: 'img', 'aria-label': name })}>
      {picture ? (
        <Picture {...picture} style={[styles.picture, style]} />
      ) : (
        <DefaultAvatar firstName={firstName} lastName={lastName} size={size} style={style} />
      )}
      {isSaving ? (
        <View
          style={[
            styles.saving,
            {
              width: size,
              height: size,
              borderRadius: borderRadius ?? size / 2,
              // Initials would show through the spinner.
              backgroundColor: picture ? 'rgba(0, 0, 0, 0.4)' : DEFAULT_AVATAR_COLOR,
            },
          ]}
        >
          <Spinner
            white={Boolean(picture)}
            loaderSize={{ width: 0.4 * size, height: 0.4 * size }}
          />
        </View>
      ) : null}
      {badge ? <IconBadge {...badge} style={styles.badge} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: {
    width: AVATAR_IMAGE_SIZE,
    height: AVATAR_IMAGE_SIZE,
    borderRadius: AVATAR_IMAGE_SIZE / 2,
  },
  saving: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
  badge: { position: 'absolute', left: 0, top: AVATAR_IMAGE_SIZE - BADGE_SIZE },
});
