/*
 * Holds the wording, icons and ground of each poster under the name by which it is asked for. The
 * names form a closed type taken from the table itself, and `isPoster` admits a free string to
 * that type.
 */
import type {Tone} from './picture';

/** Pictures with words on them: banners of the home page and pages of the intro. */
type Poster = {words: string; below: string; icons: readonly [string, string, string]; tone: Tone};

/**
 * Three texts quote promo codes with their terms, which `promos.ts` defines, so both have to
 * change together. `as const` with `satisfies` checks every entry against `Poster` and still keeps
 * the exact keys for `PosterName`.
 */
export const posters = {
  'pizza-night': {
    words: 'Pizza night',
    below: 'Ten percent off with WELCOME10',
    icons: ['pizza', 'herb', 'tomato'],
    tone: 'tomato',
  },
  'fresh-market': {
    words: 'Picked at dawn',
    below: 'Fruit and vegetables in half an hour',
    icons: ['basket', 'red-apple', 'carrot'],
    tone: 'leaf',
  },
  flowers: {
    words: 'Say it with tulips',
    below: 'Fifteen percent off with PETALS',
    icons: ['bouquet', 'tulip', 'rose'],
    tone: 'rose',
  },
  hungry: {
    words: 'Hello, hungry',
    below: '€ 5 off from € 25 with FIVER',
    icons: ['takeout-box', 'party-popper', 'hamburger'],
    tone: 'lilac',
  },
  ride: {
    words: 'There in minutes',
    below: 'Every car in town on one map',
    icons: ['taxi', 'round-pushpin', 'cityscape'],
    tone: 'sky',
  },
  van: {
    words: 'Moving day?',
    below: 'A van, a driver and two more hands',
    icons: ['delivery-truck', 'package', 'couch-and-lamp'],
    tone: 'peach',
  },
  'intro-1': {
    words: 'Your whole town',
    below: 'Kitchens, bakeries and markets',
    icons: ['convenience-store', 'croissant', 'red-apple'],
    tone: 'peach',
  },
  'intro-2': {
    words: 'Brought by bicycle',
    below: 'Follow it until the bell rings',
    icons: ['bicycle', 'takeout-box', 'round-pushpin'],
    tone: 'mint',
  },
} as const satisfies Record<string, Poster>;

export type PosterName = keyof typeof posters;

/**
 * `Object.hasOwn` ignores inherited names, so "toString" is no poster, as it would be with `in`.
 */
export const isPoster = (name: string): name is PosterName => Object.hasOwn(posters, name);
