import {isAllowedElement, isAllowedLink, plainText} from './html';

test.each([
  ['Broth &amp; <b>egg</b>', 'Broth & egg'],
  ['<p>One</p><p>Two<br>three</p>', 'One Two three'],
  ['<style>p{color:red}</style>Water<script>alert(1)</script>', 'Water'],
  ['Caf&#233; &#x1F35C; 5 &lt; 6 &unknown;', 'Café 🍜 5 < 6 &unknown;'],
  [null, ''],
])('converts %s to %s', (html, text) => {
  expect(plainText(html)).toBe(text);
});

test.each([
  ['https://example.com', true],
  ['mailto:ann@example.com', true],
  ['tel:+41791234567', true],
  ['javascript:alert(1)', false],
  ['file:///etc/passwd', false],
  ['about:///page', false],
])('link to %s is allowed: %s', (url, allowed) => {
  expect(isAllowedLink(url)).toBe(allowed);
});

test('allows only http(s) images, and no scripts, embedded pages or forms', () => {
  expect(isAllowedElement('img', {src: 'https://example.com/a.png'})).toBe(true);
  expect(isAllowedElement('img', {src: 'file:///a.png'})).toBe(false);
  expect(['script', 'style', 'iframe', 'form', 'object'].filter(name => isAllowedElement(name))).toEqual([]);
});
