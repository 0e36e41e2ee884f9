/*
 * Covers the app with a card that asks for an update. It keeps no state: showForceUpdate alone
 * opens and closes the layer, and the button does no more than call onAccept, so the page stays
 * after the press until the caller changes the prop.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { VeskPrimaryButton } from '@/components/buttons/VeskPrimaryButton';
import { Layer } from '@/components/overlays/Layer';
import { Text } from '@/components/text/Text';
import { forceUpdate } from '@/foundation/texts';
import { noFocusFrame } from '@/foundation/theme/noFocusFrame';
import { drawnShadow } from '@/foundation/theme/shadow';
import {
  BASIC_SHADOW_STYLES_CURRENT,
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { T30, T61 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = {
  showForceUpdate: boolean;
  /** The server's own words. */
  texts?: { title?: string; text?: string };
  onAccept: () => void;
};

/** This version is too old to go on. The only way out is the store. */
export function ForceUpdateModal({ showForceUpdate, texts, onAccept }: Props) {
  const { colors } = useTheme();
  // The fallbacks use || and not ??, so that an empty title or text from the server also gives way
  // to the app's own. The layer's title and the heading follow the same rule and have to stay
  // alike.
  return (
    <Layer isShown={showForceUpdate} importance="update" title={texts?.title || forceUpdate.title}>
      <View style={[styles.page, { backgroundColor: colors.backgroundSkinColor }]}>
        <View style={[styles.card, { backgroundColor: colors.backgroundCardsColor }]}>
          <ScrollView style={noFocusFrame} contentContainerStyle={styles.words}>
            <Text role="heading" style={[T30, styles.title, { color: colors.mainTitleColor }]}>
              {texts?.title || forceUpdate.title}
            </Text>
            <Text style={[T61, styles.text, { color: colors.mainTextColor }]}>
              {texts?.text || forceUpdate.text}
            </Text>
          </ScrollView>
          <VeskPrimaryButton
            text={forceUpdate.update}
            onPress={onAccept}
            backgroundColor={colors.mainColor}
            borderColor={colors.mainColor}
            buttonTextColor={colors.buttonTextColor}
            style={styles.button}
          />
        </View>
      </View>
    </Layer>
  );
}

/**
 * The card takes 80% of the height however long the words are. They are centred through flexGrow
 * while short and scroll when long, and the button lies outside the scrolled part, so it stays in
 * view.
 */
const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: HORIZONTAL_SCREEN_MARGIN_CURRENT,
  },
  card: {
    width: '100%',
    maxWidth: 480,
    height: '80%',
    padding: HORIZONTAL_SCREEN_MARGIN_CURRENT,
    paddingBottom: 2 * VERTICAL_MARGIN_CURRENT,
    borderRadius: 16,
    ...drawnShadow(BASIC_SHADOW_STYLES_CURRENT),
  },
  words: { flexGrow: 1, justifyContent: 'center' },
  title: { textAlign: 'center', marginBottom: 1.5 * VERTICAL_MARGIN_CURRENT },
  text: { textAlign: 'center' },
  button: { alignSelf: 'stretch' },
});
