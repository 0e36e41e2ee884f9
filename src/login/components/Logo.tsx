/*
 * Chooses the sign at the top of the login page. In an organiser's app it is their picture from
 * the store, with the app's name in its place once loading fails. Otherwise it is the app's own
 * icon, which gets a label for screen readers.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/text/Text';
import { AppConfig } from '@/foundation/configuration/appConfig';
import { WhiteLabelConfig } from '@/foundation/configuration/whiteLabelConfig';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { LOGIN_TITLE_COLOR } from '@/foundation/theme/colors';
import { BRAND_LOGO_SIZE } from '@/foundation/theme/sizes';
import { T30 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

/** The organiser's picture, or their app's name when it doesn't come. */
function GroupLogo({ picture }: { picture: string }) {
  // Once set, it stays set for as long as this component is mounted.
  const [hasFailed, setHasFailed] = useState(false);
  const { mainTitleColor: color } = useTheme().colors;
  if (hasFailed) return <Text style={[T30, { color }]}>{AppConfig.appName}</Text>;
  return (
    <Picture
      source={picture}
      alt={AppConfig.appName}
      fit="contain"
      style={styles.picture}
      onError={() => setHasFailed(true)}
    />
  );
}

/** Whose app this is. An organiser without a picture shows none. */
export function Logo() {
  const picture = useStoreSelector((state) => state.eventGroupConfig.mainIcon);
  // The key ties the component to its picture: when the store gets another one, a new component
  // starts with hasFailed at false. Without the key, one failed picture would keep the name on
  // show for the next.
  if (WhiteLabelConfig.isWL) return picture ? <GroupLogo key={picture} picture={picture} /> : null;
  return (
    <View role="img" aria-label={AppConfig.appName}>
      <CustomIcon name="Tarvolo" size={44} color={LOGIN_TITLE_COLOR} />
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: BRAND_LOGO_SIZE.maxWidth, height: BRAND_LOGO_SIZE.maxHeight },
});
