const WIDEST_PHONE = 500;

/**
 * In a wide window the page draws a phone's outline and opens itself once more inside. The app in there sees a
 * phone-sized window, whatever it measures or covers.
 */
export function inPhoneFrame(): boolean {
  if (window.innerWidth <= WIDEST_PHONE || window.self !== window.top) return false;
  document.body.style.cssText =
    'margin:0; display:grid; place-items:center; height:100vh; background:#DDE2E6';
  const phone = document.createElement('iframe');
  phone.src = window.location.href;
  phone.title = document.title;
  phone.allow = 'geolocation; clipboard-write; camera';
  phone.style.cssText =
    'width:390px; height:min(844px, calc(100vh - 48px)); border:10px solid #15181B; border-radius:44px; background:#FFF; box-shadow:0 24px 60px rgba(0,0,0,.25)';
  document.body.replaceChildren(phone);
  return true;
}
