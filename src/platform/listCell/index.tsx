/*
 * Supplies no component, so native rows get no extra wrapper.
 */
import type {ListCellComponent} from './types';

export const ListCell: ListCellComponent = undefined;
