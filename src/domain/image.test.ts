import {resolveImageUrl} from './image';

const image = {image_path: '/a.jpg'};

test.each([
  ['the prefix that was asked for', {...image, image_fit: 'fit/', proxy_url: 'crop/'}, 'crop/9/9/a.jpg'],
  ['the other one without it', {...image, image_fit: 'fit/', proxy_url: ''}, 'fit/9/9/a.jpg'],
  ['none without a path', {image_fit: 'fit/', proxy_url: 'crop/'}, undefined],
])('a URL has %s', (_, record, url) => {
  expect(resolveImageUrl(record, '9/9', 'proxy_url')).toBe(url);
});
