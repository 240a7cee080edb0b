import {lazy, Suspense} from 'react';
import {App} from './App';

// Its own piece of code: customers never load it, and phones do not carry it.
const Kit = lazy(() => import('./kit/Kit'));

const asksForKit = window.location.pathname === '/kit';

if (asksForKit) {
  // Plays a person who set larger letters in the browser.
  const letters = new URLSearchParams(window.location.search).get('text');
  if (letters) document.documentElement.style.fontSize = `${Number(letters)}%`;
}

const sheet = document.createElement('style');
sheet.textContent = [
  // A screen below another keeps its size, unseen: a list that shrinks to nothing forgets how far it was scrolled.
  '[aria-hidden="true"][style*="display: none"] {display: flex !important; visibility: hidden}',
  // Two quick taps mark no text, as on a phone.
  'body {-webkit-user-select: none; user-select: none}',
  'input, textarea {-webkit-user-select: text; user-select: text}',
].join('\n');
document.head.append(sheet);

const KitPage = () => (
  <Suspense fallback={null}>
    <Kit />
  </Suspense>
);

export const Root = asksForKit ? KitPage : App;
