import { StyleSheet, View } from 'react-native';
import { AboutCardVesk } from '@/components/cards/AboutCardVesk';
import { TitleVesk } from '@/components/text/TitleVesk';
import { featureFlagKeys, useFeatureFlag } from '@/foundation/flags/featureFlags';
import { useOrientationChange } from '@/foundation/hooks/useOrientationChange';
import { partnersStrings } from '@/foundation/texts';
import {
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { T40 } from '@/foundation/theme/textStyles';
import { Booth } from '@/partners/components/Booth';
import { RequestButton } from '@/partners/components/page/RequestButton';
import type { useRequests } from '@/partners/components/page/useRequests';
import { WideLogo } from '@/partners/embeds/Logo';
import type { Partner } from '@/partners/types';

type Props = { partnerData: Partner; followUp: ReturnType<typeof useRequests>['followUp'] };

/** Who a partner is, and the way to hear more of it. */
export function SinglePartnerHeaderVesk({ partnerData, followUp }: Props) {
  const isOptedOut = useFeatureFlag(featureFlagKeys.optOutSponsorsFollowUpButton);
  const width = useOrientationChange().SCREEN_WIDTH - 4 * HORIZONTAL_SCREEN_MARGIN_CURRENT;
  const { 'logo-url': logo, 'company-name': name, 'location-at-event': booth } = partnerData;
  return (
    <View style={styles.header}>
      {logo ? (
        <View style={styles.logo}>
          <WideLogo address={logo} width={width} />
        </View>
      ) : null}
      {name ? <TitleVesk text={name} font={T40} style={styles.title} /> : null}
      {booth ? <Booth locationAtEvent={booth} /> : null}
      <AboutCardVesk description={partnerData.description} />
      {isOptedOut ? null : (
        <RequestButton text={partnersStrings.requestFollowUp} {...followUp} style={styles.button} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: VERTICAL_MARGIN_CURRENT },
  logo: { alignItems: 'center' },
  title: { marginVertical: 0 },
  button: { alignSelf: 'center', width: '100%' },
});
