/*
 * Builds one map from icon name to either a finished drawing or the name of another entry, once,
 * when the module loads. Each alias points straight at a drawing in this map, so one lookup
 * resolves it, but some stand above their target (`settings_icon` before `settings`), so they can
 * only be followed after the whole map exists. The type accepts any string, so the compiler does
 * not notice an alias whose target was renamed. Entries too complex for a single `icon` call use
 * the helpers below the map, which works because function declarations are hoisted; as `const`
 * arrows they would throw during load.
 */
import {
  centredAt,
  blue,
  compose,
  green,
  icon,
  black,
  onDisc,
  grey,
  red,
  white,
  withDot,
  type Drawing,
} from './drawing';

/**
 * The icons by name. Screens tint the black ones and show the others unchanged.
 * A string in place of a drawing is an alias of the icon with that name.
 */
export const icons: Record<string, Drawing | string> = {
  // Back, close, arrows
  back: icon('chevron-left'),
  backArrow: icon('arrow-left'),
  backArrowCourier: 'backArrow',
  icBackb: icon('arrow-narrow-left'),
  cross: icon('x'),
  crossB: 'cross',
  closeButton: 'cross',
  ic_cross: icon('x', {size: 28}),
  crossBlue: icon('x', {size: 22, colour: blue}),
  crossBlueB: icon('circle-x-filled', {size: 18, colour: grey}),
  crossC: onDisc(36, white, icon('x', {size: 22})),
  close2: 'crossC',
  icClose3: removeBadge(),
  icRemoveIcon: 'icClose3',
  goRight: icon('chevron-right', {size: 20, colour: grey}),
  rightArrowAngle: 'goRight',
  icGo: icon('chevron-right', {size: 14, colour: grey}),
  icgo3: icon('chevron-right', {size: 25}),
  rightBlue: icon('arrow-right', {size: 18, colour: blue}),
  sideUpwordArrow: icon('arrow-up-left', {size: 20}),
  dropDownNew: icon('chevron-down', {size: 18, colour: grey}),
  dropDownSingle: icon('chevron-down', {size: 18}),
  chev_down: 'dropDownNew',
  dropdownTriangle: compose(10, 6, `<path d="M1.5 1h7L5 5z" stroke="#000" stroke-linejoin="round"/>`),

  // Tab bars: white on the tenant's colour, black if the bar tints them, coloured otherwise
  tabAActive: icon('home-filled', {colour: white}),
  tabAInActive: icon('home', {colour: white, opacity: 0.7}),
  cartActive: icon('shopping-cart-filled', {colour: white}),
  cartInActive: icon('shopping-cart', {colour: white, opacity: 0.7}),
  tabCActive: icon('tag-filled', {colour: white}),
  tabCInActive: icon('tag', {colour: white, opacity: 0.7}),
  tabDActive: icon('star-filled', {colour: white}),
  tabDInActive: icon('star', {colour: white, opacity: 0.7}),
  tabEActive: icon('user-filled', {colour: white}),
  tabEInActive: icon('user', {colour: white, opacity: 0.7}),
  homeRedActive: icon('home-2-filled'),
  homeRedInActive: icon('home-2'),
  cartRedActive: icon('basket-filled'),
  cartRedInActive: icon('basket'),
  icBrandActive: icon('tags-filled'),
  icBrandInActive: icon('tags'),
  celebActive: icon('crown-filled'),
  celebInActive: icon('crown'),
  accountRedActive: icon('user-filled'),
  accountRedInActive: icon('user'),
  homeActive: icon('home-filled', {colour: blue}),
  homeInActive: icon('home', {colour: grey}),
  ordersActive: icon('basket-filled', {colour: blue}),
  ordersInActive: icon('basket', {colour: grey}),
  brandsActive1: icon('tag-filled', {colour: blue}),
  brandsInActive1: icon('tag', {colour: grey}),
  icCelebActive1: icon('star-filled', {colour: blue}),
  icCelebInActive1: icon('star', {colour: grey}),
  profileActive: icon('user-filled', {colour: blue}),
  profileInActive: icon('user', {colour: grey}),
  rideFilled: icon('car-filled', {size: 25}),
  ride: icon('car', {size: 25}),
  icMyRideActive: icon('car-filled', {size: 25, colour: blue}),
  icMyRideInActive: icon('car', {size: 25, colour: grey}),
  settings_red_icon: icon('settings-filled'),
  settings_icon: 'settings',
  icoSelectOrderActive: icon('clipboard-list-filled', {colour: white}),
  icoSelectOrderInactive: icon('clipboard-list', {colour: white, opacity: 0.7}),
  icoSelectProductActive: icon('basket-filled', {colour: white}),
  icoSelectProductInActive: icon('basket', {colour: white, opacity: 0.7}),
  icoRevenueSelected: icon('chart-pie-filled', {colour: white}),
  icoRevenueNonSelected: icon('chart-pie', {colour: white, opacity: 0.7}),

  // Account menus
  icProfile: icon('user'),
  myOrder: icon('clipboard-list'),
  myOrder2: icon('receipt'),
  myOrders: 'myOrder2',
  trackOrder: icon('truck-delivery'),
  subscription: icon('calendar-repeat'),
  loyalty: icon('award'),
  wallet: icon('wallet'),
  wallet3: 'wallet',
  fav: icon('heart'),
  wishlist: 'fav',
  about: icon('info-circle'),
  info: 'about',
  links: icon('link'),
  share: icon('share'),
  share1: 'share',
  icShareb: 'share',
  settings: icon('settings'),
  settings1: 'settings',
  message: icon('message'),
  contactUs: icon('mail'),
  support: icon('headset'),
  printer: icon('printer'),
  bluetooth: icon('bluetooth'),
  myStoreIcon: icon('building-store'),
  mystores2: 'myStoreIcon',
  logout: icon('logout'),
  roundPercentage: 'payment',
  changeLanguage: icon('language'),
  saved: icon('map-pin-heart'),
  inviteFriend: icon('user-plus'),

  // Search, filter, sort, list
  search: icon('search'),
  icSearchb: 'search',
  search1: icon('search', {size: 22, colour: grey}),
  search2: 'search1',
  searchIcon: icon('search', {size: 22, colour: white}),
  searchIcon2: icon('search', {size: 20}),
  recently_search: icon('history', {size: 18}),
  slider: icon('adjustments-horizontal'),
  filter: icon('filter', {size: 22}),
  filterSelected: withDot(icon('filter', {size: 22})),
  sort: icon('arrows-sort', {size: 22}),
  sortSelected: withDot(icon('arrows-sort', {size: 22})),
  newfilter: icon('filter', {size: 18}),
  newsort: icon('arrows-sort', {size: 18}),
  gridViewIcon: icon('layout-grid'),
  listViewIcon: icon('list'),
  whiteMenu: icon('menu-2', {size: 14, colour: white}),
  drawerMenuIcon: icon('menu-2', {size: 26, colour: white}),
  profileSettingIcon: icon('user-circle', {size: 28, colour: white}),

  // Actions
  add: icon('plus', {size: 20}),
  icAdd: icon('plus', {size: 22}),
  plus: 'icAdd',
  ic_add: 'icAdd',
  done: icon('check', {size: 22}),
  tick2: icon('circle-check-filled', {size: 20, colour: green}),
  editBlue: icon('pencil', {size: 18, colour: blue}),
  icEdit1: icon('pencil', {size: 20}),
  delete: icon('trash', {size: 24, colour: red}),
  deleteRed: icon('trash', {size: 20, colour: red}),
  camera: icon('camera'),
  icCamIcon: icon('camera-plus', {size: 28}),
  ic_cameraColored: icon('camera', {size: 16, colour: white}),
  call: icon('phone'),
  call2: icon('phone', {size: 20}),
  msg: icon('message', {size: 20}),
  icInstruction: icon('notes'),
  icShowPassword: icon('eye', {size: 22, colour: grey}),
  icHidePassword: icon('eye-off', {size: 22, colour: grey}),
  icImageUpload: uploadTile(),

  // Cart, money, dates
  cart: icon('shopping-cart'),
  cartShop: 'cart',
  cartIcon: icon('shopping-cart', {size: 26}),
  icBagA: icon('shopping-bag', {colour: white}),
  icGiftIcon: icon('gift', {size: 22}),
  percent: icon('rosette-discount-filled', {size: 22, colour: red}),
  percent2: icon('rosette-discount', {size: 22}),
  ic_offersIcon: icon('rosette-discount', {size: 18}),
  payment: icon('credit-card'),
  paymentMethod: 'payment',
  card: 'payment',
  iconPayments: icon('cash', {size: 22}),
  ic_calendar: icon('calendar', {size: 22}),
  pickUpSchedule: icon('calendar-up'),
  dropOffSchedule: icon('calendar-down'),
  time: icon('clock', {size: 22}),
  clock: icon('clock', {size: 18}),
  ic_timeIcon: 'clock',
  icTime2: icon('clock-filled', {size: 14}),

  // Service modes
  delivery: icon('truck-delivery', {size: 20}),
  deliveryInActive: icon('truck-delivery', {size: 20, colour: grey}),
  dineIn: icon('tools-kitchen-2', {size: 20}),
  takeaway: icon('shopping-bag', {size: 20}),

  // Hearts and stars
  favWhite: icon('heart', {colour: white}),
  whiteFilledHeart: icon('heart-filled', {colour: white}),
  blackFilledHeart: icon('heart-filled'),
  heart2: 'fav',
  star: icon('star-filled', {size: 14}),
  starWhite: icon('star-filled', {size: 14, colour: white}),
  icStar3: icon('star-filled', {size: 10, colour: white}),

  // Radio buttons and checkboxes
  radioActive: radio(true, blue),
  radioInActive: radio(false, grey),
  radioNewActive: radio(true, black),
  radioNewInActive: 'radioInActive',
  icActiveRadio: 'radioActive',
  icInActiveRadio: 'radioInActive',
  check: icon('square-rounded-check-filled', {size: 22, colour: blue}),
  unCheck: icon('square-rounded', {size: 22, colour: grey}),
  checkBox2Active: icon('square-rounded-check-filled', {size: 22}),
  checkBox2InActive: icon('square-rounded', {size: 22}),
  checkbox: checkMark(blue),
  inactive_checkbox: icon('circle', {size: 22, colour: grey}),
  icRedChecked: checkMark(red, 18),

  // Places
  home: icon('home', {size: 22}),
  workInActive: icon('briefcase', {size: 22}),
  locationSmall: icon('map-pin-filled', {size: 16}),
  location2: 'locationSmall',
  redLocation: icon('map-pin-filled', {size: 20, colour: red}),
  icLocation1: icon('map-pin-filled', {size: 18, colour: red}),
  icRedOval: radio(true, red, 16),
  locationGreen: icon('map-pin', {size: 20}),
  ic_pinIcon: 'locationGreen',
  locationCourier: icon('map-pin', {size: 22, colour: grey}),
  currentLocation: icon('current-location', {size: 22}),
  blackSquare: compose(8, 8, `<path d="M0 0h8v8H0z"/>`),
  RecentLocationImage: onDisc(24, '#8E919333', icon('clock', {size: 16, colour: grey})),
  locationRoundedBackground: onDisc(36, '#8E919333', icon('map-pin-filled', {size: 20, colour: grey})),
  starRoundedBackground: onDisc(36, '#8E919333', icon('star-filled', {size: 20, colour: grey})),
  plushRoundedBackground: onDisc(36, '#8E919333', icon('plus', {size: 20, colour: grey})),

  // Sign-in providers
  ic_google2: google(22),
  google: 'ic_google2',
  ic_fb2: icon('brand-facebook-filled', {size: 22, colour: '#1877F2'}),
  facebook: 'ic_fb2',
  ic_twitter2: icon('brand-twitter-filled', {size: 22, colour: '#1DA1F2'}),
  ic_apple2: icon('brand-apple-filled', {size: 22}),
  ic_apple: icon('brand-apple-filled', {size: 22, colour: white}),
  apple: 'ic_apple',
  masterCard: mastercard(),

  // Notifications
  notif: onDisc(40, `${blue}22`, icon('bell-filled', {size: 22, colour: blue})),
  successfulIcon: icon('circle-check', {size: 88, colour: green}),
};

