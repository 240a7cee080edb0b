/*
 * Draws the larger pictures and the fallback images as SVG when the module loads. Most of them
 * stack items on a tinted background through `scene`, and since SVG paints in document order, the
 * order of the arguments decides what covers what. Shared drawings such as `pattern`, `town` and
 * `avatar` are constants that must be initialised before the map that reads them. Some entries of
 * `placeholders` are aliases of names in `illustrations`, not in their own map, so resolving them
 * needs both maps.
 */
import {
  emoji,
  centredAt,
  blue,
  compose,
  icon,
  onDisc,
  grey,
  red,
  scale,
  white,
  type Drawing,
} from './drawing';
import {appLogo} from './logo';

/** Background shapes on a 200 x 160 canvas. They are translucent, so they suit both light and dark themes. */
const shapes = {
  cloud:
    'M38 128C8 122 2 88 22 70C18 40 54 20 82 32C104 4 158 8 166 46C198 56 200 104 172 116C160 142 118 146 100 134C80 146 54 142 38 128z',
  pebble: 'M30 44C54 8 118 4 152 26C190 48 198 98 168 126C138 152 70 150 38 124C8 100 10 72 30 44z',
  hill: 'M10 132C2 84 34 30 92 22C150 14 194 60 192 132Q192 140 184 140H18Q11 140 10 132z',
};
/**
 * The keys are the tint names that `scene` accepts, so renaming one shows up as a type error at
 * its callers. Keep the values as six-digit hex, because some entries append an alpha to them:
 * `bmi` adds `29`, which is 41/255 or about 16%.
 */
const tints = {sky: '#4A9BE8', mint: '#2FB58A', sun: '#F5A623', rose: '#F2637E', violet: '#8B6CEF'};

/** Places items on a background shape, with a few small decorations around it. */
function scene(
  width: number,
  height: number,
  shape: keyof typeof shapes,
  tint: keyof typeof tints,
  ...items: string[]
): Drawing {
  const colour = tints[tint];
  // The shapes are stretched separately in each direction to fill the scene. A 120 x 120 scene
  // gets 0.6 and 0.75, so its background looks narrower than on the original canvas. The items are
  // not stretched: callers give their positions in the scene's own units, for example (60, 62) for
  // the middle of that scene.
  const [x, y] = [width / 200, height / 160];
  // Only the positions of the decorations are multiplied by the factors, not their radii and
  // strokes, so circles stay round and lines keep their width in a stretched scene. In a 120 x 120
  // scene the first circle moves to (12, 22.5) but keeps radius 4. The `<g>` opened in the second
  // string closes at the end of the fourth, so these strings must stay together. The items come
  // last and cover the background. Being strings, they can be raw markup from `shadow` or `route`,
  // while a drawing has to go through `centredAt` first.
  return compose(
    width,
    height,
    `<path d="${shapes[shape]}" transform="scale(${x} ${y})" fill="${colour}" fill-opacity=".16"/>`,
    `<g fill="none" stroke="${colour}" stroke-width="2.4" stroke-linecap="round" stroke-opacity=".75">`,
    `<circle cx="${20 * x}" cy="${30 * y}" r="4"/>`,
    `<path d="M${178 * x} ${18 * y}v9m-4.5-4.5h9M${14 * x} ${104 * y}v7m-3.5-3.5h7"/></g>`,
    `<circle cx="${186 * x}" cy="${84 * y}" r="3" fill="${colour}" fill-opacity=".6"/>`,
    ...items,
  );
}

/**
 * The point is the centre of the ellipse, and `width` is its full width. The height follows as an
 * eighth of that: a width of 100 gives radii of 50 and 6.25. Pass the shadow before the object
 * that stands on it, or it will be painted over the object.
 */
function shadow(x: number, y: number, width: number): string {
  return `<ellipse cx="${x}" cy="${y}" rx="${width / 2}" ry="${width / 16}" fill="#1E2E4D" fill-opacity=".16"/>`;
}

