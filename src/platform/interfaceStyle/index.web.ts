import type {InterfaceStyleAdapter} from './types';

/** A page can't change `prefers-color-scheme`, only how the browser draws its own controls and scroll bars. */
export const InterfaceStyle: InterfaceStyleAdapter = {
  setStyle(style) {
    document.documentElement.style.colorScheme = style === 'unspecified' ? 'light dark' : style;
  },
};
