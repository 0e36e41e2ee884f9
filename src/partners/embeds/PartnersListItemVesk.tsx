import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/PressArea';
import { VeskPrimaryButton } from '@/components/buttons/VeskPrimaryButton';
import { Text } from '@/components/text/Text';
import { OFFER_TYPES, PARTNERS_CONTENT_TYPES } from '@/foundation/constants';
import { useOrientationChange } from '@/foundation/hooks/useOrientationChange';
import { useAppNavigation } from '@/foundation/navigation/hooks';
import { eventStrings, partnersStrings } from '@/foundation/texts';
import { PRESSED_OPACITY } from '@/foundation/theme/colors';
import {
  CARD_BORDER_CURRENT,
  cardContentWidthCurrent,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { T60, T71 } from '@/foundation/theme/textStyles';
import { useMainColorOn } from '@/foundation/theme/useMainColorOn';
import { useTheme } from '@/foundation/theme/useTheme';
import { Booth } from '@/partners/components/Booth';
import { TierLabel } from '@/partners/components/TierLabel';
import { Logo } from '@/partners/embeds/Logo';
import type { MarkedPartner, OfferType, Partner, PartnerType } from '@/partners/types';

type Props = {
  data: MarkedPartner;
  contentType?: PartnerType;
  /** Must stay the same function. */
  openSpecialOfferPopup?: (partner: Partner) => void;
  isLast?: boolean;
  /** The request under way: its partner, and its kind. */
  isLoadingFollowOrOffer?: Partner['id'] | false;
  loadingFollowOrOfferType?: OfferType | '';
};

/** One sponsor or exhibitor. A press opens its page. */
export const PartnersListItemVesk = memo(function PartnersListItemVesk({
  data,
  contentType = PARTNERS_CONTENT_TYPES.SPONSORS,
  openSpecialOfferPopup,
  isLast = false,
  isLoadingFollowOrOffer = false,
  loadingFollowOrOfferType = OFFER_TYPES.SPECIAL_OFFER_REQUEST,
}: Props) {
  const navigation = useAppNavigation();
  const { colors } = useTheme();
  const mainColor = useMainColorOn('backgroundCardsColor');
  const width = cardContentWidthCurrent(useOrientationChange().SCREEN_WIDTH);
  const { 'logo-url': logo, 'company-name': name, 'location-at-event': booth, description } = data;
  const offer = data['offer-text'];
  if (!(logo || name || description || offer)) return null;

  const isSponsor = contentType === PARTNERS_CONTENT_TYPES.SPONSORS;
  const isRequested = data.specialOfferRequest !== undefined;
  const isRequesting =
    isLoadingFollowOrOffer === data.id &&
    loadingFollowOrOfferType === OFFER_TYPES.SPECIAL_OFFER_REQUEST;

  return (
    <View
      style={[
        styles.card,
        { width, backgroundColor: colors.backgroundCardsColor },
        isLast && styles.last,
      ]}
    >
      <PressArea
        aria-label={name || booth || description ? undefined : eventStrings.more}
        onPress={() => navigation.navigate('SinglePartner', { contentType, partnerData: data })}
        style={({ pressed }) => [styles.about, pressed && { opacity: PRESSED_OPACITY }]}
      >
        {isSponsor && data['tier-color'] ? (
          <TierLabel
            tierColor={`#${data['tier-color']}`}
            mainTextColor={colors.mainTextColor}
            labelText={data['tier-label']}
          />
        ) : null}
        {logo ? <Logo key={logo} address={logo} /> : null}
        {name ? (
          <Text numberOfLines={2} style={[T60, { color: colors.mainTitleColor }]}>
            {name}
          </Text>
        ) : null}
        {booth ? <Booth locationAtEvent={booth} /> : null}
        {description ? (
          <Text selectable numberOfLines={3} style={[T71, { color: colors.mainTextColor }]}>
            {description}
          </Text>
        ) : null}
      </PressArea>
      {isSponsor && offer ? (
        <View style={styles.offer}>
          <VeskPrimaryButton
            text={isRequested ? partnersStrings.requestSent : eventStrings.specialOffer}
            iconName={isRequested ? 'check-line-vesk' : undefined}
            disabled={isRequested}
            isLoading={isRequesting}
            wheelSpinner
            backgroundColor="transparent"
            borderColor={mainColor}
            buttonTextColor={isRequested ? colors.mainTextColor : mainColor}
            onPress={() => openSpecialOfferPopup?.(data)}
            style={[styles.offerButton, isRequested && styles.requested]}
          />
        </View>
      ) : null}
    </View>
  );
});

const PADDING = VERTICAL_MARGIN_CURRENT;

const styles = StyleSheet.create({
  card: {
    ...CARD_BORDER_CURRENT,
    maxWidth: '100%',
    marginHorizontal: 'auto',
    marginBottom: VERTICAL_MARGIN_CURRENT,
  },
  last: { marginBottom: 0 },
  about: { alignItems: 'flex-start', gap: 8, padding: PADDING, borderRadius: 16 },
  offer: { paddingHorizontal: PADDING, paddingBottom: PADDING },
  offerButton: { alignSelf: 'center', width: '100%' },
  /** Buttons that are off fade, but this one still has something to say. */
  requested: { opacity: 0.8 },
});
