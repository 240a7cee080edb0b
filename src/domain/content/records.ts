import type {Flag, Numeric} from '@/domain/flag';

export type CmsPageItem = {id: Numeric; title?: string | null; slug?: string | null};

/** Every tenant's privacy policy has this id. */
export const PRIVACY_PAGE: CmsPageItem = {id: 1, slug: 'privacy-policy', title: 'Privacy Policy'};

/** An upload that a sign-up page asks for. `file_type` is "Pdf", "Image" or "Text". */
export type RegistrationDocument = {
  id: Numeric;
  name?: string | null;
  primary?: {name?: string | null; slug?: string | null} | null;
  file_type?: string | null;
  is_required?: Flag;
};

export type CmsPageDetail = {
  /** `type_of_form` is 1 for the vendor's sign-up form and 2 for the driver's. */
  page_detail?: {primary?: {description?: string | null; type_of_form?: Numeric | null} | null} | null;
  vendor_registration_documents?: RegistrationDocument[] | null;
  driver_registration_documents?: RegistrationDocument[] | null;
  tags?: {id: Numeric; name?: string | null}[] | null;
  teams?: {id?: Numeric | null; name?: string | null}[] | null;
  transport_types?: {id?: Numeric | null; image?: string | null}[] | null;
  /** A URL. */
  terms_and_conditions?: string | null;
};