/**
 * The ring is identical in both states and `selected` only adds the dot, so an active and an
 * inactive button of the same size line up exactly when a screen swaps them. All measures are
 * fractions of `size`, which keeps the proportions at 16 as well as at the default 22.
 */
function radio(selected: boolean, colour: string, size = 22): Drawing {
  // Serves both as the centre coordinate on each axis and as the base for the two radii; for size
  // 22 it is 11.
  const r = size / 2;
  // At size 22 the ring has radius 8.58 and stroke 1.76, so its outer edge lies at 9.46, inside
  // the canvas half-width of 11. The dot's radius is 4.62, which leaves a gap of about 3 to the
  // ring's inner edge at 7.7. Raising the 0.78 or the 0.08 much further would cut the ring off at
  // the canvas edge. An unselected button passes an empty string, which adds no markup.
  return compose(
    size,
    size,
    `<circle cx="${r}" cy="${r}" r="${r * 0.78}" fill="none" stroke="${colour}" stroke-width="${size * 0.08}"/>`,
    selected ? `<circle cx="${r}" cy="${r}" r="${r * 0.42}" fill="${colour}"/>` : '',
  );
}

/** Shown over photos, so the tick is opaque white instead of transparent. */
function checkMark(colour: string, size = 22): Drawing {
  // SVG paints in document order, so the white circle must come before the icon: it then shows
  // only through the tick-shaped hole. Its radius has to be large enough to lie behind the whole
  // tick but smaller than the coloured disc, or a white rim would appear around it. At size 22 it
  // is 7.92, and at size 18 it is 6.48.
  return compose(
    size,
    size,
    `<circle cx="${size / 2}" cy="${size / 2}" r="${size * 0.36}" fill="#fff"/>`,
    centredAt(size / 2, size / 2, icon('circle-check-filled', {size, colour})),
  );
}

