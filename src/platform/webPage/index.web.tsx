import {useEffect, useEffectEvent, useRef} from 'react';
import {layAnew} from '../back';
import type {WebPage as Contract} from './types';

/** A frame. Pages of our own origin can be followed; those of the sandbox on another port tell where they are. */
export const WebPage: Contract = ({url, onNavigate}) => {
  const frame = useRef<HTMLIFrameElement>(null);

  const hear = useEffectEvent(({source, data}: MessageEvent<unknown>) => {
    const address = typeof data === 'object' && data !== null && 'address' in data ? data.address : undefined;
    if (source === frame.current?.contentWindow && typeof address === 'string') onNavigate?.(address);
  });
  useEffect(() => {
    const listen = (event: MessageEvent<unknown>) => hear(event);
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);
  useEffect(() => layAnew, []); // what the frame laid outlives it

  return (
    <iframe
      ref={frame}
      src={url}
      title={url}
      style={{flex: 1, border: 0, width: '100%', height: '100%', background: '#FFFFFF'}}
      onLoad={() => {
        layAnew();
        const address = readAddress(frame.current);
        if (address) onNavigate?.(address);
      }}
    />
  );
};

function readAddress(frame: HTMLIFrameElement | null): string | undefined {
  try {
    return frame?.contentWindow?.location.href;
  } catch {
    return undefined; // another origin keeps it to itself
  }
}
