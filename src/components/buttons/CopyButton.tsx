/*
 * Writes a text to the clipboard and, once that has worked, shows a toast that says what was
 * copied. A write that fails skips the toast and is reported through `onError` instead.
 */
import { StyleSheet } from 'react-native';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { TarvoToast } from '@/components/overlays/TarvoToast';
import { ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { onError } from '@/foundation/errors/onError';
import { eventHome } from '@/foundation/texts';
import {
  BUTTON_TOUCH_AREA_CURRENT_2X,
  ICON_SMALL_SIZE_CURRENT,
  MEDIUM_SMALL_BORDER,
  SECONDARY_ICON_SIZE_CURRENT,
} from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';
import { showCustomToast } from '@/foundation/toast';
import { writeClipboard } from '@/platform/clipboard';

const GLYPH = 'checkbox-multiple-line';

/** Puts a text on the clipboard. `name` says what it is: "Email copied to clipboard". */
export function CopyButton({ text, name }: { text: string; name: string }) {
  const { colors } = useTheme();

  async function copy() {
    // The write has to be awaited in here: without that, the toast would claim success too early
    // and a rejected write would escape the `catch`.
    try {
      await writeClipboard(text);
      showCustomToast(
        <TarvoToast
          iconName={GLYPH}
          iconSize={ICON_SMALL_SIZE_CURRENT}
          message={`${name} ${eventHome.copiedToClipboard}`}
          style={styles.toast}
        />,
        3000,
      );
    } catch (error) {
      onError({ error, errorType: ERROR_TYPES.generalErrorOnAction });
    }
  }

  // The label lowers the name, so "Email" is spoken as "Copy email", while the toast keeps its
  // capital because the name opens the sentence there. The zero margins replace the side margins
  // that the icon button has by default.
  return (
    <TertiaryButtonVesk
      aria-label={`Copy ${name.toLowerCase()}`}
      name={GLYPH}
      size={SECONDARY_ICON_SIZE_CURRENT}
      buttonTextColor={colors.mainTitleColor}
      hitSlop={BUTTON_TOUCH_AREA_CURRENT_2X}
      marginLeft={0}
      marginRight={0}
      onPress={copy}
    />
  );
}

const styles = StyleSheet.create({
  toast: { ...MEDIUM_SMALL_BORDER, paddingHorizontal: 16, paddingVertical: 8 },
});
