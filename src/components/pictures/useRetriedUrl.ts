import {useEffect, useState} from 'react';
import {selectOffline} from '@/store/selectors';
import {AppStore} from '@/store/store';

function subscribeToReconnect(listener: () => void) {
  let wasOffline = selectOffline(AppStore.getState());
  return AppStore.subscribe(() => {
    const isOffline = selectOffline(AppStore.getState());
    if (wasOffline && !isOffline) listener();
    wasOffline = isOffline;
  });
}

/**
 * Returns the props of a `RemotePicture` that is requested again once the phone is back online. Its source is undefined
 * from a failure until then. Only a picture that has failed subscribes to the store.
 */
export function useRetriedUrl(url: string | undefined) {
  const [failedUrl, setFailedUrl] = useState<string>();
  useEffect(() => (failedUrl ? subscribeToReconnect(() => setFailedUrl(undefined)) : undefined), [failedUrl]);
  return {source: url === failedUrl ? undefined : url, onError: () => setFailedUrl(url)};
}
