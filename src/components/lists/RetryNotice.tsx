import { type ReactNode, useState } from 'react';
import { LinkVesk } from '@/components/buttons/LinkVesk';
import { FirstLoad } from '@/components/lists/FirstLoad';
import { Notice } from '@/components/lists/Notice';
import { networkValidator } from '@/foundation/connection/connectivity';
import { chat } from '@/foundation/texts';

type Props = {
  title: string;
  text?: string;
  /** Called only when the device is online. The loader shows until its end. */
  onRetry: () => Promise<unknown>;
  /** What else can be done. */
  children?: ReactNode;
};

/** In place of what could not be loaded, with the way to try again. It stays while the app does so by itself. */
export function RetryNotice({ title, text, onRetry, children }: Props) {
  const [isTrying, setIsTrying] = useState(false);
  async function retry() {
    setIsTrying(true);
    try {
      await onRetry();
    } finally {
      setIsTrying(false);
    }
  }
  if (isTrying) return <FirstLoad />;
  return (
    <Notice isCentred icon="cloud-off-line-vesk" title={title} text={text}>
      <LinkVesk text={chat.tryAgain} onPress={() => networkValidator(retry)} />
      {children}
    </Notice>
  );
}
