import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback, useState } from 'react';
import { useLatest } from '@/foundation/hooks/useLatest';
import { useAppNavigation, useAppRoute } from '@/foundation/navigation/hooks';
import type { RootNavigation, Route } from '@/foundation/navigation/types';
import type { AppDispatch } from '@/foundation/store/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { hardwareBack } from '@/platform/hardwareBack';

type Props = {
  /** The one of the first drawing counts for as long as the screen lives. */
  onBackPress: (navigation: RootNavigation, route: Route, dispatch: AppDispatch) => void;
  children: ReactNode;
};

/** While its screen has the focus, the hardware back button does what `onBackPress` does, no more. */
export function ScreenWithCustomHardwareBack({ onBackPress, children }: Props) {
  const [handle] = useState(() => onBackPress);
  const navigation = useAppNavigation();
  const route = useAppRoute();
  const dispatch = useStoreDispatch();
  const press = useLatest(() => handle(navigation, route, dispatch));
  useFocusEffect(useCallback(() => hardwareBack.listen(() => press.current()), [press]));
  return children;
}
