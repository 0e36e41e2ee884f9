import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { BottomActionMenu } from '@/components/overlays/BottomActionMenu';
import { general } from '@/foundation/texts';

type Props = {
  children: ReactNode;
  visible: boolean;
  onSelect: () => void;
  /** Also called once the sheet is down after a choice. */
  closeModal: () => void;
};

/** The sheet in which iPhones show their wheels. */
export const IOSModalWrapper = ({ children, visible, onSelect, closeModal }: Props) => (
  <BottomActionMenu
    visible={visible}
    onDecline={closeModal}
    height={320}
    component={({ animateHide }) => (
      <>
        <View style={styles.bar}>
          <TertiaryButtonVesk textButton={general.cancel} onPress={animateHide} />
          <TertiaryButtonVesk textButton={general.select} onPress={onSelect} />
        </View>
        {children}
      </>
    )}
  />
);

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 16 },
});
