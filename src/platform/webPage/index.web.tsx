import {useEffect, useEffectEvent, useId, useRef} from 'react';
import {pushGuardEntry} from '../back';
import type {WebPageComponent} from './types';

/**
 * An iframe. Same-origin URLs are read directly; sandbox pages on another port report theirs with
 * `postMessage`. An iframe cannot send headers of its own.
 */
export const WebPage: WebPageComponent = ({url, body, onNavigate, onError}) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const name = useId();
  const hasLoaded = useRef(false);

  const handleMessage = useEffectEvent(({source, data}: MessageEvent<unknown>) => {
    const pageUrl = typeof data === 'object' && data !== null && 'url' in data ? data.url : undefined;
    if (source === frame.current?.contentWindow && typeof pageUrl === 'string') onNavigate?.(pageUrl);
  });
  useEffect(() => {
    const listener = (event: MessageEvent<unknown>) => handleMessage(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);
  useEffect(() => pushGuardEntry, []); // the iframe's history entries outlive it
  useEffect(() => {
    if (body !== undefined) postForm(url, body, name);
  }, [url, body, name]);

  return (
    <iframe
      ref={frame}
      name={name}
      src={body === undefined ? url : undefined}
      title={url}
      style={{flex: 1, border: 0, width: '100%', height: '100%', background: '#FFFFFF'}}
      onLoad={() => {
        pushGuardEntry();
        const pageUrl = readFrameUrl(frame.current);
        // A page of our own origin is unreadable only if the browser shows its error page.
        if (!pageUrl && new URL(url, location.href).origin === location.origin)
          return onError?.(hasLoaded.current);
        hasLoaded.current = true;
        if (pageUrl) onNavigate?.(pageUrl);
      }}
    />
  );
};

function postForm(action: string, body: string, target: string) {
  const form = Object.assign(document.createElement('form'), {method: 'post', action, target, hidden: true});
  for (const [name, value] of new URLSearchParams(body)) {
    form.append(Object.assign(document.createElement('input'), {name, value}));
  }
  document.body.append(form);
  form.submit();
  form.remove();
}

function readFrameUrl(frame: HTMLIFrameElement | null): string | undefined {
  try {
    return frame?.contentWindow?.location.href;
  } catch {
    return undefined; // cross-origin access throws
  }
}
