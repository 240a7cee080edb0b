/*
 * Passes the requested style straight to React Native's `Appearance`, which applies it app-wide.
 */
import {Appearance} from 'react-native';
import type {InterfaceStyleAdapter} from './types';

export const InterfaceStyle: InterfaceStyleAdapter = {setStyle: style => Appearance.setColorScheme(style)};
