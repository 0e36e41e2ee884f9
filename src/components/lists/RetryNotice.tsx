import { LinkVesk } from '@/components/buttons/LinkVesk';
import { Notice } from '@/components/lists/Notice';
import { chat } from '@/foundation/texts';

type Props = { title: string; onRetry: () => void };

/** In place of what could not be loaded, with the way to try again. */
export const RetryNotice = ({ title, onRetry }: Props) => (
  <Notice isCentred icon="cloud-off-line-vesk" title={title}>
    <LinkVesk text={chat.tryAgain} onPress={onRetry} />
  </Notice>
);
