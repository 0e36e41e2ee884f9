import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { sendActivityReport } from '@/api/activityReport';
import { SocialBar } from '@/components/buttons/SocialBar';
import { VeskSecondaryButton } from '@/components/buttons/VeskSecondaryButton';
import { AdditionalButtonsCardVesk } from '@/components/cards/AdditionalButtonsCardVesk';
import { ContactInfoCardVesk } from '@/components/cards/ContactInfoCardVesk';
import { ErrorBoundaryWithNavigation } from '@/components/screen/ErrorBoundaryWithNavigation';
import { FooterBar } from '@/components/screen/FooterBar';
import { TweetsWidget } from '@/engagement/embeds/TweetsWidget';
import { getEvent } from '@/foundation/event/selectors';
import type { OfRoute } from '@/foundation/navigation/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { errors, partnersStrings } from '@/foundation/texts';
import {
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { useMainColorOn } from '@/foundation/theme/useMainColorOn';
import { useTheme } from '@/foundation/theme/useTheme';
import { trackingActions } from '@/foundation/tracking/tables';
import { trackEvent, trackPageView } from '@/foundation/tracking/tracking';
import { SinglePartnerHeaderVesk } from '@/partners/components/page/SinglePartnerHeaderVesk';
import { SpecialOfferCardVesk } from '@/partners/components/page/SpecialOfferCardVesk';
import { useRequests } from '@/partners/components/page/useRequests';
import { TierLabel } from '@/partners/components/TierLabel';
import { partnerKinds } from '@/partners/kinds';
import { partnerSelectors } from '@/partners/selectors';
import type { MarkedPartner, Partner, PartnerType } from '@/partners/types';

const TIMELINE_HEIGHT = 400;

const customButtonsToArray = (partner: Partner) =>
  ([1, 2] as const).flatMap((place) => {
    const name = partner[`custom-button-${place}-name`];
    const url = partner[`custom-button-${place}-url`];
    return name && url ? [{ name, url }] : [];
  });

function useVisit(partner: Partner, contentType: PartnerType) {
  const dispatch = useStoreDispatch();
  const event = useStoreSelector(getEvent);
  const { pageView, trackingType } = partnerKinds[contentType];
  // biome-ignore lint/correctness/useExhaustiveDependencies: one visit, whatever changes meanwhile
  useEffect(() => {
    trackPageView(pageView, trackingType, event, partner);
    const viewed = { eventId: event.id, entityId: Number(partner.id) } as const;
    dispatch(sendActivityReport({ ...viewed, entityType: 'partner', activity: 'view' }));
  }, []);
  return (action: string) => () => trackEvent(action, trackingType, event, partner);
}

type Props = OfRoute<'SinglePartner'> & { partner: MarkedPartner };

function PartnerPage({ partner, navigation, route }: Props) {
  const { contentType } = route.params;
  const { colors } = useTheme();
  const { backgroundSkinColor: backgroundColor, mainTextColor } = colors;
  const mainColor = useMainColorOn('backgroundSkinColor');
  const [canScroll, setCanScroll] = useState(true);
  const track = useVisit(partner, contentType);
  const requests = useRequests(partner, contentType);
  const isSponsor = contentType === 'sponsors';
  const { email, 'website-url': website, 'twitter-handle': twitterHandle } = partner;
  const { 'linkedin-url': linkedinUrl, 'facebook-url': facebookUrl } = partner;
  const { 'tier-color': tierColor, 'tier-label': tierLabel } = partner;

  useEffect(() => {
    if (!isSponsor || !tierColor) return;
    const tier = { tierColor: `#${tierColor}`, labelText: tierLabel, mainTextColor };
    navigation.setOptions({ headerTitle: () => <TierLabel {...tier} style={styles.tier} /> });
  }, [navigation, isSponsor, tierColor, tierLabel, mainTextColor]);

  return (
    <View style={[styles.page, { backgroundColor }]}>
      <ScrollView scrollEnabled={canScroll} contentContainerStyle={styles.content}>
        <SinglePartnerHeaderVesk partnerData={partner} followUp={requests.followUp} />
        {isSponsor && partner['offer-text'] ? (
          <SpecialOfferCardVesk partnerData={partner} offer={requests.offer} />
        ) : null}
        <AdditionalButtonsCardVesk buttons={customButtonsToArray(partner)} />
        {linkedinUrl || twitterHandle || facebookUrl ? (
          <SocialBar
            {...{ linkedinUrl, twitterHandle, facebookUrl }}
            analyticsCallbacks={{
              viewTwitterPage: track(trackingActions.viewTwitterPage),
              viewLinkedinPage: track(trackingActions.viewLinkedinPage),
              viewFacebookPage: track(trackingActions.viewFacebookPage),
            }}
            style={styles.social}
          />
        ) : null}
        {twitterHandle ? (
          <TweetsWidget
            twitterHandle={twitterHandle}
            containerStyle={styles.timeline}
            shouldHideOnError
            onTouchStart={() => setCanScroll(false)}
            onTouchEnd={() => setCanScroll(true)}
          />
        ) : null}
        {email || website ? <ContactInfoCardVesk email={email} website={website} /> : null}
      </ScrollView>
      {email ? (
        <FooterBar style={[styles.footer, { backgroundColor }]}>
          <VeskSecondaryButton
            text={partnersStrings.email}
            iconName="mail-line-vesk"
            textColor={mainColor}
            onPress={requests.writeMail}
            style={[styles.mail, { borderColor: mainColor, backgroundColor }]}
          />
        </FooterBar>
      ) : null}
    </View>
  );
}

/** Everything about one sponsor or exhibitor. */
export function SinglePartnerVesk(props: OfRoute<'SinglePartner'>) {
  const { contentType, partnerData } = props.route.params;
  const all = useStoreSelector(partnerSelectors[contentType].getAll);
  // What the list has dropped since is shown as it was then.
  const partner: MarkedPartner = all.find(({ id }) => id === partnerData.id) ?? partnerData;
  return (
    <ErrorBoundaryWithNavigation message={errors.generalError}>
      <PartnerPage key={partner.id} {...props} partner={partner} />
    </ErrorBoundaryWithNavigation>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: {
    gap: 1.5 * VERTICAL_MARGIN_CURRENT,
    padding: HORIZONTAL_SCREEN_MARGIN_CURRENT,
    paddingBottom: 2 * VERTICAL_MARGIN_CURRENT,
  },
  tier: { alignSelf: 'center' },
  social: { marginTop: 0, paddingHorizontal: 0 },
  timeline: { height: TIMELINE_HEIGHT },
  footer: { paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT },
  mail: { flex: 1, borderWidth: 1 },
});
