/*
 * Seeds the vendors that come to the customer: home services and laundries in one list, and
 * couriers, taxis and vans in two more. Four constants hold what vendors of one sort have in
 * common, namely kind, mode and delivery fee, and each vendor spreads one of them before adding
 * its own details. All of them offer delivery as their only mode. In the home services every
 * product is booked for a date and time, while laundry items are ordered like goods. The fleets
 * use the same product rows for vehicles, under a single section called Vehicles.
 */
import type {VendorSeed} from '../seedTypes';

/**
 * The const assertion keeps 'household' and 'delivery' as literal types; without it they would
 * widen to string and string[] and lose their match with the narrower vendor types. It acts at
 * compile time only. Spreading copies the top level, so all vendors that use this constant hold
 * the very same modes array.
 */
const service = {kind: 'household', modes: ['delivery'], deliveryFee: 0} as const;
/**
 * Differs from the constant above in its kind and in a fee of 4.9 instead of 0. A change here
 * reaches both laundries, since neither sets a fee of its own.
 */
const laundryDefaults = {kind: 'laundry', modes: ['delivery'], deliveryFee: 4.9} as const;

/**
 * The shared defaults are spread first in each entry, so that a vendor could replace one of them
 * by naming it further down; spread last, they would overwrite the vendor's own value. The add-on
 * title 'something more' and its use in the cleaning rows have to match exactly, as do the two
 * uses of 'care'. The washed shirt has a minimum of 3, so the smallest order of it comes to 3 ×
 * 3.9 = 11.7. Options at price 0, such as 'No perfume', are a free wish and not a missing price.
 */
export const services: readonly VendorSeed[] = [
  {
    ...service,
    name: 'Blitzblank',
    description: 'The same person every time, with their own cloths',
    cuisine: 'Cleaning, Windows',
    address: ['Lindenstrasse', 151],
    icons: 'broom sponge bubbles',
    tone: 'sky',
    rating: 4.8,
    addons: {'something more': {max: 3, options: {Oven: 25, Fridge: 20, Balcony: 18, Ironing: 22}}},
    menu: {
      Cleaning: [
        ['Home cleaning, 2 hours', 68, 'broom bucket', 'Kitchen, bathroom, floors', {scheduled: true, addons: ['something more'], featured: true, rating: 4.9}],
        ['Home cleaning, 4 hours', 128, 'broom house', 'The whole flat, corners included', {scheduled: true, addons: ['something more']}],
        ['Window cleaning', 85, 'sponge window', 'Up to eight windows, inside and out', {scheduled: true}],
      ],
    },
  },
  {
    ...service,
    name: 'Flickwerk',
    description: 'Lamps, shelves, taps and whatever squeaks',
    cuisine: 'Repairs, Assembly',
    address: ['Werftweg', 163],
    icons: 'toolbox hammer light-bulb',
    tone: 'sand',
    rating: 4.6,
    menu: {
      Repairs: [
        ['Dripping tap', 75, 'wrench droplet', 'Washers and travel included', {scheduled: true}],
        ['Hang up to five things', 60, 'hammer framed-picture', 'Straight, and without a hole too many', {scheduled: true}],
        ['Build a wardrobe', 140, 'screwdriver door', 'We bring the missing screw', {scheduled: true, isNew: true}],
      ],
    },
  },
  {
    ...service,
    name: 'Haar & Heim',
    description: 'Haircuts in your own kitchen',
    cuisine: 'Hair, Beard',
    address: ['Sternenstrasse', 170],
    icons: 'scissors barber-pole mirror',
    tone: 'rose',
    rating: 4.7,
    menu: {
      Hair: [
        ['Cut and dry', 65, 'scissors mirror', 'An hour, coffee is on you', {scheduled: true}],
        ['Children’s cut', 35, 'scissors teddy-bear', 'Quick hands, good stories', {scheduled: true}],
        ['Beard trim', 28, 'razor', 'With a hot towel', {scheduled: true}],
      ],
    },
  },
  {
    ...laundryDefaults,
    name: 'Schaumkrone',
    description: 'Collected today, folded tomorrow',
    cuisine: 'Wash & fold, Shirts',
    address: ['Hafenstrasse', 158],
    icons: 'basket t-shirt soap',
    tone: 'mint',
    rating: 4.7,
    addons: {care: {max: 2, options: {'No perfume': 0, 'Extra soft': 1.5, 'By hand': 4}}},
    menu: {
      'Wash & fold': [
        ['Bag of laundry', 24, 'basket bubbles', 'Up to six kilos, washed at 40 degrees', {addons: ['care'], featured: true}],
        ['Bed linen', 14.5, 'bed', 'Washed, pressed, folded like in a hotel', {addons: ['care']}],
      ],
      Pressing: [
        ['Shirt, washed and pressed', 3.9, 't-shirt necktie', 'On a hanger', {min: 3}],
        ['Suit', 26, 'coat', 'Two parts, cleaned gently'],
        ['Winter coat', 29, 'coat snowflake', 'Down or wool'],
      ],
    },
  },
  {
    ...laundryDefaults,
    name: 'Weisse Weste',
    description: 'Stains and other small disasters',
    cuisine: 'Dry cleaning, Shoes',
    address: ['Hochstrasse', 161],
    icons: 'coat soap mans-shoe',
    tone: 'slate',
    rating: 4.4,
    menu: {
      Cleaning: [
        ['Dress', 22, 'dress', 'Silk too'],
        ['Trainers', 19.5, 'running-shoe bubbles', 'White again, within reason'],
      ],
    },
  },
];

