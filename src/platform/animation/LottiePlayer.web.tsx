/*
 * Points the web player at the WebAssembly file served by the app itself, before any animation
 * renders.
 */
import {setWasmUrl} from '@lottiefiles/dotlottie-react';
import Lottie from 'lottie-react-native';
import type {PlayerProps} from './types';

setWasmUrl('/dotlottie-player.wasm');

const fullSize = {width: '100%', height: '100%'};

export default function LottiePlayer(props: PlayerProps) {
  return <Lottie {...props} autoPlay webStyle={fullSize} />;
}
