import type {AnimationObject} from 'lottie-react-native';
import {processColor} from 'react-native';

/** Getters, so that each animation is loaded on first use rather than at startup. */
export const LoaderAnimations = {
  get defaultLoader(): AnimationObject {
    return require('../assets/animations/defaultLoader.json');
  },
  get loaderOne(): AnimationObject {
    return require('../assets/animations/loaderOne.json');
  },
  get loaderTwo(): AnimationObject {
    return require('../assets/animations/loaderTwo.json');
  },
  get loaderThree(): AnimationObject {
    return require('../assets/animations/loaderThree.json');
  },
  get loaderFour(): AnimationObject {
    return require('../assets/animations/loaderFour.json');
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
 * Returns a copy of the animation with the named layers (by default the first) recoloured. The web player has
 * no colour filters, so all platforms use this instead.
 */
export function tinted(
  animation: AnimationObject,
  colour: string,
  layers?: readonly string[],
): AnimationObject {
  const argb = Number(processColor(colour) ?? 0) >>> 0;
  const colourValue = {a: 0, k: [16, 8, 0].map(bits => ((argb >>> bits) & 255) / 255)};
  const recolour = (shape: Shape): Shape => ({
    ...shape,
    ...(shape.it && {it: shape.it.map(recolour)}),
    ...((shape.ty === 'fl' || shape.ty === 'st') && {c: colourValue}),
  });
  const allLayers: Layer[] = animation.layers;
  const layerNames = layers ?? [allLayers[0]?.nm];
  return {
    ...animation,
    layers: allLayers.map(layer =>
      layerNames.includes(layer.nm) ? {...layer, shapes: layer.shapes?.map(recolour)} : layer,
    ),
  };
}
