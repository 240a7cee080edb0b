/*
 * Defines the chefs and brands that products can refer to. Two small factories fill in the
 * repeated fields, and `buildProduct` later resolves the names used in the seeds to the ids given
 * here.
 */
import {generatedImage, type Tone} from '../imageRef';
import type {Brand, Chef} from './types';

const chef = (id: number, name: string, icon: string, tone: Tone, desc: string): Chef => ({
  id,
  name,
  translation: [{title: name}],
  avatar: generatedImage('face', icon, tone),
  image: generatedImage('face', icon, tone),
  desc,
});

/** The celebrities of the "Collections" category. Their initials cover most letter groups; U to X is empty. */
export const chefs: readonly Chef[] = [
  chef(
    1,
    'Ada Morandi',
    'woman-cook',
    'tomato',
    'Grew up between two bakeries and still argues about crusts',
  ),
  chef(2, 'Bruno Akande', 'man-cook-medium-dark', 'lemon', 'Smoke, patience and a very small grill'),
  chef(
    3,
    'Esra Demirkan',
    'woman-with-headscarf-medium-light',
    'mint',
    'Cooks her grandmother’s recipes, shortened',
  ),
  chef(4, 'Kenji Aramaki', 'man-cook-light', 'sky', 'Has made the same broth every day for eleven years'),
  chef(5, 'Nilufar Rahimi', 'woman-cook-medium', 'lilac', 'Rice is never a side dish'),
  chef(6, 'Otto Lindqvist', 'person-beard', 'sand', 'Ferments whatever stands still'),
  chef(7, 'Rosa Quispe', 'woman-curly-hair-medium', 'peach', 'Lime, chilli and the fish of the morning'),
  chef(8, 'Yara Haddad', 'woman-dark', 'rose', 'Sweet things with a little salt'),
];

/**
 * The translation repeats the id as `brand_id`, so both come from the one argument and cannot
 * drift apart.
 */
const brand = (id: number, name: string, icon: string, tone: Tone): Brand => ({
  id,
  name,
  translation: [{title: name, brand_id: id}],
  image: generatedImage('logo', icon, tone),
  icon: generatedImage('logo', icon, tone),
});

/**
 * Names are lookup keys: a product seed's `brand` must equal one exactly, as in 'Oat & Aunt', or
 * the build throws. Ids must start above 0, because `filterProducts` reads a product without a
 * brand as 0. Hausfreund alone carries an `image_banner`, added on top of what the factory
 * returns.
 */
export const brands: readonly Brand[] = [
  brand(1, 'Morgenkuh', 'cow-face', 'sky'),
  brand(2, 'Oat & Aunt', 'sheaf-of-rice', 'sand'),
  brand(3, 'Brummbär Coffee', 'bear', 'cocoa'),
  brand(4, 'Klarwasser', 'droplet', 'mint'),
  brand(5, 'Fuchs & Seife', 'fox', 'peach'),
  brand(6, 'Little Otter', 'otter', 'leaf'),
  brand(7, 'Sternkorn', 'glowing-star', 'lemon'),
  brand(8, 'Papiermond', 'crescent-moon', 'lilac'),
  {
    ...brand(9, 'Hausfreund', 'house', 'mint'),
    image_banner: generatedImage('shop', 'house broom soap', 'mint'),
  },
];
