const MAX_PHONE_WIDTH = 500;

/**
 * In a wide window, replaces the page with a phone-shaped iframe that loads the same URL, so that the app
 * measures and covers a phone-sized window. Returns true if it did.
 */
export function renderPhoneFrame(): boolean {
  if (window.innerWidth <= MAX_PHONE_WIDTH || window.self !== window.top) return false;
  document.body.style.cssText =
    'margin:0; display:grid; place-items:center; height:100vh; background:#DDE2E6';
  const frame = document.createElement('iframe');
  frame.src = window.location.href;
  frame.title = document.title;
  frame.allow = 'geolocation; clipboard-write; camera';
  frame.style.cssText =
    'width:390px; height:min(844px, calc(100vh - 48px)); border:10px solid #15181B; border-radius:44px; background:#FFF; box-shadow:0 24px 60px rgba(0,0,0,.25)';
  document.body.replaceChildren(frame);
  return true;
}
