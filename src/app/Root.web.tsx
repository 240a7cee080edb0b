import {lazy, Suspense} from 'react';
import {AppRoot} from './AppRoot';

// The component showcase (/kit) is a separate chunk, which customers never load and native builds don't include.
const Kit = lazy(() => import('./kit/Kit'));

const isKitUrl = window.location.pathname === '/kit';

if (isKitUrl) {
  // Simulates the browser's font size setting, e.g. `?text=150`.
  const textSizePercent = new URLSearchParams(window.location.search).get('text');
  if (textSizePercent) document.documentElement.style.fontSize = `${Number(textSizePercent)}%`;
}

const sheet = document.createElement('style');
sheet.textContent = [
  // Keep covered screens laid out but invisible: a list that collapses to zero size loses its scroll
  // position. The browser skips their contents, so hiding a long page costs no more than hiding a short one.
  '[aria-hidden="true"][style*="display: none"] {display: flex !important; visibility: hidden; content-visibility: hidden}',
  // As on a device, a double tap doesn't select text.
  'body {-webkit-user-select: none; user-select: none}',
  'input, textarea {-webkit-user-select: text; user-select: text}',
].join('\n');
document.head.append(sheet);

const KitPage = () => (
  <Suspense fallback={null}>
    <Kit />
  </Suspense>
);

export const Root = isKitUrl ? KitPage : AppRoot;
