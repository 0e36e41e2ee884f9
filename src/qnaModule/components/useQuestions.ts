import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { onError } from '@/foundation/errors/onError';
import { events } from '@/qnaModule/events';
import { refreshQuestions } from '@/qnaModule/services/questions';

/** Brings the questions up to date whenever a screen with them comes to the front. */
export function useQuestions() {
  const [state, setState] = useState<'loading' | 'failed' | 'here'>('loading');

  const refresh = useCallback(async () => {
    try {
      await refreshQuestions();
      setState('here');
    } catch (error) {
      onError({ error });
      setState('failed');
    }
  }, []);

  useFocusEffect(
    useCallback(() => {
      refresh();
      const reports = events.addListener('SUBMIT_QUESTION_STATE_UPDATE', ({ toastType }) => {
        if (toastType === 'posted') refresh();
      });
      return () => reports.remove();
    }, [refresh]),
  );

  return { state, refresh };
}

let openScreens = 0;

/** Tells the app when somebody has left the last of the module's screens. */
export function useClosingReport() {
  useEffect(() => {
    openScreens += 1;
    return () => {
      openScreens -= 1;
      if (openScreens === 0) events.emit('QNA_STATE_UPDATE', { qnaEventType: 'qnaClosed' });
    };
  }, []);
}
