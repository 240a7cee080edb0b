import {device} from '@/platform/device';
import {createSimulation} from '@/platform/printer/simulation';
import type {Printer} from '@/platform/printer/types';

/** The bytes of each receipt printed so far. */
export const printed: Uint8Array[] = [];

export const simulation = createSimulation({onWrite: bytes => void printed.push(bytes)});

export const printer: Printer = {
  ...simulation.bluetooth,
  isAvailable: false,
  /** A black square. */
  loadPixels: async (_url, width) => ({
    width,
    height: width,
    data: new Uint8Array(width * width * 4).map((_, i) => (i % 4 === 3 ? 255 : 0)),
  }),
};

// Defined afterwards, because Babel would evaluate a getter next to a spread only once.
Object.defineProperty(printer, 'isAvailable', {get: () => device.platform === 'android'});
