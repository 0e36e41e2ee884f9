/*
 * A plain page of fixed texts: a heading and three lines. Colours and text styles come from
 * constants and not from the theme hook, so it can be drawn without a store provider around it.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { fallbackScreen } from '@/foundation/texts';
import { BACKGROUND_COLOR_CURRENT } from '@/foundation/theme/colors';
import {
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { T40, T71 } from '@/foundation/theme/textStyles';

/** The device gives the app no storage. There is no store yet, so no theme and no way on. */
export const StartFailed = () => (
  <View style={styles.page}>
    <Text role="heading" style={styles.title}>
      {fallbackScreen.title}
    </Text>
    <Text style={T71}>{fallbackScreen.optionsTitle}</Text>
    <Text style={T71}>{fallbackScreen.optionFirst}</Text>
    <Text style={T71}>{fallbackScreen.optionSecond}</Text>
  </View>
);

/**
 * Fills the screen and centres the texts both ways; the gap falls between them, not around them.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: VERTICAL_MARGIN_CURRENT / 2,
    padding: HORIZONTAL_SCREEN_MARGIN_CURRENT,
    backgroundColor: BACKGROUND_COLOR_CURRENT,
  },
  title: { ...T40, textAlign: 'center' },
});