/** A dotted line between two places. */
function route(path: string, colour = grey): string {
  // Each dash is only 1 long, but the round caps add 1.5 at both ends, which turns it into a dot
  // about 4 by 3 with a gap of 5 to the next. With flat caps only thin slivers would remain.
  // `fill="none"` is needed because SVG otherwise fills the area under the curve with black.
  return `<path d="${path}" fill="none" stroke="${colour}" stroke-width="3" stroke-linecap="round" stroke-dasharray="1 8"/>`;
}

/** A pin with its tip on the image's bottom edge, where a map anchors its markers. */
function pin(size: number, colour: string): Drawing {
  // Rounded so that the image has a whole-number height: size 26 gives 32.5 and becomes 33.
  const height = Math.round(size * 1.25);
  // The outline is drawn on a 40 x 50 grid and scaled per axis. The vertical factor comes from the
  // rounded height, so the drawing fills it completely. At size 26 the factors are 0.65 and 0.66;
  // using 0.65 for both would end the grid at 32.5 and leave the tip short of the bottom edge.
  return compose(
    size,
    height,
    `<g transform="scale(${size / 40} ${height / 50})">`,
    `<path d="M20 49C20 49 38 32 38 20A18 18 0 0 0 2 20C2 32 20 49 20 49z" fill="${colour}" stroke="#fff" stroke-width="3" stroke-linejoin="round"/>`,
    '<circle cx="20" cy="20" r="7" fill="#fff"/></g>',
  );
}

/**
 * An open carton on a 48-unit grid, brought to the requested size at the end, so the coordinates
 * never depend on `size`.
 */
function openBox(size: number): Drawing {
  // The order gives the box its depth: first the two side walls, then the dark opening, then the
  // flaps. The front flaps fold down over the walls and would vanish behind them if drawn earlier.
  // Each flap shares an edge with the opening, for example from (6, 20) to (24, 28), so moving a
  // corner of the opening means moving the walls and flaps that meet there.
  return scale(
    compose(
      48,
      48,
      '<path d="M6 20L24 28V46L6 37z" fill="#E19747"/><path d="M42 20L24 28V46L42 37z" fill="#F3AD61"/>',
      '<path d="M6 20L24 12L42 20L24 28z" fill="#9B663F"/>',
      '<path d="M6 20L24 28L18 34L1 26z" fill="#FFCE7C"/><path d="M42 20L24 28L30 34L47 26z" fill="#FFDEA7"/>',
      '<path d="M6 20L24 12L19 6L2 13z" fill="#F3AD61"/><path d="M42 20L24 12L29 6L46 13z" fill="#FFCE7C"/>',
    ),
    size,
  );
}

/**
 * A small shop front with a striped awning, also drawn on a 48-unit grid and then scaled.
 */
function shop(size: number): Drawing {
  // Six strips, each 6 wide, run from x 6 to 42, exactly the width of the bar above them. Even
  // indexes are red and odd ones white, so the first is red and the last, at x 36, is white. The
  // arc rounds off each strip from y 18 down to 21.
  const stripes = [0, 1, 2, 3, 4, 5].map(
    i => `<path d="M${6 + i * 6} 8h6v10a3 3 0 0 1-6 0z" fill="${i % 2 ? '#FFFFFF' : red}"/>`,
  );
  // The stripes come after the wall and the bar. They start at y 8, one unit above the bar's lower
  // edge, so no seam shows, and their rounded ends hang over the top of the wall at y 18. The wall
  // spans 9 to 39, which lets the awning stick out by 3 on both sides.
  return scale(
    compose(
      48,
      48,
      '<path d="M9 18H39V43H9z" fill="#F7E3C5"/><path d="M27 26H35V43H27z" fill="#8C5543"/>',
      '<rect x="13" y="26" width="10" height="9" rx="1" fill="#83CBFF"/><path d="M6 5H42V9H6z" fill="#C93A3A"/>',
      ...stripes,
    ),
    size,
  );
}

