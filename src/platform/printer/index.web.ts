/*
 * Connects the simulated printer to a panel on the page, and reads logo pixels through a canvas.
 */
import {launch} from '@/platform/launch';
import {createSimulation} from './simulation';
import type {Pixels, Printer} from './types';

/**
 * Imports the panel on first use. Later calls get the same module, so all receipts land in one
 * panel.
 */
const loadPanel = () => import('./panel.web');

const simulation = createSimulation({
  // `simulation` is read only when a connection is made, after the constant has its value.
  onConnect: () => void loadPanel().then(panel => panel.showPanel(simulation.setPower)),
  onWrite: bytes => void loadPanel().then(panel => panel.addReceipt(bytes)),
});

async function loadPixels(url: string, width: number): Promise<Pixels> {
  const image = await createImageBitmap(await (await fetch(url)).blob());
  // Keeps the proportions: 400 by 100 at a width of 200 gives a height of 50.
  const height = Math.round((image.height * width) / image.width);
  const context = new OffscreenCanvas(width, height).getContext('2d')!;
  context.drawImage(image, 0, 0, width, height);
  return context.getImageData(0, 0, width, height);
}

/** A simulated printer. Once it is connected, a panel shows its power switch and its receipts. */
export const printer: Printer = {
  ...simulation.bluetooth,
  isAvailable: launch.platform === 'android',
  loadPixels,
};
