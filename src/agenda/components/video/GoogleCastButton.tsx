/*
 * Draws the platform's own cast button and, while nothing is being cast and the platform offers
 * `chooseDevice`, lays a pressable cast glyph over it that calls it. Once casting begins, only the
 * platform's button is left.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/PressArea';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { glyphButtonName } from '@/foundation/texts/spoken';
import { WHITE } from '@/foundation/theme/colors';
import { cast } from '@/platform/cast';

/** Leads to the devices in the room. */
export const GoogleCastButton = ({ isIdle }: { isIdle: boolean }) => (
  <View style={styles.box}>
    <cast.Button size={30} color={WHITE} />
    {isIdle && cast.chooseDevice ? (
      <PressArea
        aria-label={glyphButtonName('cast')}
        onPress={cast.chooseDevice}
        style={styles.glyph}
      >
        <CustomIcon name="cast" size={24} color={WHITE} />
      </PressArea>
    ) : null}
  </View>
);

/**
 * A glyph 24 wide that starts 3 from the left leaves 3 on the right of the 30-wide box, so it is
 * centred across.
 */
const styles = StyleSheet.create({
  box: { position: 'absolute', top: 10, right: 10, width: 30, height: 30 },
  glyph: { position: 'absolute', top: 2, left: 3 },
});
