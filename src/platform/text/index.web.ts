import {app} from '@/platform/app';
import type {TextPlatform} from './types';

const USUAL = 16;

// The letter size that is set in the browser reaches a page only through its root element.
const factor = parseFloat(getComputedStyle(document.documentElement).fontSize) / USUAL || 1;

export const text: TextPlatform = {factor: () => factor, start: app.isRTL() ? 'right' : 'left'};
