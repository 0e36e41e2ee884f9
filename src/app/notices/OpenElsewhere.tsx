import { NoticePage } from '@/app/notices/NoticePage';
import { storage } from '@/foundation/texts';
import { otherTab } from '@/platform/otherTab';

/** What a browser's tab shows once a newer one has the app. */
export const OpenElsewhere = () => (
  <NoticePage
    icon="external-link-line-vesk"
    title={storage.elsewhereTitle}
    text={storage.elsewhereText}
    button={{ text: storage.takeBack, onPress: otherTab.takeBack }}
  />
);
