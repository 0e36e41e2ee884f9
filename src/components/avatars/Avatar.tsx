import { StyleSheet, View } from 'react-native';
import { DefaultAvatar, type DefaultAvatarProps } from '@/components/avatars/DefaultAvatar';
import { IconBadge, type IconBadgeProps } from '@/components/avatars/IconBadge';
import { Spinner } from '@/components/loaders/Spinner';
import { DEFAULT_AVATAR_COLOR } from '@/foundation/theme/colors';
import { AVATAR_IMAGE_SIZE, BADGE_SIZE } from '@/foundation/theme/sizes';

type Props = DefaultAvatarProps & { badge?: IconBadgeProps; isSaving?: boolean };

/**
 * A person, wherever the app shows one. Says nothing to a screen reader: their name stands beside
 * it, or on the button around it.
 */
export function Avatar({ badge, isSaving = false, ...person }: Props) {
  const { imageUrl, size = AVATAR_IMAGE_SIZE } = person;
  const face = <DefaultAvatar {...person} size={size} />;
  if (!badge && !isSaving) return face;
  const circle = { width: size, height: size, borderRadius: size / 2 };
  // Initials would show through the spinner.
  const backgroundColor = imageUrl ? 'rgba(0, 0, 0, 0.4)' : DEFAULT_AVATAR_COLOR;
  return (
    <View>
      {face}
      {isSaving ? (
        <View style={[styles.saving, circle, { backgroundColor }]}>
          <Spinner
            white={Boolean(imageUrl)}
            loaderSize={{ width: 0.4 * size, height: 0.4 * size }}
          />
        </View>
      ) : null}
      {badge ? <IconBadge {...badge} style={styles.badge} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  saving: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
  badge: { position: 'absolute', left: 0, top: AVATAR_IMAGE_SIZE - BADGE_SIZE },
});
