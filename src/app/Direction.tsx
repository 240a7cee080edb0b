import type {ReactNode} from 'react';

/** Native mirrors the layout for right-to-left languages itself. */
export const Direction = ({children}: {children: ReactNode}) => children;
