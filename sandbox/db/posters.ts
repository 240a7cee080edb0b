/*
 * Defines the texts, icons and colour tones of the posters, and checks whether a string names one
 * of them.
 */
import type {Tone} from './imageRef';

/** An image with text: a home page banner or an intro page. */
type Poster = {title: string; subtitle: string; icons: readonly [string, string, string]; tone: Tone};

/**
 * `satisfies` checks each entry against Poster but keeps the literal keys, from which PosterName
 * is built. A Record<string, Poster> annotation would widen that type to string. The subtitles
 * repeat codes and values from the promos, such as 15% for PETALS, so change both together.
 */
export const posters = {
  'pizza-night': {
    title: 'Pizza night',
    subtitle: 'Ten percent off with WELCOME10',
    icons: ['pizza', 'herb', 'tomato'],
    tone: 'tomato',
  },
  'fresh-market': {
    title: 'Picked at dawn',
    subtitle: 'Fruit and vegetables in half an hour',
    icons: ['basket', 'red-apple', 'carrot'],
    tone: 'leaf',
  },
  flowers: {
    title: 'Say it with tulips',
    subtitle: 'Fifteen percent off with PETALS',
    icons: ['bouquet', 'tulip', 'rose'],
    tone: 'rose',
  },
  hungry: {
    title: 'Hello, hungry',
    subtitle: '€ 5 off from € 25 with FIVER',
    icons: ['takeout-box', 'party-popper', 'hamburger'],
    tone: 'lilac',
  },
  ride: {
    title: 'There in minutes',
    subtitle: 'Every car in town on one map',
    icons: ['taxi', 'round-pushpin', 'cityscape'],
    tone: 'sky',
  },
  van: {
    title: 'Moving day?',
    subtitle: 'A van, a driver and two more hands',
    icons: ['delivery-truck', 'package', 'couch-and-lamp'],
    tone: 'peach',
  },
  'intro-1': {
    title: 'Your whole town',
    subtitle: 'Kitchens, bakeries and markets',
    icons: ['convenience-store', 'croissant', 'red-apple'],
    tone: 'peach',
  },
  'intro-2': {
    title: 'Brought by bicycle',
    subtitle: 'Follow it until the bell rings',
    icons: ['bicycle', 'takeout-box', 'round-pushpin'],
    tone: 'mint',
  },
} as const satisfies Record<string, Poster>;

export type PosterName = keyof typeof posters;

/**
 * Object.hasOwn ignores inherited properties. With `in`, a name such as "toString" would pass as a
 * poster.
 */
export const isPoster = (name: string): name is PosterName => Object.hasOwn(posters, name);
