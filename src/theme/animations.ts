import type {AnimationObject} from 'lottie-react-native';
import {processColor} from 'react-native';

/** Getters, so that an animation is read when it is first played and not when the app starts. */
export const LoaderAnimations = {
  get defaultLoader(): AnimationObject {
    return require('../assets/animations/defaultLoader.json');
  },
  get loaderOne(): AnimationObject {
    return require('../assets/animations/loaderOne.json');
  },
  get loaderFive(): AnimationObject {
    return require('../assets/animations/loaderFive.json');
  },
  get loaderSix(): AnimationObject {
    return require('../assets/animations/loaderSix.json');
  },
  get noDataFound(): AnimationObject {
    return require('../assets/animations/noDataFound.json');
  },
  get searchLoader(): AnimationObject {
    return require('../assets/animations/searchLoader.json');
  },
  get searchingLoader(): AnimationObject {
    return require('../assets/animations/searchingLoader.json');
  },
};

type Shape = {ty: string; it?: Shape[]};
type Layer = {nm: string; shapes?: Shape[]};

/**
 * The animation with some of its layers in one colour, the first layer if none is named. The browser's player has no
 * colour filters, so phones take the colour from here as well.
 */
export function tinted(
  animation: AnimationObject,
  colour: string,
  layers?: readonly string[],
): AnimationObject {
  const argb = Number(processColor(colour) ?? 0) >>> 0;
  const paint = {a: 0, k: [16, 8, 0].map(bits => ((argb >>> bits) & 255) / 255)};
  const recolour = (shape: Shape): Shape => ({
    ...shape,
    ...(shape.it && {it: shape.it.map(recolour)}),
    ...((shape.ty === 'fl' || shape.ty === 'st') && {c: paint}),
  });
  const all: Layer[] = animation.layers;
  const chosen = layers ?? [all[0]?.nm];
  return {
    ...animation,
    layers: all.map(layer =>
      chosen.includes(layer.nm) ? {...layer, shapes: layer.shapes?.map(recolour)} : layer,
    ),
  };
}
