import { StyleSheet, View } from 'react-native';
import type { Event } from '@/api/records/events';
import { CopyButton } from '@/components/buttons/CopyButton';
import { PHOTO_GROUND } from '@/components/pictures/Picture';
import { Text } from '@/components/text/Text';
import { TitleRow } from '@/events/home/TitleRow';
import { useCardWidth } from '@/events/home/useCardWidth';
import { AppConfig } from '@/foundation/configuration/appConfig';
import { onError } from '@/foundation/errors/onError';
import { eventHome } from '@/foundation/texts';
import { MAP_HEIGHT_CURRENT, MEDIUM_SMALL_BORDER } from '@/foundation/theme/sizes';
import { T71_MEDIUM } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { links } from '@/platform/links';
import { PlaceMap } from '@/platform/map';

const joined = (...parts: (string | undefined)[]) => parts.filter(Boolean).join(', ');

/** Where the event takes place, and how to get there. */
export function VenueLocationCardVesk({ event: { venue } }: { event: Event }) {
  const { colors, colorMode } = useTheme();
  const width = useCardWidth();
  if (!venue?.displayAddress || venue.latitude === undefined || venue.longitude === undefined) {
    return null;
  }
  const { name, city, address1, address2, displayAddress } = venue;
  const { lat: latitude, lon: longitude } = venue.location ?? {
    lat: venue.latitude,
    lon: venue.longitude,
  };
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
  map: { ...MEDIUM_SMALL_BORDER, overflow: 'hidden', backgroundColor: PHOTO_GROUND },
});