/**
 * A white cross on a red disc on a slightly larger white disc. The nesting works because `onDisc`
 * returns a drawing of the same type that it takes.
 */
function removeBadge(): Drawing {
  // The sizes step down from 20 to 17 to 13. The difference between the two discs leaves a white
  // ring (20 - 17) / 2 = 1.5 wide, which separates the red from whatever the badge overlaps.
  // Change the two disc sizes together to keep that ring.
  return onDisc(20, white, onDisc(17, red, icon('x', {size: 13, colour: white})));
}

/**
 * An upload button drawn as a dashed rounded square with a photo symbol in the middle. Its
 * measures are fixed for a 40 x 40 canvas, so another size needs new numbers or a scaled copy.
 */
function uploadTile(): Drawing {
  // The rectangle spans 1 to 39 and its stroke has the default width of 1, so the outline reaches
  // from 0.5 to 39.5 and is not cut off. Appending `1F` to the colour gives it an alpha of 31/255,
  // about 12%. That works only while `blue` is a six-digit hex colour; a colour name or a short
  // form would make the fill invalid. The map's `notif` entry depends on the same format.
  return compose(
    40,
    40,
    `<rect x="1" y="1" width="38" height="38" rx="9" fill="${blue}1F" stroke="${blue}" stroke-dasharray="4 3"/>`,
    centredAt(20, 20, icon('photo-plus', {size: 22, colour: blue})),
  );
}

