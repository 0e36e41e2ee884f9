import { NoticePage } from '@/app/notices/NoticePage';
import { storage } from '@/foundation/texts';

/** The device gives the app no storage. */
export const StartFailed = () => (
  <NoticePage
    icon="error-warning-line-vesk"
    title={storage.failedTitle}
    text={storage.failedText}
  />
);
