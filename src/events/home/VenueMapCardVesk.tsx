import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Event } from '@/api/records/events';
import { PressArea } from '@/components/buttons/PressArea';
import { CardTitle } from '@/components/cards/CardTitle';
import { Picture } from '@/components/pictures/Picture';
import { VenueMapViewer } from '@/events/home/VenueMapViewer';
import { eventHome } from '@/foundation/texts';
import { CARD_BORDER_CURRENT, MAP_HEIGHT_CURRENT } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';

/** The organiser's floor plan, which opens over the whole screen. */
export function VenueMapCardVesk({ event: { venue, indoorMapUrl } }: { event: Event }) {
  const { colors } = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  if (!venue || !indoorMapUrl) return null;
  return (
    <View style={styles.card}>
      <CardTitle text={eventHome.venueMap} color={colors.mainTitleColor} />
      <PressArea
        aria-label={eventHome.venueMap}
        onPress={() => setIsOpen(true)}
        style={[styles.frame, { backgroundColor: colors.backgroundCardsColor }]}
      >
        <Picture source={indoorMapUrl} style={styles.picture} />
      </PressArea>
      {isOpen ? <VenueMapViewer uri={indoorMapUrl} close={() => setIsOpen(false)} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  frame: {
    ...CARD_BORDER_CURRENT,
    borderWidth: 1,
    borderColor: 'rgba(56, 46, 47, 0.10)',
    overflow: 'hidden',
  },
  picture: { width: '100%', height: MAP_HEIGHT_CURRENT },
});