/** A courier on a scooter seen from above, for maps. */
const courier = compose(
  36,
  36,
  '<g fill="#fff" stroke="#fff" stroke-width="4" stroke-linejoin="round" stroke-linecap="round">',
  '<path d="M18 3V8M9 11H27M15 16L16 6H20L21 16zM9 12V20H27V12M11 23H25V33H11z"/></g>',
  `<path d="M18 3V8" stroke="#1E2E4D" stroke-width="3" stroke-linecap="round"/><path d="M14.5 20L15.5 7Q18 4.5 20.5 7L21.5 20z" fill="${red}"/>`,
  '<g fill="none" stroke="#1E2E4D" stroke-linecap="round"><path d="M9.5 11H26.5" stroke-width="2"/>',
  '<path d="M10 11.5L11 19M26 11.5L25 19" stroke-width="3"/></g><ellipse cx="18" cy="20" rx="8.5" ry="4" fill="#1E2E4D"/>',
  '<rect x="11" y="23.5" width="14" height="10" rx="1.5" fill="#E19747"/><path d="M16.5 23.5h3v10h-3z" fill="#9B663F"/>',
  '<circle cx="18" cy="19" r="5" fill="#FFC94D"/><path d="M14 16.5Q18 12.5 22 16.5" fill="none" stroke="#1E2E4D" stroke-width="1.8" stroke-linecap="round"/>',
);

/** A tier of the loyalty programme: a medal on a background in the same colour. */
function medal(metal: [light: string, main: string, dark: string], iconName: string): Drawing {
  // The order matters: all three are plain strings, so the compiler would not notice swapped
  // colours.
  const [light, main, dark] = metal;
  // The ribbons are drawn before the discs, which hide their lower ends. The dark disc has the
  // same radius as the main one but lies 3 lower, so just a crescent of it shows at the bottom as
  // the medal's thickness. The inner disc and the icon are centred at y 91 to sit on the upper
  // disc, so move these three together.
  return compose(
    160,
    160,
    `<path d="M0 0H160V160H0z" fill="${light}"/><path d="M0 160L160 0V160z" fill="${main}" fill-opacity=".28"/>`,
    '<path d="M54 18H78L90 74L66 82z" fill="#3F5F9F"/><path d="M106 18H82L70 74L94 82z" fill="#5C80C6"/>',
    `<circle cx="80" cy="94" r="40" fill="${dark}"/><circle cx="80" cy="91" r="40" fill="${main}"/>`,
    `<circle cx="80" cy="91" r="31" fill="${light}" fill-opacity=".55"/>`,
    centredAt(80, 91, icon(iconName, {size: 42, colour: dark})),
  );
}

/**
 * A preview of the app in a theme. Only the colours are parameters, so the light and dark versions
 * have the same geometry; the frame, the bottom bar and the yellow discs look the same in both.
 */
function phone(background: string, card: string, text: string): Drawing {
  // `y` is the top of a card 20 high. The disc is centred at `y + 10`, and the two text lines lie
  // 3 above and 3 below that. `map` also passes an index and the array, which are ignored here, so
  // a second parameter would silently receive the index.
  const row = (y: number) =>
    `<rect x="9" y="${y}" width="46" height="20" rx="4" fill="${card}"/><circle cx="19" cy="${y + 10}" r="5" fill="${tints.sun}"/>` +
    `<path d="M29 ${y + 7}h20M29 ${y + 13}h12" stroke="${text}" stroke-width="2.5" stroke-linecap="round"/>`;
  // Cards starting at 24, 49 and 74 leave gaps of 5, and the last ends at 94, above the bar at
  // 103. The frame is inset by 1.5 because half of its 2-wide stroke lies outside the rectangle,
  // so it ends 0.5 inside the canvas.
  return compose(
    64,
    112,
    `<rect x="1.5" y="1.5" width="61" height="109" rx="11" fill="${background}" stroke="${grey}" stroke-width="2"/>`,
    `<path d="M10 14h22" stroke="${text}" stroke-width="4" stroke-linecap="round"/>`,
    [24, 49, 74].map(row).join(''),
    `<path d="M24 103h16" stroke="${grey}" stroke-width="3" stroke-linecap="round"/>`,
  );
}

/**
 * The shoulders run down to y 66, past the 64-unit canvas, and the clip path trims them and the
 * square background to a circle. The clipped group opens in the first string and closes in the
 * last, so a new part belongs between them. The same drawing serves `user`, scaled to 40, and the
 * `dummyUser` fallback.
 */
