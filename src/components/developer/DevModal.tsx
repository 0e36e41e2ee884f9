import { type ComponentType, useState } from 'react';
import { StyleSheet } from 'react-native';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { EnvConfigForm } from '@/components/developer/EnvConfigForm';
import { Networking } from '@/components/developer/Networking';
import { PushTokens } from '@/components/developer/PushTokens';
import { MenuLinkItem } from '@/components/lists/MenuLinkItem';
import { TarvoModal } from '@/components/overlays/TarvoModal';

type Screen = 'MENU' | 'CONFIGS' | 'NETWORKING';

const screens: Record<Exclude<Screen, 'MENU'>, ComponentType> = {
  CONFIGS: EnvConfigForm,
  NETWORKING: Networking,
};

type Props = { isVisible: boolean; closeModal: () => void };

/** Settings for developers. Opens again on the screen that was last shown. */
export function DevModal({ isVisible, closeModal }: Props) {
  const [screen, setScreen] = useState<Screen>('MENU');
  const Chosen = screen === 'MENU' ? undefined : screens[screen];
  return (
    <TarvoModal isVisible={isVisible} closeModal={closeModal}>
      {Chosen ? (
        <>
          <TertiaryButtonVesk
            name="arrow-left-line-vesk"
            marginLeft={16}
            style={styles.back}
            onPress={() => setScreen('MENU')}
          />
          <Chosen />
        </>
      ) : (
        <>
          <MenuLinkItem
            icon="eye-line-vesk"
            label="Networking"
            onPress={() => setScreen('NETWORKING')}
          />
          <MenuLinkItem
            icon="building-construction-vesk"
            label="Environment config"
            onPress={() => setScreen('CONFIGS')}
          />
          <PushTokens />
        </>
      )}
    </TarvoModal>
  );
}

const styles = StyleSheet.create({ back: { alignSelf: 'flex-start', marginBottom: 24 } });
