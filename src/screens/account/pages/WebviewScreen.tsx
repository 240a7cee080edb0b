import type {StaticScreenProps} from '@react-navigation/native';
import {useState} from 'react';
import {NoDataView} from '@/components/lists/NoDataView';
import {TryAgain} from '@/components/lists/TryAgain';
import {TitledScreen} from '@/components/TitledScreen';
import {isWebUrl} from '@/domain/html';
import {WebPage} from '@/platform/webPage';
import type {RouteParams} from '@/routing/params';

/** Shows a web page. The URL comes from the back end, so other schemes, such as `file:`, are not loaded. */
export function WebviewScreen({route: {params}}: StaticScreenProps<RouteParams['webViewScreen']>) {
  const url = params?.url ?? '';
  const [failedUrl, setFailedUrl] = useState<string>();
  return (
    <TitledScreen title={params?.title ?? ''}>
      {!isWebUrl(url) ? (
        <NoDataView />
      ) : url === failedUrl ? (
        <TryAgain onPress={() => setFailedUrl(undefined)} />
      ) : (
        <WebPage url={url} onError={() => setFailedUrl(url)} />
      )}
    </TitledScreen>
  );
}
