import {centredAt, compose, scale, type Drawing} from './drawing';

/** The smiling bag: the default logo for a tenant without its own images. */
function bag(fill: string, faceColour: string): Drawing {
  return compose(
    100,
    100,
    `<path d="M33 38V30a17 17 0 0 1 34 0v8" fill="none" stroke="${fill}" stroke-width="8" stroke-linecap="round"/>`,
    `<path d="M24 36H76Q82 36 83 42L88 80Q89 92 77 92H23Q11 92 12 80L17 42Q18 36 24 36z" fill="${fill}"/>`,
    `<circle cx="37" cy="55" r="5" fill="${faceColour}"/><circle cx="63" cy="55" r="5" fill="${faceColour}"/>`,
    `<path d="M34 68Q50 84 66 68" fill="none" stroke="${faceColour}" stroke-width="7" stroke-linecap="round"/>`,
  );
}

const gradient =
  '<linearGradient id="leaf" x1="0" y1="0" x2="1" y2="1"><stop stop-color="#45A67B"/><stop offset="1" stop-color="#236B4B"/></linearGradient>';

export function appLogo(size: number): Drawing {
  const tile = compose(
    100,
    100,
    `${gradient}<rect width="100" height="100" rx="24" fill="url(#leaf)"/>`,
    centredAt(50, 49, scale(bag('#FFFFFF', '#2F7D5B'), 66)),
  );
  return scale(tile, size);
}

/** The images that a tenant's build needs. The icons are unrounded because the OS applies its own mask. */
export const tenantImages: Record<string, Drawing> = {
  icon: scale(
    compose(
      100,
      100,
      `${gradient}<path d="M0 0H100V100H0z" fill="url(#leaf)"/>`,
      centredAt(50, 49, scale(bag('#FFFFFF', '#2F7D5B'), 62)),
    ),
    1024,
  ),
  'adaptive-icon': scale(compose(100, 100, centredAt(50, 49, scale(bag('#FFFFFF', '#2F7D5B'), 46))), 1024),
  notification: notification(),
  splash: appLogo(512),
};

/** Android uses only this icon's alpha channel, so the eyes and the smile are cut out. */
function notification(): Drawing {
  const shape = bag('#FFFFFF', '#000000');
  const filled = compose(
    100,
    100,
    `<mask id="shape">${shape.svg}</mask><path d="M0 0H100V100H0z" fill="#fff" mask="url(#shape)"/>`,
  );
  return scale(filled, 96);
}
