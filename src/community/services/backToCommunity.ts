import { openTab } from '@/foundation/navigation/openTab';
import type { RootNavigation } from '@/foundation/navigation/types';
import type { AsyncAction } from '@/foundation/store/types';

/** Leaves a person's page for the community, else for where it was opened. */
export const backToCommunity =
  (navigation: RootNavigation): AsyncAction =>
  (_dispatch, getState) => {
    const { communityPageData, currentMoreTabRoute } = getState().eventData;
    if (communityPageData.index) openTab(navigation, communityPageData, currentMoreTabRoute);
    else navigation.goBack();
  };
