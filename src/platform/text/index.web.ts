import {app} from '@/platform/app';
import type {TextPlatform} from './types';

const DEFAULT_FONT_SIZE = 16;

// The browser's font size setting is only exposed through the root element.
const fontScale = parseFloat(getComputedStyle(document.documentElement).fontSize) / DEFAULT_FONT_SIZE || 1;

export const text: TextPlatform = {fontScale, alignStart: app.isRTL() ? 'right' : 'left'};
