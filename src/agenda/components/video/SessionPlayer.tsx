import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TarvoVideoWebView } from '@/agenda/components/video/TarvoVideoWebView';
import type { DecoratedSession } from '@/agenda/types';
import { useTimeout } from '@/foundation/hooks/useTimeout';

/** Milliseconds until a page has moved in. A player that is made meanwhile would make it stumble. */
const TRANSITION = 400;

type Props = { session: DecoratedSession; virtualUrl: string };

export function SessionPlayer({ virtualUrl }: Props) {
  const [isReady, setIsReady] = useState(false);
  useTimeout(() => setIsReady(true), TRANSITION, true);
  return (
    <View style={StyleSheet.absoluteFill}>
      {isReady ? <TarvoVideoWebView url={virtualUrl} /> : null}
    </View>
  );
}
