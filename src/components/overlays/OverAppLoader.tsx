import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LinkVesk } from '@/components/buttons/LinkVesk';
import { Spinner } from '@/components/loaders/Spinner';
import { Layer } from '@/components/overlays/Layer';
import { useTimeout } from '@/foundation/hooks/useTimeout';
import { general } from '@/foundation/texts';
import { useTheme } from '@/foundation/theme/useTheme';

/** Milliseconds after which somebody may want to do something else. Not every phone has a Back. */
const PATIENCE = 4000;

type Props = { show: boolean; onGiveUp: () => void };

function Waiting({ onGiveUp }: Pick<Props, 'onGiveUp'>) {
  const { colors } = useTheme();
  const [isLong, setIsLong] = useState(false);
  useTimeout(() => setIsLong(true), PATIENCE, true);
  return (
    <View style={[styles.page, { backgroundColor: colors.backgroundSkinColor }]}>
      <Spinner loaderSize={{ width: 40, height: 40 }} />
      <View style={styles.way}>
        {isLong ? <LinkVesk text={general.cancel} onPress={onGiveUp} /> : null}
      </View>
    </View>
  );
}

/** Holds the whole screen while a flow works. Back calls it off. */
export const OverAppLoader = ({ show, onGiveUp }: Props) => (
  <Layer isShown={show} importance="loader" animationType="none" entry={50} onBack={onGiveUp}>
    <Waiting onGiveUp={onGiveUp} />
  </Layer>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  way: { position: 'absolute', bottom: 64, height: 48 },
});