/**
 * Shared by five vendors across both fleet lists, so an edit here changes taxis and moving vans
 * alike. It has to stand above those lists, because they read it while the module loads and a
 * const cannot be read before its own line has run.
 */
const fleet = {kind: 'taxi', modes: ['delivery'], deliveryFee: 0} as const;
/**
 * Same as the taxi defaults except for the kind, which is what sets couriers apart from vendors
 * that carry people. Three vendors use it, two in the first list and one in the second.
 */
const carrier = {kind: 'courier', modes: ['delivery'], deliveryFee: 0} as const;

/** Vendors whose products are vehicles. The price is that of the first kilometre. */
export const fleets: readonly VendorSeed[] = [
  {
    ...carrier,
    name: 'Pedalpost',
    description: 'By bicycle, whatever the weather',
    cuisine: 'Courier, Errands',
    address: ['Industriestrasse', 168],
    icons: 'bicycle package envelope',
    tone: 'leaf',
    rating: 4.8,
    menu: {
      Vehicles: [
        ['Bicycle', 6.9, 'bicycle', 'Up to 8 kg'],
        ['Cargo bike', 11.9, 'bicycle package', 'Up to 60 kg, or one cello'],
      ],
    },
  },
  {
    ...carrier,
    name: 'Eilfuchs',
    description: 'For what should have been there already',
    cuisine: 'Courier',
    address: ['Werftweg', 176],
    icons: 'motor-scooter package fox',
    tone: 'peach',
    rating: 4.5,
    menu: {
      Vehicles: [
        ['Scooter', 8.9, 'motor-scooter', 'Up to 15 kg'],
        ['Van', 24.9, 'minibus package', 'Up to 600 kg, two hands included'],
      ],
    },
  },
  {
    ...fleet,
    name: 'Rollo City',
    description: 'Every car within four minutes',
    cuisine: 'Taxi',
    address: ['Bahnhofstrasse', 158],
    icons: 'taxi automobile',
    tone: 'lemon',
    rating: 4.7,
    menu: {
      Vehicles: [
        ['City', 6.5, 'taxi', 'Four seats'],
        ['Comfort', 8.9, 'automobile', 'Quiet, electric, four seats'],
        ['Family', 10.9, 'sport-utility-vehicle', 'Six seats, child seats on board'],
        ['Accessible', 6.5, 'minibus manual-wheelchair', 'With a ramp and time'],
      ],
    },
  },
  {
    ...fleet,
    name: 'Blaue Stunde Cars',
    description: 'Drivers who know when not to talk',
    cuisine: 'Taxi, Airport',
    address: ['Seestrasse', 161],
    icons: 'oncoming-automobile luggage',
    tone: 'sky',
    rating: 4.9,
    menu: {
      Vehicles: [
        ['Business', 14.9, 'oncoming-automobile', 'Four seats, water and a charger'],
        ['Airport', 12.9, 'automobile luggage', 'Room for four suitcases'],
      ],
    },
  },
  {
    ...fleet,
    name: 'Lastesel',
    description: 'A van, a driver and two more hands',
    cuisine: 'Vans, Moving',
    address: ['Hafenstrasse', 171],
    icons: 'delivery-truck package',
    tone: 'sand',
    rating: 4.4,
    menu: {
      Vehicles: [
        ['Small van', 19.9, 'pickup-truck', 'A washing machine, or thirty boxes'],
        ['Large van', 34.9, 'delivery-truck', 'Half a flat at a time'],
      ],
    },
  },
];

/** Fleets with gaps: a vehicle that cannot be booked, one without a picture, and none in service. */
export const moreFleets: readonly VendorSeed[] = [
  {
    ...fleet,
    name: 'Nachteule',
    description: 'From dusk until the first tram',
    cuisine: 'Taxi, Night',
    address: ['Marktgasse', 149],
    icons: 'taxi glowing-star',
    tone: 'lilac',
    menu: {
      Vehicles: [
        ['Limousine', 0, 'oncoming-automobile', 'Only by arrangement'],
        ['Night taxi', 7.5, 'taxi', 'Four seats', {image: 'none'}],
        ['Shared van', 4.5, 'minibus', 'Eight seats', {sku: 'untranslated'}],
      ],
    },
  },
  {
    ...fleet,
    name: 'Seetaxi',
    description: 'Back in spring',
    cuisine: 'Taxi',
    address: ['Seestrasse', 175],
    icons: 'taxi',
    tone: 'mint',
    menu: {Vehicles: [['Shuttle', 9, 'minibus', 'To the pier and back']]},
  },
  {
    ...carrier,
    name: 'Schneckenpost',
    description: 'Opening soon',
    cuisine: 'Parcels',
    address: ['Zollstrasse', 165],
    icons: 'envelope package',
    tone: 'slate',
    menu: {Vehicles: [['Handcart', 3, 'package', 'Up to 30 kg']]},
  },
];
