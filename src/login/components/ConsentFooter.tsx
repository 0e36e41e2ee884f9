/*
 * Shows a line of consent with two links, and opens either page in a browser within the app. Its
 * wording and addresses come from one feature flag, cut into pieces. Pressing a link sets the page
 * and opens the browser, which is loaded and mounted from the first press on.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppVersion } from '@/components/branding/AppVersion';
import { PressArea } from '@/components/buttons/PressArea';
import { lazyPiece } from '@/components/screen/lazyScreen';
import { Text } from '@/components/text/Text';
import { featureFlagKeys, useFeatureFlag } from '@/foundation/flags/featureFlags';
import { BUTTON_TOUCH_AREA_CURRENT, VERTICAL_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { T81 } from '@/foundation/theme/textStyles';

const Browser = lazyPiece(
  async () => (await import('@/components/browser/TarvoWebViewModal')).TarvoWebViewModal,
);

type Page = { title: string; url: string };

/** What whoever goes on agrees to, and the app's version. */
export function ConsentFooter({ color }: { color: string }) {
  const [page, setPage] = useState<Page>();
  // Kept apart from the page, so that closing hides the browser while its title and address stay.
  const [isOpen, setIsOpen] = useState(false);
  const consent = useFeatureFlag(featureFlagKeys.privacyPolicyForMobileApp);
  const [lead, terms, termsUrl, and = '', policy, policyUrl] = consent.split('|');
  const style = [T81, { color }];

  const link = (title = '', url = '') => (
    <PressArea
      role="link"
      hitSlop={BUTTON_TOUCH_AREA_CURRENT}
      onPress={() => {
        setPage({ title, url });
        setIsOpen(true);
      }}
    >
      <Text style={[style, styles.link]}>{title}</Text>
    </PressArea>
  );

  return (
    <View style={styles.footer}>
      <View style={styles.line}>
        <Text style={style}>{`${lead} `}</Text>
        {link(terms, termsUrl)}
        <Text style={style}>{` ${and} `}</Text>
        {link(policy, policyUrl)}
      </View>
      <AppVersion textStyle={{ color }} />
      {page ? <Browser {...page} showWebView={isOpen} closeModal={() => setIsOpen(false)} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { gap: VERTICAL_MARGIN_CURRENT },
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  link: { textDecorationLine: 'underline' },
});
