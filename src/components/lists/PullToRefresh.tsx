import { type ComponentProps, useEffect, useState } from 'react';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { networkValidator } from '@/foundation/connection/connectivity';
import { spoken } from '@/foundation/texts/spoken';
import { useTheme } from '@/foundation/theme/useTheme';
import { RefreshControl } from '@/platform/refreshControl';

/** Milliseconds for which the wheel turns at least, so that people see that they were heard. */
const LEAST_TURN = 600;

type Props = Partial<ComponentProps<typeof RefreshControl>> & {
  refreshing?: boolean;
  /** Called only when the device is online. */
  onRefresh: () => unknown;
};

/**
 * The `refreshControl` of scroll views and lists. In a browser, mouse and keyboard have a button
 * for it.
 */
export function PullToRefresh({ refreshing = false, onRefresh, ...fromList }: Props) {
  const { colors } = useTheme();
  const [isTurning, setIsTurning] = useState(false);

  useEffect(() => {
    if (!isTurning) return;
    const timer = setTimeout(() => setIsTurning(false), LEAST_TURN);
    return () => clearTimeout(timer);
  }, [isTurning]);

  return (
    <RefreshControl
      {...fromList}
      refreshing={refreshing || isTurning}
      onRefresh={() => {
        setIsTurning(true);
        networkValidator(onRefresh);
      }}
      color={colors.mainTitleColor}
      backgroundColor={colors.backgroundCardsColor}
      label={spoken.refresh}
      icon={<CustomIcon name="refresh-line-vesk" size={20} color={colors.mainTitleColor} />}
    />
  );
}
