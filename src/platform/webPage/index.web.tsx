import {useEffect, useEffectEvent, useRef} from 'react';
import {pushGuardEntry} from '../back';
import type {WebPageComponent} from './types';

/**
 * An iframe. Same-origin URLs are read directly; sandbox pages on another port report theirs with
 * `postMessage`.
 */
export const WebPage: WebPageComponent = ({url, onNavigate}) => {
  const frame = useRef<HTMLIFrameElement>(null);

  const handleMessage = useEffectEvent(({source, data}: MessageEvent<unknown>) => {
    const pageUrl = typeof data === 'object' && data !== null && 'address' in data ? data.address : undefined;
    if (source === frame.current?.contentWindow && typeof pageUrl === 'string') onNavigate?.(pageUrl);
  });
  useEffect(() => {
    const listener = (event: MessageEvent<unknown>) => handleMessage(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);
  useEffect(() => pushGuardEntry, []); // the iframe's history entries outlive it

  return (
    <iframe
      ref={frame}
      src={url}
      title={url}
      style={{flex: 1, border: 0, width: '100%', height: '100%', background: '#FFFFFF'}}
      onLoad={() => {
        pushGuardEntry();
        const pageUrl = readFrameUrl(frame.current);
        if (pageUrl) onNavigate?.(pageUrl);
      }}
    />
  );
};

function readFrameUrl(frame: HTMLIFrameElement | null): string | undefined {
  try {
    return frame?.contentWindow?.location.href;
  } catch {
    return undefined; // cross-origin access throws
  }
}
