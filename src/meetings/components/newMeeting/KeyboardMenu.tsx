/*
 * Puts a bar with a "done" button above the iOS keyboard and draws nothing elsewhere. It shows for
 * the text input whose inputAccessoryViewID equals the id given here.
 */
import { InputAccessoryView, Keyboard, StyleSheet, View } from 'react-native';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { IS_IOS } from '@/foundation/constants';
import { general } from '@/foundation/texts';
import { BUTTON_HEIGHT } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';

/** An iPhone's keyboard has no key that hides it: this bar above it has. */
export function KeyboardMenu({ id }: { id: string }) {
  const { backgroundSkinColor: backgroundColor } = useTheme().colors;
  // This return stands after useTheme, so the hooks run in the same order on every platform.
  if (!IS_IOS) return null;
  return (
    <InputAccessoryView nativeID={id}>
      <View style={[styles.bar, { backgroundColor }]}>
        <TertiaryButtonVesk textButton={general.done} onPress={Keyboard.dismiss} />
      </View>
    </InputAccessoryView>
  );
}

const styles = StyleSheet.create({
  bar: { alignItems: 'flex-end', justifyContent: 'center', height: BUTTON_HEIGHT },
});