/** Builds the four-colour logo by clipping the single-colour letter into sectors. */
function google(size: number): Drawing {
  // No colour is passed on purpose: the recolouring below searches this markup for the text of
  // `black`. If the letter were built in another colour, the search would find nothing and all
  // four sectors would come out alike.
  const letter = icon('brand-google-filled', {size});
  const m = size / 2;
  // Each path starts at the centre and runs along the canvas border, and neighbours share an edge.
  // At size 22, red and yellow meet at (0, 5.94), yellow and green at (0, 16.06), green and blue
  // at (18.04, 22). Change such a fraction in both paths, or a strip is left unpainted or painted
  // twice. On the right, red ends at y 5.28 and blue begins at 8.8, so the wedge between them
  // belongs to no sector and nothing of the letter is drawn there. Where red and blue overlap near
  // the centre, blue wins because it is painted later.
  const sectors: [string, string][] = [
    ['#EA4335', `M${m} ${m}L0 ${size * 0.27}V0H${size}V${size * 0.24}z`],
    ['#FBBC05', `M${m} ${m}L0 ${size * 0.27}V${size * 0.73}z`],
    ['#34A853', `M${m} ${m}L0 ${size * 0.73}V${size}H${size * 0.82}z`],
    ['#4285F4', `M${m} ${m}L${size * 0.82} ${size}H${size}V${size * 0.4}H${m}z`],
  ];
  // Every sector repeats the full letter in its own colour and shows just the part inside its clip
  // path. `replaceAll` is needed because a plain `replace` would recolour only the first match.
  // The ids `s0` to `s3` are fixed, and ids must be unique within an SVG document, so other markup
  // placed in the same document must not reuse them.
  return compose(
    size,
    size,
    ...sectors.map(
      ([colour, path], i) =>
        `<clipPath id="s${i}"><path d="${path}"/></clipPath><g clip-path="url(#s${i})">${letter.svg.replaceAll(black, colour)}</g>`,
    ),
  );
}

/**
 * A bordered card with two overlapping circles, drawn by hand because the overlap needs a third
 * colour. The coordinates are fixed to the 36 x 24 canvas.
 */
function mastercard(): Drawing {
  // The card starts at .5 so that its 1-wide border fills the outermost unit of the canvas instead
  // of being half cut off. The circles, with radius 6.5 and centres 7 apart, overlap from x 15 to
  // 21 and cross at x 18, about 5.5 above and below the middle. The last path traces that lens
  // with two arcs from y 6.5 to 17.5, and must stay last to cover both circles. Moving a circle
  // means recalculating the lens.
  return compose(
    36,
    24,
    '<rect x=".5" y=".5" width="35" height="23" rx="4" fill="#fff" stroke="#D5DAE0"/>',
    '<circle cx="14.5" cy="12" r="6.5" fill="#EB001B"/><circle cx="21.5" cy="12" r="6.5" fill="#F79E1B"/>',
    '<path d="M18 6.5a6.5 6.5 0 0 1 0 11a6.5 6.5 0 0 1 0-11z" fill="#FF5F00"/>',
  );
}
