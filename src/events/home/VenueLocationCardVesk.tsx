import { StyleSheet, View } from 'react-native';
import { CopyButton } from '@/components/buttons/CopyButton';
import { Text } from '@/components/text/Text';
import { TitleRow } from '@/events/home/TitleRow';
import { useCardWidth } from '@/events/home/useCardWidth';
import type { Event } from '@/events/types';
import { AppConfig } from '@/foundation/configuration/appConfig';
import { onError } from '@/foundation/errors/onError';
import { eventHome } from '@/foundation/texts';
import { MAP_HEIGHT_CURRENT, MEDIUM_SMALL_BORDER } from '@/foundation/theme/sizes';
import { T71_MEDIUM } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { validateString } from '@/foundation/utilities/validateString';
import { links } from '@/platform/links';
import { PlaceMap } from '@/platform/map';

const joined = (...parts: (string | undefined)[]) => parts.filter(Boolean).join(', ');

/** Where the event takes place, and how to get there. */
export function VenueLocationCardVesk({ event: { venue } }: { event: Event }) {
  const { colors, colorMode } = useTheme();
  const width = useCardWidth();
  if (!venue || ![venue.latitude, venue.longitude, venue.displayAddress].every(validateString)) {
    return null;
  }
  const { name, city, address1, address2, displayAddress = '' } = venue;
  const { lat, lon } = venue.location ?? { lat: venue.latitude, lon: venue.longitude };
  const [latitude, longitude] = [Number(lat), Number(lon)];
  const showDirections = () =>
    links
      .open(`${AppConfig.mapsService}/?daddr=${latitude},${longitude}`)
      .catch((error) => onError({ error }));

  return (
    <View style={styles.card}>
      <TitleRow
        title={eventHome.venueLocation}
        action={eventHome.directions}
        role="link"
        onPress={showDirections}
      />
      <View style={styles.row}>
        <View style={styles.address}>
          <Text style={[T71_MEDIUM, { color: colors.mainTitleColor }]}>{joined(name, city)}</Text>
          <Text style={[T71_MEDIUM, styles.street, { color: colors.mainTextColor }]}>
            {joined(address1, address2)}
          </Text>
        </View>
        <CopyButton text={displayAddress} name="Address" />
      </View>
      {AppConfig.hasMaps ? (
        <View style={styles.map}>
          <PlaceMap
            latitude={latitude}
            longitude={longitude}
            width={width}
            height={MAP_HEIGHT_CURRENT}
            isDark={colorMode === 'dark'}
            color={colors.mainColor}
            label={`Map: ${displayAddress}`}
            pictures={AppConfig.mapPicturesUrl}
            onPress={showDirections}
          />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  address: { flex: 1, gap: 2 },
  street: { opacity: 0.7 },
  map: { ...MEDIUM_SMALL_BORDER, overflow: 'hidden' },
});
