import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { spoken } from '@/foundation/texts/spoken';
import { drawnShadow } from '@/foundation/theme/shadow';
import { FOOTER_TOP_SHADOW, VERTICAL_MARGIN_CURRENT } from '@/foundation/theme/sizes';

type Props = {
  goBack: () => void;
  isBackDisabled: boolean;
  reloadPage: () => void;
  goForward: () => void;
  isForwardDisabled: boolean;
  /** A fourth button, for a page that may refuse to show here. */
  openInTab?: () => void;
  /** Reaches down to the edge of the screen. */
  isModal?: boolean;
  backgroundColor: string;
};

export function WebViewFooterVesk({
  goBack,
  isBackDisabled,
  reloadPage,
  goForward,
  isForwardDisabled,
  openInTab,
  isModal = false,
  backgroundColor,
}: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { backgroundColor }, isModal && { paddingBottom: bottom }]}>
      <TertiaryButtonVesk name="arrow-left-line-vesk" disabled={isBackDisabled} onPress={goBack} />
      <TertiaryButtonVesk name="refresh-line-vesk" onPress={reloadPage} />
      <TertiaryButtonVesk
        name="arrow-right-line-vesk"
        disabled={isForwardDisabled}
        onPress={goForward}
      />
      {openInTab ? (
        <TertiaryButtonVesk
          name="external-link-line-vesk"
          aria-label={spoken.openInTab}
          onPress={openInTab}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
    boxSizing: 'content-box',
    height: 3 * VERTICAL_MARGIN_CURRENT,
    ...drawnShadow(FOOTER_TOP_SHADOW),
  },
});
