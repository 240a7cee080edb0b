/*
 * Wraps the path in a file object without reading its contents here.
 */
import {File} from 'expo-file-system';
import type {FileAt} from './types';

export const fileAt: FileAt = async path => new File(path);
