import type {ComponentType} from 'react';
import type {ViewProps, ViewStyle} from 'react-native';

export type CellProps = ViewProps & {style: ViewStyle};

/** Wraps each row of a virtualised list. If undefined, the list uses a plain `View`. */
export type ListCellComponent = ComponentType<CellProps> | undefined;
