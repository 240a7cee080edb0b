import type {Shop} from './draft';
import {restaurants} from './restaurants';

/** The order gives the ids: add new shops at the end of their list, and new lists at the end of this one. */
export const shops: readonly Shop[] = [...restaurants];
