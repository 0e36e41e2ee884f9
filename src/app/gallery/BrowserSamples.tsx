/*
 * Shows the app's link text, its web view and its modal web view in the gallery, all of the web
 * views that have an address on the same terms page. The samples are plain elements handed to
 * Samples under their captions; only Opener keeps state, because a modal needs something to open
 * and close it.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Samples } from '@/app/gallery/Samples';
import { TarvoLinkVesk } from '@/components/browser/TarvoLinkVesk';
import { TarvoWebView } from '@/components/browser/TarvoWebView';
import { TarvoWebViewModal } from '@/components/browser/TarvoWebViewModal';
import { SecondaryAccessibilityButton } from '@/components/buttons/SecondaryAccessibilityButton';
import { Text } from '@/components/text/Text';
import { AppConfig } from '@/foundation/configuration/appConfig';
import { T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

/**
 * Built from the configured base address, so the page follows the environment that the gallery
 * runs in.
 */
const TERMS = `${AppConfig.baseUrl}/end-user-terms-of-service`;

function Opener({ title }: { title: string }) {
  // Each Opener has a flag of its own, so the short and the long title open separately. The modal
  // stays rendered while closed, and showWebView alone tells it which state it is in.
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <SecondaryAccessibilityButton isSmall text={title} onPress={() => setIsOpen(true)} />
      <TarvoWebViewModal
        title={title}
        url={TERMS}
        showWebView={isOpen}
        closeModal={() => setIsOpen(false)}
      />
    </>
  );
}

export function BrowserSamples() {
  // Goes both to the link component and to the text inside it, so the two are given the same
  // colour.
  const { mainTextColor } = useTheme().colors;
  return (
    <>
      <Samples
        width="card"
        title="TarvoLinkVesk"
        samples={{
          'two links': (
            <TarvoLinkVesk mainTextColor={mainTextColor}>
              <Text selectable style={[T71, { color: mainTextColor }]}>
                {`Read our terms (${TERMS}) before you write to anna@example.com, or visit www.example.com.`}
              </Text>
            </TarvoLinkVesk>
          ),
        }}
      />
      <Samples
        title="TarvoWebViewModal"
        samples={{
          opens: <Opener title="Terms" />,
          'with a long title': (
            <Opener title="The terms of everything that you can do in this app" />
          ),
        }}
      />
      <Samples
        width="screen"
        title="TarvoWebView"
        samples={{
          page: (
            <View style={{ height: 400 }}>
              <TarvoWebView url={TERMS} />
            </View>
          ),
          'without an address': (
            <View style={{ height: 200 }}>
              <TarvoWebView />
            </View>
          ),
        }}
      />
    </>
  );
}
