import type {ComponentType} from 'react';
import type {InputKit} from '@/components/inputs/types';
import type {AuthPageProps} from './AuthPage';

/** The layout and the inputs that a design gives to a shared auth form. */
export type AuthDesign = {Page: ComponentType<Omit<AuthPageProps, 'header'>>; kit: InputKit};
