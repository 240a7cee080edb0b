/*
 * Fetches the path and reads the whole response into memory.
 */
import type {FileAt} from './types';

export const fileAt: FileAt = async path => (await fetch(path)).blob();
