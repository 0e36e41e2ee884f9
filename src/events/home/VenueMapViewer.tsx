import { type ComponentProps, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { Layer } from '@/components/overlays/Layer';
import { FloatVesk } from '@/components/screen/FloatVesk';
import { ThemeStatusBar } from '@/components/screen/ThemeStatusBar';
import { ImageWithZooming, type Zoom } from '@/events/home/ImageWithZooming';
import { eventHome } from '@/foundation/texts';
import { derivePressedColor } from '@/foundation/theme/colorTools';
import { useTheme } from '@/foundation/theme/useTheme';

const EDGE = 20;
/** How far the disc of a button reaches beyond its glyph. */
const DISC = 10;

function DiscButton(props: ComponentProps<typeof TertiaryButtonVesk>) {
  const { mainColor, buttonTextColor } = useTheme().colors;
  return (
    <TertiaryButtonVesk
      buttonTextColor={buttonTextColor}
      backgroundColor={mainColor}
      activeBackgroundColor={derivePressedColor(mainColor)}
      pressedBackgroundOffset={DISC}
      marginLeft={DISC}
      marginRight={DISC}
      {...props}
    />
  );
}

/** A floor plan over the whole screen, to be turned, pinched and dragged. */
export function VenueMapViewer({ uri, close }: { uri: string; close: () => void }) {
  const { colors } = useTheme();
  const insets = useSafeAreaInsets();
  const zoom = useRef<Zoom>(null);
  const [turns, setTurns] = useState(0);
  const top = insets.top + 18 + DISC;
  const bottom = insets.bottom + 18 + DISC;
  const left = insets.left + EDGE;
  const right = insets.right + EDGE;
  return (
    <Layer title={eventHome.venueMap} onBack={close}>
      <ThemeStatusBar />
      <View style={[styles.page, { backgroundColor: colors.backgroundSkinColor }]}>
        <ImageWithZooming uri={uri} rotate={`${90 * turns}deg`} refZoom={zoom} />
        <FloatVesk position={{ top, left }}>
          <DiscButton name="close-line-vesk" onPress={close} />
        </FloatVesk>
        <FloatVesk position={{ top, right }}>
          <DiscButton
            aria-label="Turn"
            name="clockwise-line-vesk"
            onPress={() => setTurns((turns + 1) % 4)}
          />
        </FloatVesk>
        <FloatVesk position={{ bottom, left }}>
          <DiscButton
            aria-label="Zoom out"
            name="subtract-fill-vesk"
            onPress={() => zoom.current?.zoomOut()}
          />
        </FloatVesk>
        <FloatVesk position={{ bottom, right }}>
          <DiscButton
            aria-label="Zoom in"
            name="add-fill-vesk"
            onPress={() => zoom.current?.zoomIn()}
          />
        </FloatVesk>
      </View>
    </Layer>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, overflow: 'hidden' } });
