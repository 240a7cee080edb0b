import type {ReactNode} from 'react';

/** Phones turn the whole layout round by themselves. */
export const Direction = ({children}: {children: ReactNode}) => children;