const avatar = compose(
  64,
  64,
  '<clipPath id="disc"><circle cx="32" cy="32" r="32"/></clipPath><g clip-path="url(#disc)">',
  '<path d="M0 0H64V64H0z" fill="#DCE3EC"/><g fill="#8C9BB0"><circle cx="32" cy="25" r="11"/>',
  '<path d="M10 66C10 49 19 42 32 42C45 42 54 49 54 66z"/></g></g>',
);

/**
 * The position in this list decides the place in the 3 x 3 grid of `pattern`, filled row by row
 * with centres at 20, 60 and 100. `carrot` has index 5, so it lands in column 2, row 1, at (100,
 * 60), and being odd it gets 12 instead of -12 as its last argument. A tenth name would land at y
 * 140, outside the 120-unit canvas.
 */
const foodIcons = ['soup', 'apple', 'pizza', 'cup', 'fish', 'carrot', 'bread', 'ice-cream-2', 'cheese'];

/** Placeholder for a product without an image. */
const pattern = compose(
  120,
  120,
  '<path d="M0 0H120V120H0z" fill="#EEF2F5"/>',
  ...foodIcons.map((name, i) =>
    centredAt(
      20 + (i % 3) * 40,
      20 + Math.floor(i / 3) * 40,
      icon(name, {size: 24, colour: '#C3CDD8'}),
      i % 2 ? 12 : -12,
    ),
  ),
);

/**
 * Painted from back to front: sky and sun, clouds, grass, road, then the buildings and the
 * vehicle. The package comes just before the scooter because the two overlap and the scooter has
 * to cover it. The road fills y 196 to 236 with its dashed line in the middle at 216, so the line
 * has to move with the road.
 */
const town = compose(
  360,
  236,
  '<path d="M0 0H360V236H0z" fill="#E4F1FC"/><circle cx="296" cy="52" r="22" fill="#FFD98A"/>',
  '<g fill="#fff"><path d="M92 62a14 14 0 0 1 27-5a11 11 0 0 1 19 9a8 8 0 0 1-2 15H96a10 10 0 0 1-4-19z"/>',
  '<path d="M210 44a9 9 0 0 1 17-3a8 8 0 0 1 13 6a5 5 0 0 1-1 10H213a7 7 0 0 1-3-13z"/></g>',
  '<path d="M0 170C60 138 120 150 180 158C250 168 300 140 360 152V236H0z" fill="#BFE3C8"/>',
  '<path d="M0 196H360V236H0z" fill="#6E7B8F"/>',
  '<path d="M8 216H352" stroke="#fff" stroke-width="4" stroke-dasharray="22 16" stroke-opacity=".8"/>',
  centredAt(44, 158, emoji('deciduous-tree', 72)),
  centredAt(104, 150, emoji('house', 88)),
  centredAt(306, 150, emoji('office-building', 92)),
  centredAt(248, 164, emoji('deciduous-tree', 60)),
  shadow(186, 222, 100),
  centredAt(220, 169, emoji('package', 34)),
  centredAt(186, 182, emoji('motor-scooter', 92)),
);

/** Only the top fifth is visible while the sheet over it is expanded, so the sun and first hills are near the top. */
const hills = compose(
  390,
  700,
  '<path d="M0 0H390V700H0z" fill="#DDF1FA"/><circle cx="300" cy="66" r="44" fill="#FFE9B8"/><circle cx="300" cy="66" r="28" fill="#FFD98A"/>',
  '<g fill="#fff"><path d="M62 72a16 16 0 0 1 31-6a13 13 0 0 1 22 10a9 9 0 0 1-2 17H66a11 11 0 0 1-4-21z"/>',
  '<path d="M186 40a10 10 0 0 1 19-3a9 9 0 0 1 14 7a6 6 0 0 1-1 11H189a8 8 0 0 1-3-15z"/></g>',
  '<path d="M0 150C80 90 140 110 210 140C280 166 330 110 390 126V700H0z" fill="#C4E6DC"/>',
  '<path d="M0 270C90 200 170 250 240 244C310 236 350 210 390 220V700H0z" fill="#9DD4BF"/>',
  '<path d="M0 420C70 370 150 390 220 410C290 430 340 390 390 380V700H0z" fill="#74BF9F"/>',
  '<path d="M0 570C100 520 190 560 260 560C320 560 360 540 390 530V700H0z" fill="#4FA584"/>',
);

