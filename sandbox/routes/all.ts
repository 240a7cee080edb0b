import type {Route} from '../engine/route';

export const routes: readonly Route[] = [];
