import {createElement, type CSSProperties} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import type {RemotePictureProps} from './types';

/**
 * The browser caches and scales by itself. The phones' component does it once more in scripts, which costs a long
 * list half of its frames on a slow machine.
 */
export function RemotePicture({source, contentFit = 'cover', style, ...rest}: RemotePictureProps) {
  if (source !== undefined && typeof source !== 'string')
    return <Image source={source} resizeMode={contentFit} style={style} />;
  return (
    <View style={[styles.clip, style]}>
      {source ? <Picture key={source} address={source} fit={contentFit} {...rest} /> : null}
    </View>
  );
}

type Props = Omit<RemotePictureProps, 'source' | 'contentFit' | 'style'> & {
  address: string;
  fit: 'cover' | 'contain';
};

const Picture = ({address, fit, priority, accessibilityLabel = '', onLoadEnd, onError}: Props) =>
  createElement('img', {
    src: address,
    alt: accessibilityLabel,
    decoding: 'async',
    draggable: false,
    fetchPriority: priority === 'normal' ? 'auto' : priority,
    onLoad: onLoadEnd,
    onError: ({currentTarget}) => {
      currentTarget.style.visibility = 'hidden'; // browsers draw a torn picture, over whatever lies below
      onError?.();
      onLoadEnd?.();
    },
    style: fit === 'cover' ? covers : contains,
  });

const covers: CSSProperties = {width: '100%', height: '100%', objectFit: 'cover'};
const contains: CSSProperties = {...covers, objectFit: 'contain'};

const styles = StyleSheet.create({clip: {overflow: 'hidden'}});
