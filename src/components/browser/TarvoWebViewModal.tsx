import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TarvoWebView, type TarvoWebViewProps } from '@/components/browser/TarvoWebView';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { HeaderTitleVesk } from '@/components/headers/HeaderTitleVesk';
import { Layer } from '@/components/overlays/Layer';
import {
  HEADER_BUTTONS_CONTAINER_HEIGHT,
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = Pick<
  TarvoWebViewProps,
  'url' | 'setWebviewRef' | 'onNavigationStateChange' | 'onMessage'
> & {
  /** The group's own header text when left out. */
  title?: string;
  showWebView: boolean;
  closeModal: () => void;
};

/** The browser over the whole screen. Each opening starts afresh. */
export function TarvoWebViewModal({ title, showWebView, closeModal, ...browser }: Props) {
  const { colors } = useTheme();
  const { top: paddingTop, left: paddingLeft, right: paddingRight } = useSafeAreaInsets();
  const place = { paddingTop, paddingLeft, paddingRight };
  return (
    <Layer isShown={showWebView} title={title} animationType="slide" onBack={closeModal}>
      <View style={[styles.page, place, { backgroundColor: colors.backgroundSkinColor }]}>
        <View style={styles.header}>
          <TertiaryButtonVesk
            name="close-line-vesk"
            marginLeft={0}
            marginRight={0}
            onPress={closeModal}
          />
          <HeaderTitleVesk headerText={title} style={styles.title} />
        </View>
        <TarvoWebView {...browser} isModal />
      </View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    height: HEADER_BUTTONS_CONTAINER_HEIGHT,
    paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT,
  },
  /** As far from the right edge as from the left, so that it stands in the middle. */
  title: { flex: 1, marginLeft: 8, marginRight: 32 },
});
