import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { PlainScreen } from '@/components/PlainScreen';
import { markEventAsVisited } from '@/foundation/appSettings/slice';
import { WEB_DEEP_LINK } from '@/foundation/constants';
import { clearDeepLinkData } from '@/foundation/deepLink/actions';
import { getEvent } from '@/foundation/event/selectors';
import type { AppDispatch } from '@/foundation/store/types';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';

/** The first tab of an event. */
export function EventHome() {
  const dispatch = useDispatch<AppDispatch>();
  const { id, name } = useStoreSelector(getEvent);

  useEffect(() => {
    dispatch(markEventAsVisited(id));
    dispatch(clearDeepLinkData(WEB_DEEP_LINK)); // a link to this event has done its work
  }, [dispatch, id]);

  return <PlainScreen title={name} />;
}
