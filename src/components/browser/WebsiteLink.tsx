import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { WebLink } from '@/components/buttons/WebLink';
import { lazyPiece } from '@/components/screen/lazyScreen';
import { onError } from '@/foundation/errors/onError';
import { toWebAddress } from '@/foundation/links/webAddress';

const Browser = lazyPiece(
  async () => (await import('@/components/browser/TarvoWebViewModal')).TarvoWebViewModal,
);

type Props = {
  /** As somebody typed it, and as it is shown. */
  website: string;
  color: string;
  /** Runs before the page opens. */
  onOpen?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Opens somebody's website inside the app. */
export function WebsiteLink({ website, color, onOpen, style }: Props) {
  const [page, setPage] = useState('');
  const [isOpen, setIsOpen] = useState(false);

  function open() {
    onOpen?.();
    try {
      setPage(toWebAddress(website));
      setIsOpen(true);
    } catch (error) {
      onError({ error });
    }
  }

  return (
    <>
      <WebLink
        iconName="global-line-vesk"
        text={website}
        color={color}
        style={style}
        onPress={open}
      />
      {page ? (
        <Browser
          url={page}
          title={website}
          showWebView={isOpen}
          closeModal={() => setIsOpen(false)}
        />
      ) : null}
    </>
  );
}
