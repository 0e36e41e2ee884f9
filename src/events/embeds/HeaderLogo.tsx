import { StyleSheet } from 'react-native';
import { Picture } from '@/components/pictures/Picture';
import { useEventPictureHeight } from '@/events/home/useEventPictureHeight';
import { getEvent } from '@/foundation/event/selectors';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { HEADER_BUTTONS_CONTAINER_HEIGHT, MAX_HEADER_LOGO_WIDTH } from '@/foundation/theme/sizes';

const MAX_HEIGHT = HEADER_BUTTONS_CONTAINER_HEIGHT - 12;

/** The open event's own logo, whole. */
export function HeaderLogo() {
  const { headerLogoUrl, name } = useStoreSelector(getEvent);
  const fullHeight = useEventPictureHeight(
    headerLogoUrl,
    MAX_HEADER_LOGO_WIDTH,
    MAX_HEADER_LOGO_WIDTH,
  );
  if (!headerLogoUrl) return null;
  const height = Math.min(fullHeight, MAX_HEIGHT);
  const width = (MAX_HEADER_LOGO_WIDTH * height) / fullHeight;
  return <Picture source={headerLogoUrl} alt={name} style={[styles.logo, { width, height }]} />;
}

const styles = StyleSheet.create({ logo: { borderRadius: 4 } });
