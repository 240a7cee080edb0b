import type {OrderRecord, OrderVendorProduct} from './records';

export type ReturnReason = {title?: string | null; name?: string | null};

/** An entry of the upload response. A return request names the photo by `name`. */
export type UploadedImage = {img_path?: string | null; name: string};

export type ReturnOrderParams = {
  selectProductForRetrun: OrderVendorProduct;
  selectedOrderForReturn?: OrderRecord;
  reasons?: {value: string; label: string}[];
};

export const reasonOptions = (reasons: readonly ReturnReason[] | null | undefined) =>
  (reasons ?? []).flatMap(({title, name}) => {
    const label = title || name;
    return label ? [{value: label, label}] : [];
  });
