/*
 * Builds a single reply with a tenant's profile, currencies, languages, banners and intro pages.
 * Order matters in two of the lists: the first currency and the tenant's first language are marked
 * as primary.
 */
import {success, route} from '../engine/route';
import {languages} from '../db/languages';
import {currencies} from '../db/money';
import {imageRef, ORIGIN} from '../db/imageRef';
import type {Tenant} from '../db/tenants';
import {tenantBanners} from '../db/catalogue/banners';

export const settingsRoutes = [
  route({
    method: 'POST',
    path: '/header',
    headers: 'code',
    handler: ({tenant}) => success(settingsResponse(tenant)),
  }),
];

function settingsResponse(tenant: Tenant) {
  const banners = tenantBanners(tenant);
  // Both banner fields get the same list. The tutorial's images are numbered from 1, so three
  // intro pages give `intro-1` to `intro-3`.
  return {
    profile: {
      code: tenant.code,
      company_name: tenant.name,
      logo: tenant.logo,
      country: {code: 'CH', phonecode: 41},
      preferences: tenant.preferences,
    },
    currencies: currencies.map(({rate, ...currency}, i) => ({
      currency,
      currency_id: currency.id,
      is_primary: i === 0,
    })),
    languages: tenant.languages.map((code, i) => {
      // Each code in `tenant.languages` must exist in `languages`; an unknown one would throw on
      // the next line.
      const language = languages.find(l => l.sort_code === code)!;
      return {language, language_id: language.id, is_primary: i === 0};
    }),
    banners,
    mobile_banners: banners,
    domain_link: ORIGIN,
    dynamic_tutorial: Array.from({length: tenant.introPages}, (_, i) => ({
      file_name: imageRef(`/poster/intro-${i + 1}.webp`),
    })),
  };
}
