import {OrderDetail2} from './OrderDetail2';
import {StatusButtonsPreview} from './StatusButtonsPreview';

export const ordersPreviews = {
  OrderDetail2: () => OrderDetail2,
  OrderCardStatusButtons: () => StatusButtonsPreview,
};
