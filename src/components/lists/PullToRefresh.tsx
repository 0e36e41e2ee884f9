import { type ComponentProps, useState } from 'react';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { networkValidator } from '@/foundation/connection/connectivity';
import { spoken } from '@/foundation/texts/spoken';
import { useTheme } from '@/foundation/theme/useTheme';
import { RefreshControl } from '@/platform/refreshControl';

/** Milliseconds for which the wheel turns at least, so that people see that they were heard. */
const LEAST_TURN = 600;

type Props = Partial<ComponentProps<typeof RefreshControl>> & {
  refreshing?: boolean;
  /** Called only when the device is online. The wheel turns until it has ended. */
  onRefresh: () => unknown;
};

/**
 * The `refreshControl` of scroll views and lists. In a browser, mouse and keyboard have a button
 * for it.
 */
export function PullToRefresh({ refreshing = false, onRefresh, ...fromList }: Props) {
  const { colors } = useTheme();
  const [isTurning, setIsTurning] = useState(false);

  async function refresh() {
    setIsTurning(true);
    const turned = new Promise((resolve) => setTimeout(resolve, LEAST_TURN));
    let refreshed: unknown;
    await networkValidator(() => {
      refreshed = onRefresh();
    });
    await Promise.allSettled([refreshed, turned]);
    setIsTurning(false);
  }

  return (
    <RefreshControl
      {...fromList}
      refreshing={refreshing || isTurning}
      onRefresh={refresh}
      color={colors.mainTitleColor}
      backgroundColor={colors.backgroundCardsColor}
      label={spoken.refresh}
      icon={<CustomIcon name="refresh-line-vesk" size={20} color={colors.mainTitleColor} />}
    />
  );
}
