/*
 * Fills a full-screen modal with either a web page or the caller's children, under a header with a
 * close button. The modal holds no state: its button and the system's request to close both call
 * closeModal, and it stays open until the caller turns isVisible off.
 */
import type { PropsWithChildren } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { Spinner } from '@/components/Spinner';
import { IS_IOS } from '@/foundation/constants';
import { validateString } from '@/foundation/text/validateString';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';
import { WebView } from '@/platform/webView';
import type { PageState } from '@/platform/webView/types';

type Props = PropsWithChildren<{
  isVisible: boolean;
  closeModal: () => void;
  /** A web page in place of the children. */
  url?: string;
  /**
   * Hears from the web page only; while the children are shown, nothing calls it.
   */
  onNavigationStateChanged?: (state: PageState) => void;
}>;

/**
 * Defined outside the component, so the web view is handed the same function on every render.
 */
const Loading = () => (
  <View style={styles.loading}>
    <Spinner loaderSize={{ width: 40, height: 40 }} />
  </View>
);

/** Slides up over the whole screen, with a way to close it. */
export function TarvoModal({
  isVisible,
  closeModal,
  url,
  onNavigationStateChanged,
  children,
}: Props) {
  const { colors } = useTheme();
  // React Native calls onRequestClose for Android's back button, among others. Without it that
  // button would leave the modal open.
  return (
    <Modal visible={isVisible} animationType="slide" onRequestClose={closeModal}>
      <View style={[styles.page, { backgroundColor: colors.backgroundSkinColor }]}>
        <View style={styles.header}>
          <TertiaryButtonVesk
            name="close-line-vesk"
            marginRight={HORIZONTAL_SCREEN_MARGIN_CURRENT}
            onPress={closeModal}
          />
        </View>
        {validateString(url) ? (
          <WebView address={url} onPageChange={onNavigationStateChanged} renderLoading={Loading} />
        ) : (
          children
        )}
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    height: IS_IOS ? 64 : 44,
    marginTop: 16,
  },
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
