/*
 * Checks the whole result of makeUntidy for one sample in each mode; since toEqual ignores
 * undefined properties, lists dropped as undefined are simply left out of the expectation.
 */
import {imageRef} from '../db/imageRef';
import {makeUntidy} from './untidy';

const data = {
  id: 1,
  logo: imageRef('/logo.webp'),
  tips: [],
  rows: [{translation: [{title: 'Soup'}], variant: [{price: 4.5}], tags: ['hot']}],
};

test.each([
  ['values', {tips: null, rows: {1: {translation: [], variant: {1: {price: '4.5'}}, tags: {1: 'hot'}}}}],
  ['innerLists', {tips: null, rows: [null, {translation: [], variant: null}]}],
  ['allLists', {tips: null}],
] as const)('%s', (mode, lists) => {
  expect(makeUntidy(data, mode)).toEqual({id: '1', logo: null, ...lists});
});
