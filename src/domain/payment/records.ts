import type {Flag, Numeric} from '@/domain/flag';
import type {ImageRef} from '@/domain/image';

export type PaymentOption = {id: number; code: string; title: string; title_lng?: string; off_site?: Flag};

export type WalletTransaction = {
  type: string;
  amount: Numeric;
  meta?: string | null;
  created_at?: string | null;
};
export type WalletData = {
  wallet_amount: Numeric | null;
  transactions?: {data?: WalletTransaction[] | null} | null;
};

export type PlacedOrder = {
  id: number;
  order_number: Numeric;
  payment_option_id?: Numeric;
  vendors?: {order_id: number; vendor_id: number}[] | null;
};

export type LoyaltyTier = {name?: string | null; image?: ImageRef | null; points_to_reach?: Numeric | null};

export type LoyaltyInfo = {
  current_loyalty?: LoyaltyTier | null;
  loyalty_points_earned?: Numeric | null;
  loyalty_points_used?: Numeric | null;
  upcoming_loyalty?: LoyaltyTier[] | null;
};
