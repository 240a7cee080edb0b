import type {Flag, Numeric} from '@/domain/flag';
import type {HomeBanner} from '@/domain/home/records';
import type {ImageRef} from '@/domain/image';

/** The tenant's settings from the back end: everything that differs between tenants' apps. */
export type AppSettings = {
  profile: TenantProfile;
  currencies?: TenantCurrency[] | null;
  languages?: TenantLanguage[] | null;
  banners?: HomeBanner[] | null;
  mobile_banners?: HomeBanner[] | null;
  domain_link?: string;
  dynamic_tutorial?: {file_name?: ImageRef | null}[] | null;
};

export type TenantProfile = {
  code: string;
  company_name: string;
  logo?: ImageRef | null;
  country?: {code: string; phonecode: Numeric};
  preferences: TenantPreferences;
};

export type TenantPreferences = {
  primary_color?: string | null;
  secondary_color?: string | null;
  regular_font?: string;
  medium_font?: string;
  bold_font?: string;
  tab_bar_style?: Numeric;
  home_page_style?: Numeric;
  business_type?: string;
  delivery_check?: Flag;
  takeaway_check?: Flag;
  dinein_check?: Flag;
  delivery_nomenclature?: string;
  takeaway_nomenclature?: string;
  dinein_nomenclature?: string;
  vendors_nomenclature?: string;
  map_key?: string;
  is_hyperlocal?: Flag;
  home_tag_line?: string;
  subscription_mode?: Flag;
  stripe_publishable_key?: string;
  razorpay_api_key?: string;
  off_scheduling_at_cart?: Flag;
  celebrity_check?: Flag;
  verify_email?: Flag;
  verify_phone?: Flag;
  tip_before_order?: Flag;
  tip_after_order?: Flag;
  pickup_delivery_service_area?: Flag;
  gifting?: Flag;
  customer_support_key?: string;
  customer_support_application_id?: string;
  google_login?: Flag;
  fb_login?: Flag;
  twitter_login?: Flag;
  apple_login?: Flag;
};

export type CurrencyInfo = {id: number; name?: string; symbol?: string; iso_code?: string};
export type LanguageInfo = {id: number; name?: string; nativeName?: string | null; sort_code?: string};
export type TenantCurrency = {currency: CurrencyInfo; currency_id: number; is_primary: Flag};
export type TenantLanguage = {language: LanguageInfo; language_id: number; is_primary: Flag};

/** An option of the currency or language picker. */
export type CurrencyOption = CurrencyInfo & {label: string; value: string};
export type LanguageOption = LanguageInfo & {label: string; value: string};

// Without a primary entry if the tenant's settings have no such list.
export type CurrencySelection = {all_currencies: CurrencyOption[]; primary_currency?: CurrencyInfo};
export type LanguageSelection = {all_languages: LanguageOption[]; primary_language?: LanguageInfo};

/** Font family names, although the field that holds them is called `fontSizeData`. */
export type FontSet = {regular?: string; medium?: string; bold?: string};

export type AppStyle = {fontSizeData: FontSet; tabBarLayout?: number; homePageLayout?: number};

export type TenantColours = {primary_color?: string | null; secondary_color?: string | null};

/** Stored between launches, so the app opens with the tenant's theme without waiting for the network. */
export type AppInitPayload = {
  appData: AppSettings;
  themeColors: TenantColours;
  appStyle: AppStyle;
  businessType?: string;
};
