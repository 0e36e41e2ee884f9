import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ToggleIconButton } from '@/components/buttons/ToggleIconButton';
import { networkValidator } from '@/foundation/connection/connectivity';
import { useLatest } from '@/foundation/hooks/useLatest';
import { firstAndLast } from '@/foundation/utilities/firstAndLast';

/** Milliseconds in which further presses are one with the first. */
const BURST = 1000;

type Props = {
  isFavourite: boolean;
  /** Called only when the device is online. */
  toggle: () => unknown;
  'aria-label'?: string;
  style?: StyleProp<ViewStyle>;
};

/** Makes a session a favourite, or takes that back. */
export function HeartButton({ isFavourite, toggle, ...look }: Props) {
  const latest = useLatest(toggle);
  const [press] = useState(() =>
    firstAndLast(() => networkValidator(() => latest.current()), BURST),
  );
  return (
    <ToggleIconButton
      {...look}
      isToggled={isFavourite}
      icon={isFavourite ? 'heart-3-fill-vesk' : 'heart-3-line-vesk'}
      onPress={press}
    />
  );
}
