import type {Numeric} from '@/domain/flag';

/** The providers that collect the payment after the order is placed, by option id. */
export const GATEWAY_ROUTES = {
  6: 'payfast',
  7: 'mobbex',
  8: 'yoco',
  9: 'paylink',
  12: 'simplify',
  13: 'square',
} as const;

export type GatewayRoute = (typeof GATEWAY_ROUTES)[keyof typeof GATEWAY_ROUTES];

export const isPaidAfterOrder = ({id}: {id: Numeric}) => id in GATEWAY_ROUTES;
