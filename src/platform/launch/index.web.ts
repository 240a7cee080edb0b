import type {Launch} from './types';

function read(): Launch {
  const query = new URLSearchParams(window.location.search);
  const tenant = query.get('tenant');
  return {
    tenantCode: tenant && /^\d$/.test(tenant) ? `a0000${tenant}` : (tenant ?? undefined),
    phone: query.get('phone') === 'ios' ? 'ios' : 'android',
    as: query.get('as') ?? undefined,
    open: query.get('open') ?? undefined,
    with: parse(query.get('with')),
    link: query.get('link') ?? undefined,
    update: query.get('update') === '1',
    dark: query.has('dark') ? query.get('dark') === '1' : undefined,
    language: query.get('language') ?? undefined,
    origin: process.env.NODE_ENV === 'production' ? window.location.origin : undefined,
  };
}

function parse(text: string | null): unknown {
  try {
    return text ? JSON.parse(text) : undefined;
  } catch {
    return undefined;
  }
}

export const launch = read();
