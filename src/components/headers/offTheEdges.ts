import { HORIZONTAL_SCREEN_MARGIN_CURRENT } from '@/foundation/theme/sizes';

/** A phone keeps a header's buttons off the edges by itself. The browser's header has to be told. */
export const offTheEdges = {
  headerLeftContainerStyle: { paddingLeft: HORIZONTAL_SCREEN_MARGIN_CURRENT },
  headerRightContainerStyle: { paddingRight: HORIZONTAL_SCREEN_MARGIN_CURRENT },
};
