import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { Layer } from '@/components/overlays/Layer';
import { QRCode } from '@/components/pictures/QRCode';
import { useOrientationChange } from '@/foundation/hooks/useOrientationChange';
import { eventHome } from '@/foundation/texts';
import { WHITE } from '@/foundation/theme/colors';
import { cardContentWidthCurrent } from '@/foundation/theme/sizes';

const WIDEST = 480;

type Props = { text: string; isShown: boolean; close: () => void };

/** The code alone, black on a white screen in either colour mode, to be held under a reader. */
export function FullScreenQR({ text, isShown, close }: Props) {
  const { SCREEN_WIDTH, SCREEN_HEIGHT } = useOrientationChange();
  const { top, left } = useSafeAreaInsets();
  const size = Math.min(cardContentWidthCurrent(Math.min(SCREEN_WIDTH, SCREEN_HEIGHT)), WIDEST);
  return (
    <Layer isShown={isShown} title={eventHome.ticketNumber} onBack={close}>
      <StatusBar barStyle="dark-content" />
      <View style={styles.page}>
        <QRCode text={text} size={size} label={text} />
        <TertiaryButtonVesk
          name="close-line-vesk"
          buttonTextColor="#000"
          marginLeft={0}
          marginRight={0}
          style={[styles.close, { top: top + 20, left: left + 20 }]}
          onPress={close}
        />
      </View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: WHITE },
  close: { position: 'absolute' },
});
