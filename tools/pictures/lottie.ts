/** Just enough of the Lottie format to write small animations by hand. Times are frames, sizes points. */

type Point = [number, number];
type Value = number | number[] | Outline;
type Outline = {c: boolean; v: Point[]; i: Point[]; o: Point[]};
type Changing = {a: 0 | 1; k: unknown};
/** A fixed value, or its values at some frames. */
export type Over = Value | At[];
type At = {t: number; s: Value; steady?: boolean};

export const at = (t: number, s: Value): At => ({t, s});
/** Leaves this value at an even pace; without it every move starts and ends softly. */
export const steadily = (t: number, s: Value): At => ({t, s, steady: true});

const isFrames = (value: Over): value is At[] =>
  Array.isArray(value) && typeof value[0] === 'object' && 't' in value[0];

function over(value: Over): Changing {
  if (!isFrames(value)) return {a: 0, k: value};
  const last = value.length - 1;
  return {
    a: 1,
    k: value.map(({t, s, steady}, i) => {
      const start = Array.isArray(s) ? s : [s];
      if (i === last) return {t, s: start};
      return {t, s: start, o: {x: [steady ? 0 : 0.4], y: [0]}, i: {x: [steady ? 1 : 0.6], y: [1]}};
    }),
  };
}

/** Straight lines from point to point: "10,20 30,20 30,40". */
export function outline(points: string, closed = true): Outline {
  const v = points.split(' ').map(point => point.split(',').map(Number) as Point);
  const none = v.map((): Point => [0, 0]);
  return {c: closed, v, i: none, o: none};
}

/** The same shape on the other side of an upright line. */
export const mirrored = (shape: Outline, middle: number): Outline => ({
  ...shape,
  v: shape.v.map(([x, y]) => [2 * middle - x, y]),
});

export const path = (shape: Over) => ({ty: 'sh', ks: over(shape)});
export const ellipse = (x: number, y: number, size: Over) => ({ty: 'el', p: over([x, y]), s: over(size)});
export const dot = (x: number, y: number, width: number) => ellipse(x, y, [width, width]);
export const box = (x: number, y: number, width: number, height: number, radius = 0) => ({
  ty: 'rc',
  p: over([x + width / 2, y + height / 2]),
  s: over([width, height]),
  r: over(radius),
});

const rgb = (hex: string) =>
  [1, 3, 5].map(i => Math.round((parseInt(hex.slice(i, i + 2), 16) / 255) * 1000) / 1000);

export const fill = (colour: string, opacity: Over = 100) => ({
  ty: 'fl',
  c: over([...rgb(colour), 1]),
  o: over(opacity),
  r: 1,
});
export const line = (colour: string, width: number, opacity: Over = 100) => ({
  ty: 'st',
  c: over([...rgb(colour), 1]),
  o: over(opacity),
  w: over(width),
  lc: 2,
  lj: 2,
});
/** Shows only a part of the lines of its group, in percent of their length. */
export const part = (start: Over, end: Over) => ({ty: 'tm', s: over(start), e: over(end), o: over(0), m: 1});

type Pose = {place?: Over; centre?: Point; size?: Over; turn?: Over; opacity?: Over};

const pose = ({place, centre = [0, 0], size = [100, 100], turn = 0, opacity = 100}: Pose) => ({
  a: over(centre),
  p: over(place ?? centre),
  s: over(size),
  r: over(turn),
  o: over(opacity),
});

/** Shapes that are drawn and moved together. The first lies on top. */
export const group = (shapes: object[], how: Pose = {}) => ({
  ty: 'gr',
  it: [...shapes, {ty: 'tr', ...pose(how)}],
});

export type Layer = {nm: string; shapes?: object[]; with?: string} & Pose;

export function animation(nm: string, size: number, frames: number, layers: Layer[]) {
  const indexOf = (name: string) => layers.findIndex(layer => layer.nm === name) + 1;
  return {
    v: '5.7.0',
    nm,
    fr: 30,
    ip: 0,
    op: frames,
    w: size,
    h: size,
    ddd: 0,
    assets: [],
    layers: layers.map(({nm: name, shapes, with: leader, ...how}, i) => ({
      ty: shapes ? 4 : 3,
      nm: name,
      ind: i + 1,
      ...(leader && {parent: indexOf(leader)}),
      ip: 0,
      op: frames,
      st: 0,
      ks: pose(how),
      ...(shapes && {shapes}),
    })),
  };
}