/**
 * The circles deliberately run past the canvas, whose edges crop them: the largest reaches from x
 * 110 to 242 on a width of 200. Together with the stars they stay near the corners, leaving the
 * middle left a plain colour. The two circles at the top right share a centre and must move
 * together to stay concentric.
 */
const loyaltyBackground = compose(
  200,
  120,
  '<path d="M0 0H200V120H0z" fill="#3D4FA8"/><circle cx="176" cy="14" r="66" fill="#5468C8"/>',
  '<circle cx="176" cy="14" r="38" fill="#7388E4"/><circle cx="16" cy="122" r="40" fill="#4A5CBA"/>',
  centredAt(172, 26, icon('star-filled', {size: 34, colour: '#FFD36B'}), 14),
  centredAt(136, 18, icon('star-filled', {size: 14, colour: '#FFD36B'}), -10),
);

/** A string in place of a drawing is an alias of the illustration with that name. */
export const illustrations: Record<string, Drawing | string> = {
  logo: appLogo(112),

  // Empty states
  emptyCart2: scene(
    200,
    160,
    'cloud',
    'sky',
    shadow(102, 128, 100),
    centredAt(100, 84, emoji('shopping-cart', 92)),
  ),
  icEmptyCartD: scene(
    120,
    120,
    'pebble',
    'rose',
    shadow(60, 96, 66),
    centredAt(60, 62, emoji('shopping-bags', 66)),
  ),
  noDataFound: scene(200, 160, 'pebble', 'sun', shadow(100, 132, 100), centredAt(100, 84, openBox(94))),
  noDataFound2: scene(
    200,
    160,
    'cloud',
    'violet',
    shadow(96, 130, 84),
    centredAt(92, 80, emoji('clipboard', 92)),
    centredAt(128, 104, emoji('magnifying-glass-tilted-left', 56)),
  ),
  noDataFound3: 'noDataFound',
  noOffers: scene(
    200,
    160,
    'pebble',
    'rose',
    centredAt(84, 72, emoji('label', 84), -8),
    centredAt(120, 100, emoji('admission-tickets', 80), 12),
  ),
  noRides: scene(
    200,
    160,
    'hill',
    'sun',
    centredAt(46, 96, emoji('deciduous-tree', 56)),
    shadow(112, 128, 110),
    centredAt(112, 92, emoji('taxi', 100)),
    centredAt(160, 44, pin(26, red)),
  ),

  // Courier
  ic_package1: scene(
    200,
    160,
    'pebble',
    'sky',
    shadow(96, 132, 90),
    centredAt(94, 82, emoji('package', 96)),
    centredAt(140, 104, emoji('magnifying-glass-tilted-left', 52)),
  ),
  ic_package2: compose(64, 64, centredAt(32, 40, emoji('package', 36))),
  ic_package3: compose(64, 64, centredAt(32, 36, emoji('package', 48))),
  ic_package4: compose(64, 64, centredAt(32, 32, emoji('package', 62))),
  bmi: onDisc(64, `${tints.sky}29`, emoji('balance-scale', 44)),
  openBox: onDisc(64, `${tints.sun}33`, openBox(42)),
  track: scene(
    220,
    170,
    'cloud',
    'mint',
    shadow(108, 138, 120),
    centredAt(108, 92, emoji('world-map', 112)),
    centredAt(150, 56, pin(34, red)),
    centredAt(66, 112, emoji('package', 50)),
  ),
  frameorder: town,

  // Cars and the map
  cabImage: compose(96, 80, shadow(48, 71, 78), centredAt(48, 38, emoji('taxi', 84))),
  cabLarge: compose(200, 150, shadow(100, 138, 168), centredAt(100, 70, emoji('taxi', 176))),
  user: scale(avatar, 40),
  driver: compose(
    36,
    36,
    `<circle cx="18" cy="18" r="18" fill="${blue}" fill-opacity=".18"/><circle cx="18" cy="18" r="12.5" fill="${blue}" fill-opacity=".28"/>`,
    `<circle cx="18" cy="18" r="7" fill="${blue}" stroke="#fff" stroke-width="2.5"/>`,
  ),
  icScooter: courier,
  mapNavigation: onDisc(36, white, icon('current-location', {size: 22})),
  blackNav: 'mapNavigation',
  markerPin: pin(28, red),
  icDestination: pin(32, '#1E2E4D'),
  mapPin2: pin(40, red),
  icLocationPin_: icon('map-pin-filled', {size: 44}),
  radioLocation: compose(
    18,
    18,
    `<circle cx="9" cy="9" r="7" fill="#fff" stroke="${blue}" stroke-width="3"/><circle cx="9" cy="9" r="2.5" fill="${blue}"/>`,
  ),
  mapIcon: compose(
    44,
    44,
    '<clipPath id="tile"><rect width="44" height="44" rx="10"/></clipPath><g clip-path="url(#tile)">',
    '<path d="M0 0H44V44H0z" fill="#DDF0DF"/><path d="M-4 34L18 22L48 40" fill="none" stroke="#fff" stroke-width="6"/>',
    '<path d="M14 -4L22 24L12 48" fill="none" stroke="#fff" stroke-width="5"/><path d="M30 -2H48V18L34 12z" fill="#BFE0F5"/></g>',
    centredAt(25, 19, pin(18, red)),
  ),

  // Loyalty
  bronze: medal(['#F6E2D2', '#C98A5B', '#8E572F'], 'star-filled'),
  silver: medal(['#EEF1F4', '#B7C0CA', '#6E7987'], 'star-filled'),
  gold: medal(['#FFF3CF', '#F0C04C', '#A87A14'], 'crown-filled'),
  platinum: medal(['#E6F1F6', '#9FC3D3', '#4A7488'], 'diamond-filled'),
  totalLoyaltyBackground: loyaltyBackground,

  // Screens
  contactIllustration: scene(
    240,
    180,
    'cloud',
    'sky',
    centredAt(116, 106, emoji('woman-office-worker', 112)),
    '<rect x="44" y="152" width="146" height="9" rx="4.5" fill="#3F5F9F"/>',
    centredAt(186, 56, scale(speechBubble(), 60)),
    centredAt(46, 92, emoji('envelope', 48), -10),
  ),
  pardeckOnBoard: scene(
    300,
    250,
    'pebble',
    'sun',
    route('M70 84C110 40 190 40 226 84', tints.rose),
    centredAt(64, 104, shop(76)),
    centredAt(232, 68, pin(34, red)),
    shadow(160, 216, 150),
    centredAt(210, 136, emoji('package', 50)),
    centredAt(160, 154, emoji('motor-scooter', 136)),
    centredAt(66, 192, emoji('hamburger', 52), -8),
    centredAt(252, 178, emoji('cup-with-straw', 56), 8),
  ),
  mizzaroFace: onDisc(112, '#FFE7B3', emoji('face-savoring-food', 84)),
  nature: hills,
  patternOne: pattern,
  light: phone('#FFFFFF', '#EEF2F5', '#B6BFCA'),
  dark: phone('#16191D', '#2A2F36', '#6C7683'),
};

/** Fallbacks for records without an image. */
export const placeholders: Record<string, Drawing | string> = {
  dummyUser: avatar,
  logoUrl: onDisc(64, '#DCE3EC', icon('building-store', {size: 34, colour: '#7A8AA0'})),
  offerImage: 'patternOne',
  transparentProductImage: 'patternOne',
  rectImage: 'nature',
};

/**
 * Used by `contactIllustration` further up while the module loads. That works only as a hoisted
 * function declaration; a `const` at this place would not be initialised yet and would throw.
 */
function speechBubble(): Drawing {
  // The body ends at y 38 and the tail drops to (14, 48), so the canvas needs its height of 50.
  // The dots at x 18, 30 and 42 are centred on the body, which spans 2 to 58 across and 2 to 38
  // down.
  return compose(
    60,
    50,
    `<path d="M10 2H50A8 8 0 0 1 58 10V30A8 8 0 0 1 50 38H26L14 48V38H10A8 8 0 0 1 2 30V10A8 8 0 0 1 10 2z" fill="${blue}"/>`,
    '<g fill="#fff"><circle cx="18" cy="20" r="3.5"/><circle cx="30" cy="20" r="3.5"/><circle cx="42" cy="20" r="3.5"/></g>',
  );
}
