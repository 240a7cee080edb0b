import type {Tone} from '../picture';
import type {Kind, ServiceMode} from './records';

/** How shops are written down. The records that the back end sends are made from these (`build.ts`). */
export type Shop = {
  name: string;
  about: string;
  kind: Kind;
  /** A word or two for its cards: "Pizza & pasta". */
  cuisine: string;
  at: [street: string, house: number];
  /** Icons for its banner; the first is its badge. */
  art: string;
  tone: Tone;
  /** Some shops never sent a banner. */
  bannerless?: true;
  rating?: number;
  fee?: number;
  modes?: readonly ServiceMode[];
  hours?: readonly [open: number, close: number];
  preorders?: true;
  alone?: true;
  /** How its articles are shown: all by heading, as chips, or the headings first. Absent: one plain list. */
  shows?: 'menu' | 'chips' | 'headings';
  /** Groups of extras that its articles name. */
  extras?: Record<string, Extras>;
  menu: Record<string, readonly Item[]>;
};

export type Extras = {min?: number; max: number; options: Record<string, number>};

export type Item = readonly [name: string, price: number, art: string, about: string, more?: More];

export type More = {
  /** Each size with its price; the first is the default. */
  sizes?: Record<string, number>;
  colours?: readonly ColourName[];
  /** A combination of size and colour that is not made: "Large/White". */
  lacks?: string;
  extras?: readonly string[];
  /** Counted stock; absent: it never runs out. */
  stock?: number;
  /** Nobody counts, and the shop's books say 0. */
  uncounted?: true;
  /** Ordered also when there is none left. */
  backorder?: true;
  min?: number;
  step?: number;
  tag?: TagName;
  brand?: string;
  chef?: string;
  rating?: number | null;
  sku?: string;
  featured?: true;
  isNew?: true;
  /** A service for which a day and an hour are chosen. */
  scheduled?: true;
  /** As it happens with real shops. */
  picture?: 'broken' | 'none';
};

export const COLOURS = {
  White: '#FFFFFF',
  Red: '#D64545',
  Pink: '#F2A7BD',
  Yellow: '#F2C94C',
  Green: '#5B8C5A',
  Blue: '#3E6FA8',
  Black: '#222222',
  Sand: '#D9C3A0',
} as const;
export type ColourName = keyof typeof COLOURS;

export const TAGS = {
  Vegetarian: 'leafy-green',
  Vegan: 'seedling',
  Spicy: 'hot-pepper',
  'House favourite': 'glowing-star',
  'Gluten-free': 'ear-of-corn',
} as const;
export type TagName = keyof typeof TAGS;
