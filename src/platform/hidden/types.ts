import type {ReactNode} from 'react';

export type WhileHiddenProps = {isHidden: boolean; children: ReactNode};
