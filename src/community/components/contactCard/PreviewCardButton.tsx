import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useHasNetworkingProfile } from '@/community/useHasNetworkingProfile';
import { VeskSecondaryButton } from '@/components/buttons/VeskSecondaryButton';
import { lazyPiece } from '@/components/screen/lazyScreen';
import { Text } from '@/components/text/Text';
import { IS_IOS } from '@/foundation/constants';
import { contactExchangePreview } from '@/foundation/texts';
import {
  BUTTON_BORDER_RADIUS,
  BUTTON_HEIGHT,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { T60_INTER } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

const ContactExchangePreview = lazyPiece(
  async () =>
    (await import('@/community/components/contactCard/ContactExchangePreview'))
      .ContactExchangePreview,
);

/** Under the person's own profile: shows it as others get it, where others do. */
export function PreviewCardButton() {
  const { mainTextColor, backgroundSkinColor } = useTheme().colors;
  const [isOpen, setIsOpen] = useState(false);
  if (!useHasNetworkingProfile()) return null;
  return (
    <>
      <VeskSecondaryButton
        aria-label={contactExchangePreview.previewCard}
        iconName="eye-line-vesk"
        textColor={mainTextColor}
        onPress={() => setIsOpen(true)}
        style={[
          styles.button,
          { borderColor: mainTextColor, backgroundColor: backgroundSkinColor },
        ]}
      >
        <Text style={[T60_INTER, { color: mainTextColor }]}>
          {contactExchangePreview.previewCard}
        </Text>
      </VeskSecondaryButton>
      <ContactExchangePreview visible={isOpen} closeModal={() => setIsOpen(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    ...BUTTON_BORDER_RADIUS,
    height: BUTTON_HEIGHT,
    marginTop: VERTICAL_MARGIN_CURRENT / 2,
    marginBottom: VERTICAL_MARGIN_CURRENT * (IS_IOS ? 3 : 1),
    paddingHorizontal: 83,
  },
});
