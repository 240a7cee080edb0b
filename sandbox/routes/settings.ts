import {done, route} from '../engine/route';
import {languages} from '../world/languages';
import {currencies} from '../world/money';
import {imageRef, ORIGIN} from '../world/picture';
import type {Tenant} from '../world/tenants';
import {bannersOf} from '../world/catalogue/banners';

export const settingsRoutes = [
  route({
    method: 'POST',
    path: '/header',
    headers: 'code',
    answer: ({tenant}) => done(settings(tenant)),
  }),
];

function settings(tenant: Tenant) {
  const banners = bannersOf(tenant);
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
      const language = languages.find(l => l.sort_code === code)!;
      return {language, language_id: language.id, is_primary: i === 0};
    }),
    banners,
    mobile_banners: banners,
    domain_link: ORIGIN,
    dynamic_tutorial: Array.from({length: tenant.intro}, (_, i) => ({
      file_name: imageRef(`/poster/intro-${i + 1}.webp`),
    })),
  };
}
