import {useLayoutEffect, useRef, type CSSProperties} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import type {RemotePictureProps} from './types';

/**
 * Uses a plain `<img>`, which the browser caches and scales. The native component repeats that work in
 * JavaScript, which halves the frame rate of a long list on a slow machine.
 */
export function RemotePicture({source, contentFit = 'cover', style, ...rest}: RemotePictureProps) {
  if (source !== undefined && typeof source !== 'string')
    return <Image source={source} resizeMode={contentFit} style={style} />;
  return (
    <View style={[styles.clip, style]}>
      {source ? <HtmlImage url={source} fit={contentFit} {...rest} /> : null}
    </View>
  );
}

type HtmlImageProps = Omit<RemotePictureProps, 'source' | 'contentFit' | 'style'> & {
  url: string;
  fit: 'cover' | 'contain';
};

/** A recycled list row keeps its `<img>`: changing the URL costs the browser far less than replacing the element. */
function HtmlImage({url, fit, priority, accessibilityLabel = '', onLoadEnd, onError}: HtmlImageProps) {
  const image = useRef<HTMLImageElement>(null);
  useLayoutEffect(() => loadWhenIdle(image.current!, url), [url]);
  return (
    <img
      ref={image}
      alt={accessibilityLabel}
      decoding="async"
      draggable={false}
      fetchPriority={priority === 'normal' ? 'auto' : priority}
      onLoad={({currentTarget}) => {
        currentTarget.style.visibility = '';
        onLoadEnd?.();
      }}
      onError={() => {
        onError?.();
        onLoadEnd?.();
      }}
      style={fit === 'cover' ? coverStyle : containStyle}
    />
  );
}

const IDLE_TIMEOUT_MS = 300;

/**
 * Requests the image once the page is idle, because responses are handled on the main thread: at launch, texts would
 * show later. An image that leaves the screen before that is never requested.
 */
function loadWhenIdle(image: HTMLImageElement, url: string) {
  image.style.visibility = 'hidden'; // until it has loaded, in place of the previous image or a broken-image icon
  const load = () => (image.src = url);
  // Safari has no `requestIdleCallback`.
  if (!('requestIdleCallback' in window)) {
    const timer = setTimeout(load);
    return () => clearTimeout(timer);
  }
  const handle = requestIdleCallback(load, {timeout: IDLE_TIMEOUT_MS});
  return () => cancelIdleCallback(handle);
}

const coverStyle: CSSProperties = {width: '100%', height: '100%', objectFit: 'cover'};
const containStyle: CSSProperties = {...coverStyle, objectFit: 'contain'};

const styles = StyleSheet.create({clip: {overflow: 'hidden'}});
