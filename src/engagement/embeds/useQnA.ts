import { useIsFocused } from '@react-navigation/native';
import { useEffect, useLayoutEffect, useState } from 'react';
import { getCurrentLogin } from '@/api/credentials';
import { mayComeLater } from '@/foundation/errors/connectionFailure';
import { useRecursiveTimeout } from '@/foundation/hooks/useRecursiveTimeout';
import { derivePressedColor } from '@/foundation/theme/colorTools';
import { QnaManagerNativeModule } from '@/qnaModule/actions';
import type { QnaSessionDetails, QnaTokens } from '@/qnaModule/types';

type Options = {
  eventId: number;
  qnaSessionId: number;
  colors: { mainColor: string; buttonTextColor: string };
};

/** Milliseconds until a lost answer is asked for again. */
const PAUSE = 10_000;

async function readTokens(): Promise<QnaTokens | undefined> {
  try {
    const login = await getCurrentLogin();
    return login && { refresh_token: login.refresh_token ?? '', access_token: login.access_token };
  } catch {
    return undefined; // the credential store has reported it
  }
}

/**
 * Starts the questions of a session, and tells whether they are there. It tries again when the answer
 * was lost, and after a refusal with a new `retryStamp`.
 */
export function useQnA(
  isEnabled: boolean,
  { eventId, qnaSessionId, colors: { mainColor, buttonTextColor } }: Options,
  retryStamp?: string,
): boolean {
  const isFocused = useIsFocused();
  const [tokens, setTokens] = useState<QnaTokens>();
  const [details, setDetails] = useState<QnaSessionDetails>();
  const isAvailable = details !== undefined;
  const [losses, setLosses] = useState(0);
  const [isLost, setIsLost] = useState(false);
  useRecursiveTimeout(() => setLosses(losses + 1), isLost ? PAUSE : null);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new stamp or colour tries again
  useEffect(() => {
    setIsLost(false);
    if (!isEnabled) setDetails(undefined);
    if (!isEnabled || isAvailable) return;
    let isWanted = true;
    const ifWanted =
      <Found>(take: (found: Found) => void) =>
      (found: Found) => {
        if (isWanted) take(found);
      };
    if (tokens) {
      const { getQnaSessionDetails } = QnaManagerNativeModule;
      const onFailure = ifWanted((problem) => setIsLost(mayComeLater(problem)));
      getQnaSessionDetails(tokens, eventId, qnaSessionId, onFailure, ifWanted(setDetails));
    } else {
      readTokens().then(ifWanted(setTokens));
    }
    return () => {
      isWanted = false;
    };
  }, [
    isEnabled,
    isAvailable,
    tokens,
    eventId,
    qnaSessionId,
    mainColor,
    buttonTextColor,
    retryStamp,
    losses,
  ]);

  // Before anything below asks. Another session's page may have been open above this one.
  // biome-ignore lint/correctness/useExhaustiveDependencies: other colours start nothing anew
  useLayoutEffect(() => {
    if (!isFocused || !tokens || !details) return;
    QnaManagerNativeModule.initQnaManager(tokens, details, {
      mainColor,
      buttonTextColor,
      mainColorDarken: derivePressedColor(mainColor, true),
      mainColorLighten: derivePressedColor(mainColor),
    });
  }, [isFocused, tokens, details]);

  return isEnabled && isAvailable;
}
