/*
 * Sets none of these props, so native lists keep FlashList's own defaults.
 */
import type {PlatformListProps} from './types';

export const platformListProps: PlatformListProps = {};
