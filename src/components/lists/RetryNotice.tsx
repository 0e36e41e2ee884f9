import type { ReactNode } from 'react';
import { LinkVesk } from '@/components/buttons/LinkVesk';
import { Notice } from '@/components/lists/Notice';
import { networkValidator } from '@/foundation/connection/connectivity';
import { chat } from '@/foundation/texts';

type Props = {
  title: string;
  text?: string;
  /** Called only when the device is online. */
  onRetry: () => unknown;
  /** What else can be done. */
  children?: ReactNode;
};

/** In place of what could not be loaded, with the way to try again. */
export const RetryNotice = ({ title, text, onRetry, children }: Props) => (
  <Notice isCentred icon="cloud-off-line-vesk" title={title} text={text}>
    <LinkVesk text={chat.tryAgain} onPress={() => networkValidator(onRetry)} />
    {children}
  </Notice>
);
