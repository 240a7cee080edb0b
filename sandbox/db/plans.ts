/*
 * Lists the subscription plans as fixed data: what each costs, how often it is charged, and what
 * it saves.
 */
import {generatedImage, type ImageRef} from './imageRef';

export type Plan = {
  id: number;
  /**
   * Tells plans of equal price apart. "regular" and "home-cook" both cost 4.90, so an amount alone
   * does not identify a plan.
   */
  slug: string;
  title: string;
  description: string;
  /**
   * A decimal string in whole currency units, which `cents` turns into a number: "4.90" becomes
   * 490.
   */
  price: string;
  frequency: string;
  image: ImageRef;
  /**
   * Text only. A percentage named here has to be kept equal to `discount` by hand.
   */
  features: string[];
  /** Fraction that subscribers save on every order. */
  discount: number;
};

/**
 * The yearly price is ten times the monthly 9.90 of "family-table", hence the two free months.
 */
export const plans: readonly Plan[] = [
  {
    id: 1,
    slug: 'regular',
    title: 'Regular',
    description: '5% off every order, all month long',
    price: '4.90',
    frequency: 'monthly',
    image: generatedImage('shop', 'hot-beverage croissant', 'peach'),
    features: ['5% off every order'],
    discount: 0.05,
  },
  {
    id: 2,
    slug: 'family-table',
    title: 'Family table',
    description: '10% off every order and first pick of new dishes',
    price: '9.90',
    frequency: 'monthly',
    image: generatedImage('shop', 'pot-of-food green-salad bread', 'leaf'),
    features: ['10% off every order', 'New dishes a week early'],
    discount: 0.1,
  },
  {
    id: 3,
    slug: 'whole-year',
    title: 'Whole year',
    description: '10% off for twelve months, two of them free',
    price: '99.00',
    frequency: 'yearly',
    image: generatedImage('shop', 'birthday-cake wrapped-gift', 'lilac'),
    features: ['10% off every order', 'Two months free'],
    discount: 0.1,
  },
  {
    id: 4,
    slug: 'home-cook',
    title: 'Home cook',
    description: '5% off every order, and a recipe a week',
    price: '4.90', // as much as another plan
    frequency: 'monthly',
    image: generatedImage('shop', 'red-apple bread', 'mint'),
    features: ['5% off every order', 'A recipe a week'],
    discount: 0.05,
  },
];
