/** Just enough of the Lottie format to write small animations by hand. Times are in frames, sizes in points. */

type Point = [number, number];
type Value = number | number[] | Outline;
type Outline = {c: boolean; v: Point[]; i: Point[]; o: Point[]};
type Property = {a: 0 | 1; k: unknown};
/** A constant value or a list of keyframes. */
type Animatable = Value | Keyframe[];
type Keyframe = {t: number; s: Value; linear?: boolean};

export const keyframe = (t: number, s: Value): Keyframe => ({t, s});
/** A keyframe with linear interpolation to the next one. The default is ease-in-out. */
export const linearKeyframe = (t: number, s: Value): Keyframe => ({t, s, linear: true});

const isKeyframes = (value: Animatable): value is Keyframe[] =>
  Array.isArray(value) && typeof value[0] === 'object' && 't' in value[0];

function toProperty(value: Animatable): Property {
  if (!isKeyframes(value)) return {a: 0, k: value};
  const last = value.length - 1;
  return {
    a: 1,
    k: value.map(({t, s, linear}, i) => {
      const start = Array.isArray(s) ? s : [s];
      if (i === last) return {t, s: start};
      return {t, s: start, o: {x: [linear ? 0 : 0.4], y: [0]}, i: {x: [linear ? 1 : 0.6], y: [1]}};
    }),
  };
}

/** Builds a polygon or polyline from points such as "10,20 30,20 30,40". */
export function outline(points: string, closed = true): Outline {
  const v = points.split(' ').map(point => point.split(',').map(Number) as Point);
  const noTangents = v.map((): Point => [0, 0]);
  return {c: closed, v, i: noTangents, o: noTangents};
}

/** Mirrors a shape across the vertical line at `axisX`. */
export const mirrored = (shape: Outline, axisX: number): Outline => ({
  ...shape,
  v: shape.v.map(([x, y]) => [2 * axisX - x, y]),
});

export const path = (shape: Animatable) => ({ty: 'sh', ks: toProperty(shape)});
export const ellipse = (x: number, y: number, size: Animatable) => ({
  ty: 'el',
  p: toProperty([x, y]),
  s: toProperty(size),
});
export const circle = (x: number, y: number, width: number) => ellipse(x, y, [width, width]);
export const rect = (x: number, y: number, width: number, height: number, radius = 0) => ({
  ty: 'rc',
  p: toProperty([x + width / 2, y + height / 2]),
  s: toProperty([width, height]),
  r: toProperty(radius),
});

const rgb = (hex: string) =>
  [1, 3, 5].map(i => Math.round((parseInt(hex.slice(i, i + 2), 16) / 255) * 1000) / 1000);

export const fill = (colour: string, opacity: Animatable = 100) => ({
  ty: 'fl',
  c: toProperty([...rgb(colour), 1]),
  o: toProperty(opacity),
  r: 1,
});
export const stroke = (colour: string, width: number, opacity: Animatable = 100) => ({
  ty: 'st',
  c: toProperty([...rgb(colour), 1]),
  o: toProperty(opacity),
  w: toProperty(width),
  lc: 2,
  lj: 2,
});
/** Trims the strokes of its group to a range, given in percent of their length. */
export const trim = (start: Animatable, end: Animatable) => ({
  ty: 'tm',
  s: toProperty(start),
  e: toProperty(end),
  o: toProperty(0),
  m: 1,
});

type Transform = {
  position?: Animatable;
  anchor?: Point;
  scale?: Animatable;
  rotation?: Animatable;
  opacity?: Animatable;
};

const toTransform = ({
  position,
  anchor = [0, 0],
  scale = [100, 100],
  rotation = 0,
  opacity = 100,
}: Transform) => ({
  a: toProperty(anchor),
  p: toProperty(position ?? anchor),
  s: toProperty(scale),
  r: toProperty(rotation),
  o: toProperty(opacity),
});

/** Groups shapes under one transform. The first shape is on top. */
export const group = (shapes: object[], transform: Transform = {}) => ({
  ty: 'gr',
  it: [...shapes, {ty: 'tr', ...toTransform(transform)}],
});

type Layer = {nm: string; shapes?: object[]; parent?: string} & Transform;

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
    layers: layers.map(({nm: name, shapes, parent, ...transform}, i) => ({
      ty: shapes ? 4 : 3,
      nm: name,
      ind: i + 1,
      ...(parent && {parent: indexOf(parent)}),
      ip: 0,
      op: frames,
      st: 0,
      ks: toTransform(transform),
      ...(shapes && {shapes}),
    })),
  };
}
