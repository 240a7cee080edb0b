import {renderPaper} from './paper.web';

const PANEL_ID = 'simulated-printer';

/** In a wide window the app runs in a phone-shaped frame, and the printer stands next to it. */
const frame = window.frameElement;
const page = frame?.ownerDocument ?? document;

const panel = page.createElement('details');
panel.id = PANEL_ID;
panel.dir = 'ltr';
panel.open = frame !== null;
panel.style.cssText = `position:fixed; z-index:1; right:${frame ? 24 : 0}px; top:${frame ? 24 : 52}px; max-height:85vh;
  overflow:auto; padding:2px 8px; border-radius:8px; background:#15181B; color:#FFF; font:12px/24px sans-serif`;
panel.innerHTML = `<summary style="cursor:pointer">Printer</summary>
  <label><input type="checkbox" role="switch" checked> Power</label>
  <div></div>`;

export function showPanel(setPower: (isOn: boolean) => void) {
  const power = panel.querySelector('input')!;
  power.onchange = () => setPower(power.checked);
  if (panel.isConnected) return;
  page.getElementById(PANEL_ID)?.remove(); // left in the outer page by a restart of the app
  page.body.append(panel);
}

/** The newest receipt comes first. */
export const addReceipt = (bytes: Uint8Array) => panel.querySelector('div')!.prepend(renderPaper(bytes));
