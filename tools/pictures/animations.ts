import {mkdirSync, writeFileSync} from 'node:fs';
import path from 'node:path';
import {fileURLToPath} from 'node:url';
import {blue, quiet, red} from './drawing';
import {loaderFive} from './hourglass';
import * as l from './lottie';
import {at, steadily} from './lottie';

const folder = path.join(path.dirname(fileURLToPath(import.meta.url)), '../../src/assets/animations');
const wood = {dark: '#9B663F', side: '#E19747', front: '#F3AD61', light: '#FFCE7C'};

/** A ring with an arc that runs round it, long and short in turn. All in one layer: screens tint the first one. */
function loaderOne() {
  const ring = l.dot(40, 40, 62);
  const arc = [
    ring,
    l.part([at(0, 0), at(22, 0), at(45, 62)], [at(0, 10), at(22, 72), at(45, 72)]),
    l.line(blue, 8),
  ];
  // The arc ends 62 % further on, and the turn brings it back to where it began.
  const turn = {centre: [40, 40] as [number, number], turn: [steadily(0, 0), at(45, 360 * (1 - 0.62))]};
  return l.animation('loaderOne', 80, 45, [
    {nm: 'ring', shapes: [l.group(arc, turn), l.group([ring, l.line(blue, 8, 18)])]},
  ]);
}

/** Three dots that breathe one after the other. */
function defaultLoader() {
  const dots = [20, 50, 80].map((x, i) =>
    l.group([l.dot(0, 0, 18), l.fill(blue)], {
      place: [x, 50],
      size: [at(i * 6, [55, 55]), at(i * 6 + 9, [100, 100]), at(i * 6 + 18, [55, 55])],
      opacity: [at(i * 6, 45), at(i * 6 + 9, 100), at(i * 6 + 18, 45)],
    }),
  );
  return l.animation('defaultLoader', 100, 40, [{nm: 'dots', shapes: dots}]);
}

/** An empty cart, and a tumbleweed that rolls past it. */
function loaderSix() {
  const cart = [
    l.group([l.dot(76, 150, 17), l.dot(140, 150, 17), l.fill(blue)]),
    l.group([
      l.path(l.outline('34,50 52,50 70,128 148,128', false)),
      l.path(l.outline('57,68 164,68 152,108 66,108')),
      l.path(l.outline('92,68 96,108', false)),
      l.path(l.outline('127,68 126,108', false)),
      l.line(quiet, 7),
    ]),
  ];
  const weed = [
    l.group([l.dot(0, 0, 30), l.part(4, 82), l.line(wood.side, 3)]),
    l.group([l.dot(2, 1, 19), l.part(30, 96), l.line(wood.dark, 3)]),
    l.group([l.dot(-1, 3, 9), l.part(10, 80), l.line(wood.side, 3)]),
  ];
  const hops: [number, number][] = [
    [-20, 150],
    [30, 118],
    [76, 150],
    [122, 124],
    [166, 150],
    [220, 132],
  ];
  return l.animation('loaderSix', 200, 120, [
    {
      nm: 'tumble',
      shapes: weed,
      place: hops.map((place, i) => steadily(10 + i * 16, place)),
      turn: [steadily(10, 0), at(90, 900)],
    },
    {
      nm: 'cart',
      shapes: cart,
      centre: [140, 158],
      turn: [at(34, 0), at(42, 3), at(50, -2), at(58, 1), at(66, 0)],
    },
    {
      nm: 'ground',
      shapes: [l.group([l.path(l.outline('22,166 178,166', false)), l.line(quiet, 4, 35)])],
    },
  ]);
}

