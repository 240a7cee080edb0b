/*
 * Checks that `useMenuFilter` ignores a chosen tag once a reload has removed it.
 */
import {act, renderHook} from '@testing-library/react-native';
import type {Section} from '@/domain/menu/menuRows';
import {useMenuFilter} from './useMenuFilter';

const menuTagged = (tag_id: number): Section[] => [
  {id: 1, title: 'Soups', products: [{id: 1, sku: 'soup', tags: [{tag_id, tag: {}}]}]},
];

test('a chosen tag stops filtering when the menu no longer has it', () => {
  const {result, rerender} = renderHook((sections: Section[]) => useMenuFilter(sections, []), {
    initialProps: menuTagged(1),
  });
  act(() => result.current.toggleTag(1));
  // The product now carries tag 2 only. If tag 1 still filtered, the product would not be counted.
  rerender(menuTagged(2));
  expect(result.current.headings[0]?.count).toBe(1);
});
