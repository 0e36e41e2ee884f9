import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { specialOfferPopup } from '@/foundation/texts';
import { CARD_BORDER_CURRENT, VERTICAL_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { T50_MEDIUM, T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { RequestButton } from '@/partners/components/page/RequestButton';
import type { useRequests } from '@/partners/components/page/useRequests';
import type { Partner } from '@/partners/types';

type Props = { partnerData: Partner; offer: ReturnType<typeof useRequests>['offer'] };

/** What a sponsor offers to those who are at the event. */
export function SpecialOfferCardVesk({ partnerData, offer }: Props) {
  const { backgroundCardsColor, mainTitleColor, mainTextColor: color } = useTheme().colors;
  const name = partnerData['company-name'] ?? '';
  return (
    <View style={[styles.card, { backgroundColor: backgroundCardsColor }]}>
      <View>
        <Text style={[T71, { color }]}>{`${name} ${specialOfferPopup.have}`.trim()}</Text>
        <Text role="heading" style={[T50_MEDIUM, { color: mainTitleColor }]}>
          {specialOfferPopup.specialOffer}
        </Text>
      </View>
      <Text selectable style={[T71, { color }]}>
        {partnerData['offer-text']}
      </Text>
      <RequestButton
        isFilled
        text={specialOfferPopup.interested}
        {...offer}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...CARD_BORDER_CURRENT, gap: VERTICAL_MARGIN_CURRENT, padding: VERTICAL_MARGIN_CURRENT },
  button: { alignSelf: 'center', width: '100%' },
});
