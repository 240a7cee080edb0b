/*
 * Builds two lists of map style rules from compact tables. Each table row is turned into one rule
 * object by `toRule`, and both exported lists are computed once, when the module loads. Rows keep
 * their order in the result, with broad feature types placed before the narrower ones that refine
 * them, such as `poi` before `poi.park`.
 */
import type {MapStyleRule} from '@/platform/map/types';

/**
 * Everything after the second string becomes its own styler, so `['water', 'geometry.stroke',
 * '#7298df', 'on']` yields `[{color: '#7298df'}, {visibility: 'on'}]`. The type accepts any
 * string: a colour written without `#` would end up as a visibility.
 */
type Row = [featureType: string, elementType: string, ...stylers: string[]];

/** In a row, an empty type matches everything, and a styler is a colour or a visibility. */
const toRule = ([featureType, elementType, ...stylers]: Row): MapStyleRule => ({
  ...(featureType && {featureType}),
  ...(elementType && {elementType}),
  stylers: stylers.map(value => (value.startsWith('#') ? {color: value} : {visibility: value})),
});

/**
 * Order matters where rows overlap: `poi.park` first gets a grey for its whole geometry, then a
 * green for the fill alone, so swapping them could lose the green.
 */
const greyRows: Row[] = [
  ['', 'geometry', '#f5f5f5'],
  ['', 'labels.icon', 'off'],
  ['', 'labels.text.fill', '#616161'],
  ['', 'labels.text.stroke', '#f5f5f5'],
  ['administrative.land_parcel', 'labels.text.fill', '#bdbdbd'],
  ['poi', 'geometry', '#eeeeee'],
  ['poi', 'labels.text.fill', '#757575'],
  ['poi.attraction', 'geometry.fill', '#a6f7f5'],
  ['poi.park', 'geometry', '#e5e5e5'],
  ['poi.park', 'geometry.fill', '#c9e8ca'],
  ['poi.park', 'labels.text.fill', '#9e9e9e'],
  ['poi.place_of_worship', 'geometry.fill', '#a6f7f5'],
  ['road', 'geometry', '#ffffff'],
  ['road.arterial', 'geometry.fill', '#ffffff'],
  ['road.arterial', 'labels.text.fill', '#757575'],
  ['road.highway', 'geometry', '#dadada'],
  ['road.highway', 'labels.text.fill', '#616161'],
  ['road.local', 'geometry.fill', '#ffffff'],
  ['road.local', 'labels.text.fill', '#9e9e9e'],
  ['transit.line', 'geometry', '#e5e5e5'],
  ['transit.station', 'geometry', '#eeeeee'],
  ['water', 'geometry', '#c9c9c9'],
  ['water', 'geometry.stroke', '#7298df', 'on'],
  ['water', 'labels.text.fill', '#9e9e9e'],
];

/**
 * The `administrative.land_parcel` row has an empty element type, so its rule has no `elementType`
 * key and hides parcels entirely, not just their labels.
 */
const darkRows: Row[] = [
  ['', 'geometry', '#212121'],
  ['', 'labels.icon', 'off'],
  ['', 'labels.text.fill', '#757575'],
  ['', 'labels.text.stroke', '#212121'],
  ['administrative', 'geometry', '#757575'],
  ['administrative.country', 'labels.text.fill', '#9e9e9e'],
  ['administrative.land_parcel', '', 'off'],
  ['administrative.locality', 'labels.text.fill', '#bdbdbd'],
  ['poi', 'labels.text.fill', '#757575'],
  ['poi.park', 'geometry', '#181818'],
  ['poi.park', 'labels.text.fill', '#616161'],
  ['poi.park', 'labels.text.stroke', '#1b1b1b'],
  ['road', 'geometry.fill', '#2c2c2c'],
  ['road', 'labels.text.fill', '#8a8a8a'],
  ['road.arterial', 'geometry', '#373737'],
  ['road.highway', 'geometry', '#3c3c3c'],
  ['road.highway.controlled_access', 'geometry', '#4e4e4e'],
  ['road.local', 'labels.text.fill', '#616161'],
  ['transit', 'labels.text.fill', '#757575'],
  ['water', 'geometry', '#000000'],
  ['water', 'labels.text.fill', '#3d3d3d'],
];

/** The light grey scheme of the taxi maps, without label icons. */
export const mapStyleGrey = greyRows.map(toRule);

/** A dark scheme, which no map applies at present. */
export const mapStyle = darkRows.map(toRule);
