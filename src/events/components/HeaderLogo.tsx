import { Image, StyleSheet } from 'react-native';
import { getEvent } from '@/foundation/event/selectors';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { HEADER_BUTTONS_CONTAINER_HEIGHT, MAX_HEADER_LOGO_WIDTH } from '@/foundation/theme/sizes';

/** The open event's own logo. */
export function HeaderLogo() {
  const { headerLogoUrl, name } = useStoreSelector(getEvent);
  if (!headerLogoUrl) return null;
  return (
    <Image source={{ uri: headerLogoUrl }} alt={name} resizeMode="contain" style={styles.logo} />
  );
}

const styles = StyleSheet.create({
  logo: { width: MAX_HEADER_LOGO_WIDTH, height: HEADER_BUTTONS_CONTAINER_HEIGHT - 12 },
});