/** An open box from which nothing comes but a few bubbles. */
function noDataFound() {
  const flat = (colour: string, points: string) => l.group([l.path(l.outline(points)), l.fill(colour)]);
  const bubble = (x: number, start: number, width: number, colour: string) =>
    l.group([l.dot(0, 0, width), l.line(colour, 4)], {
      place: [at(start, [100 + x / 3, 108]), at(start + 50, [100 + x, 28])],
      opacity: [at(start, 0), at(start + 12, 100), at(start + 34, 100), at(start + 50, 0)],
    });
  return l.animation('noDataFound', 200, 110, [
    {
      nm: 'front',
      shapes: [
        flat(wood.light, '46,94 100,118 84,136 30,112'),
        flat('#FFDEA7', '154,94 100,118 116,136 170,112'),
        flat(wood.side, '46,94 100,118 100,174 46,148'),
        flat(wood.front, '154,94 100,118 100,174 154,148'),
      ],
    },
    {
      nm: 'bubbles',
      shapes: [bubble(-34, 4, 16, '#4A9BE8'), bubble(30, 26, 12, '#F2637E'), bubble(-4, 50, 20, '#2FB58A')],
    },
    {
      nm: 'back',
      shapes: [
        flat(wood.front, '46,94 100,70 86,52 32,74'),
        flat(wood.light, '154,94 100,70 114,52 168,74'),
        flat(wood.dark, '46,94 100,70 154,94 100,118'),
      ],
    },
    {nm: 'shadow', shapes: [l.group([l.ellipse(100, 176, [130, 16]), l.fill(quiet, 25)])]},
  ]);
}

/** A glass that looks along the lines of an empty list. */
function searchLoader() {
  const rows = [58, 92, 126].flatMap(y => [
    l.group([l.box(44, y, 22, 22, 6), l.fill(blue, 30)]),
    l.group([l.box(76, y + 2, 74, 7, 3.5), l.box(76, y + 14, 46, 7, 3.5), l.fill(quiet, 45)]),
  ]);
  const glass = [
    l.group([l.dot(0, 0, 52), l.line(blue, 8)]),
    l.group([l.path(l.outline('20,20 40,40', false)), l.line(blue, 12)]),
    l.group([l.dot(0, 0, 52), l.fill('#CFE8FF', 70)]),
  ];
  const look: [number, number][] = [
    [70, 72],
    [128, 76],
    [76, 122],
    [126, 126],
    [70, 72],
  ];
  return l.animation('searchLoader', 200, 120, [
    {nm: 'glass', shapes: glass, place: look.map((place, i) => at(i * 30, place))},
    {nm: 'list', shapes: [...rows, l.group([l.box(30, 40, 140, 126, 16), l.fill(quiet, 14)])]},
  ]);
}

/** Calls for a driver: waves round a place, and sixteen lights that pass the call on. Screens tint all of them. */
function searchingLoader() {
  const waves = [0, 25, 50].map(start =>
    l.group([l.dot(0, 0, 100), l.fill(blue, [steadily(start, 40), at(start + 50, 0)])], {
      place: [100, 100],
      size: [steadily(start, [30, 30]), at(start + 50, [140, 140])],
    }),
  );
  const lights = Array.from({length: 16}, (_, i) => {
    const angle = (i / 16) * 2 * Math.PI;
    const start = i * 5;
    return {
      nm: `Shape Layer ${i + 5}`,
      place: [Math.round(100 + 86 * Math.sin(angle)), Math.round(100 - 86 * Math.cos(angle))],
      size: [at(start, [60, 60]), at(start + 6, [130, 130]), at(start + 24, [60, 60])],
      shapes: [
        l.group([l.dot(0, 0, 10), l.fill(blue, [at(start, 35), at(start + 6, 100), at(start + 24, 35)])]),
      ],
    };
  });
  const pin = l.outline('100,122 84,100 116,100');
  return l.animation('searchingLoader', 200, 100, [
    {
      nm: 'place',
      shapes: [
        l.group([l.dot(100, 94, 12), l.fill(red)]),
        l.group([l.path(pin), l.dot(100, 94, 34), l.fill('#FFFFFF')]),
      ],
    },
    {nm: 'button', shapes: [l.group([l.dot(100, 100, 66), l.fill(red)])]},
    ...lights,
    {nm: 'Sending Loader', shapes: waves},
  ]);
}

const animations = {
  loaderOne,
  defaultLoader,
  loaderFive,
  loaderSix,
  noDataFound,
  searchLoader,
  searchingLoader,
};

/** The animations of loaders, waiting views and empty lists. */
export function writeAnimations() {
  mkdirSync(folder, {recursive: true});
  for (const [name, draw] of Object.entries(animations)) {
    const {layers, ...head} = draw();
    // One line a layer: small, and a change still shows where it is.
    const lines = layers.map(layer => JSON.stringify(layer)).join(',\n');
    writeFileSync(
      path.join(folder, `${name}.json`),
      `${JSON.stringify(head).slice(0, -1)},"layers":[\n${lines}\n]}\n`,
    );
  }
}
