import {StatusButtonsPreview} from './StatusButtonsPreview';

export const ordersPreviews = {
  OrderCardStatusButtons: () => StatusButtonsPreview,
};
