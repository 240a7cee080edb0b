import {createElement, type CSSProperties} from 'react';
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
      {source ? <HtmlImage key={source} url={source} fit={contentFit} {...rest} /> : null}
    </View>
  );
}

type HtmlImageProps = Omit<RemotePictureProps, 'source' | 'contentFit' | 'style'> & {
  url: string;
  fit: 'cover' | 'contain';
};

const HtmlImage = ({url, fit, priority, accessibilityLabel = '', onLoadEnd, onError}: HtmlImageProps) =>
  createElement('img', {
    ref: loadWhenIdle,
    'data-src': url,
    alt: accessibilityLabel,
    decoding: 'async',
    draggable: false,
    fetchPriority: priority === 'normal' ? 'auto' : priority,
    onLoad: onLoadEnd,
    onError: ({currentTarget}) => {
      currentTarget.style.visibility = 'hidden'; // hide the browser's broken-image icon
      onError?.();
      onLoadEnd?.();
    },
    style: fit === 'cover' ? coverStyle : containStyle,
  });

const IDLE_TIMEOUT_MS = 300;

/**
 * Requests the image once the page is idle, because responses are handled on the main thread: at launch, texts would
 * show later. An image that leaves the screen before that is never requested. Defined outside the component, since a
 * new ref would load the image again.
 */
function loadWhenIdle(image: HTMLImageElement) {
  const load = () => (image.src = image.dataset.src!);
  // Safari has no `requestIdleCallback`.
  if (!('requestIdleCallback' in window)) {
    const timer = setTimeout(load);
    return () => clearTimeout(timer);
  }
  const handle = requestIdleCallback(load, {timeout: IDLE_TIMEOUT_MS});
  return () => cancelIdleCallback(handle);
}

// Transparent, because the browser shows `alt` until the image has loaded.
const coverStyle: CSSProperties = {width: '100%', height: '100%', objectFit: 'cover', color: 'transparent'};
const containStyle: CSSProperties = {...coverStyle, objectFit: 'contain'};

const styles = StyleSheet.create({clip: {overflow: 'hidden'}});
