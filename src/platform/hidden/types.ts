/*
 * Says whether the screen around the children is covered; native ignores it.
 */
import type {ReactNode} from 'react';

export type PauseWhenHiddenProps = {isHidden: boolean; children: ReactNode};
