/*
 * Builds the app's animations from shapes and keyframes and writes each as a Lottie JSON file.
 * Every builder returns one complete animation, and `writeAnimations` runs those in the
 * `animations` table. Layers and shapes that come earlier in a list lie in front of later ones. A
 * loop looks smooth only if its last frame matches its first or the difference is invisible, so
 * the keyframe times depend on the length passed to `l.animation`.
 */
import {mkdirSync, writeFileSync} from 'node:fs';
import path from 'node:path';
import {fileURLToPath} from 'node:url';
import {blue, grey, red} from './drawing';
import {loaderFive} from './hourglass';
import * as l from './lottie';
import {keyframe, linearKeyframe} from './lottie';

const folder = path.join(path.dirname(fileURLToPath(import.meta.url)), '../../src/assets/animations');
const wood = {dark: '#9B663F', side: '#E19747', front: '#F3AD61', light: '#FFCE7C'};

/** A spinner whose arc grows and shrinks. It is a single layer because screens tint only the first layer. */
function loaderOne() {
  const ring = l.circle(40, 40, 62);
  // The first list moves the start of the arc and the second its end, in percent of the ring. The
  // arc covers 10 % at frame 0, 72 % at frame 22 and 10 % again at frame 45. By then its start has
  // moved 223.2 degrees, and the rotation adds the missing 136.8.
  const arc = [
    ring,
    l.trim(
      [keyframe(0, 0), keyframe(22, 0), keyframe(45, 62)],
      [keyframe(0, 10), keyframe(22, 72), keyframe(45, 72)],
    ),
    l.stroke(blue, 8),
  ];
  // The arc ends 62 % further on, and the rotation brings it back to where it began.
  const spin = {
    anchor: [40, 40] as [number, number],
    rotation: [linearKeyframe(0, 0), keyframe(45, 360 * (1 - 0.62))],
  };
  return l.animation('loaderOne', 80, 45, [
    {nm: 'ring', shapes: [l.group(arc, spin), l.group([ring, l.stroke(blue, 8, 18)])]},
  ]);
}

/** Three dots that pulse one after the other. */
function defaultLoader() {
  // Each dot starts 6 frames after the one before it. The last runs from frame 12 to 30, which
  // leaves 10 frames of rest before the loop ends at 40.
  const dots = [20, 50, 80].map((x, i) =>
    l.group([l.circle(0, 0, 18), l.fill(blue)], {
      position: [x, 50],
      scale: [keyframe(i * 6, [55, 55]), keyframe(i * 6 + 9, [100, 100]), keyframe(i * 6 + 18, [55, 55])],
      opacity: [keyframe(i * 6, 45), keyframe(i * 6 + 9, 100), keyframe(i * 6 + 18, 45)],
    }),
  );
  return l.animation('defaultLoader', 100, 40, [{nm: 'dots', shapes: dots}]);
}

/** Three coloured dots that appear with a jump and then jump twice more. */
function loaderTwo() {
  const dots = [
    {x: 169.5, colour: '#FF7A8E'},
    {x: 256, colour: '#00B2FC'},
    {x: 342.75, colour: '#FFB45A'},
  ];
  const layers = dots.map(({x, colour}, i) => {
    const start = 3 * i;
    // Y grows downwards, so a height of 80 lifts the dot from 254 to 174. It then dips to 266 and
    // settles at 254. A jump takes 20 frames and the next begins 30 after the last, so their
    // keyframes stay in order. The third dot lands at frame 86 of 90.
    const jump = (from: number, height: number) => [
      keyframe(start + from, [x, 254]),
      keyframe(start + from + 8, [x, 254 - height]),
      keyframe(start + from + 16, [x, 266]),
      keyframe(start + from + 20, [x, 254]),
    ];
    const size = [keyframe(start, [0, 0]), keyframe(start + 20, [50, 50])];
    return {
      nm: 'Color Dot',
      shapes: [l.group([l.ellipse(0, 0, size), l.fill(colour)])],
      position: [...jump(0, 80), ...jump(30, 60), ...jump(60, 60)],
    };
  });
  return l.animation('Loader', 512, 90, layers);
}

/** A disc that grows and fades. */
function loaderThree() {
  // The disc is fully transparent at frame 36, which hides its jump from full size back to a
  // tenth.
  const disc = l.group([l.circle(0, 0, 76), l.fill(blue, [keyframe(0, 100), keyframe(36, 0)])], {
    position: [40, 40],
    scale: [keyframe(0, [10, 10]), keyframe(36, [100, 100])],
  });
  return l.animation('loaderThree', 80, 36, [{nm: 'disc', shapes: [disc]}]);
}

/** Two dots that circle each other. */
function loaderFour() {
  // Both dots lie 22 from the centre and look the same. After half a turn each has taken the
  // other's place, so the loop needs no full turn.
  const pair = l.group([l.circle(18, 40, 22), l.circle(62, 40, 22), l.fill(blue)], {
    anchor: [40, 40],
    rotation: [keyframe(0, 0), keyframe(24, 180)],
  });
  return l.animation('loaderFour', 80, 24, [{nm: 'dots', shapes: [pair]}]);
}

/** An empty cart, and a tumbleweed that rolls past it. */
function loaderSix() {
  const cart = [
    l.group([l.circle(76, 150, 17), l.circle(140, 150, 17), l.fill(blue)]),
    l.group([
      l.path(l.outline('34,50 52,50 70,128 148,128', false)),
      l.path(l.outline('57,68 164,68 152,108 66,108')),
      l.path(l.outline('92,68 96,108', false)),
      l.path(l.outline('127,68 126,108', false)),
      l.stroke(grey, 7),
    ]),
  ];
  const weed = [
    l.group([l.circle(0, 0, 30), l.trim(4, 82), l.stroke(wood.side, 3)]),
    l.group([l.circle(2, 1, 19), l.trim(30, 96), l.stroke(wood.dark, 3)]),
    l.group([l.circle(-1, 3, 9), l.trim(10, 80), l.stroke(wood.side, 3)]),
  ];
  // The points alternate between the ground, at y 150, and the air. The first and last lie outside
  // the picture, which is 200 wide, so the weed enters and leaves unseen.
  const hops: [number, number][] = [
    [-20, 150],
    [30, 118],
    [76, 150],
    [122, 124],
    [166, 150],
    [220, 132],
  ];
  // Six points 16 frames apart take the weed from frame 10 to 90, where its rotation of two and a
  // half turns also ends. The cart rocks on its right wheel from frame 34 to 66, while the weed
  // passes it. Changing the hops means retiming both rotations.
  return l.animation('loaderSix', 200, 120, [
    {
      nm: 'tumble',
      shapes: weed,
      position: hops.map((point, i) => linearKeyframe(10 + i * 16, point)),
      rotation: [linearKeyframe(10, 0), keyframe(90, 900)],
    },
    {
      nm: 'cart',
      shapes: cart,
      anchor: [140, 158],
      rotation: [keyframe(34, 0), keyframe(42, 3), keyframe(50, -2), keyframe(58, 1), keyframe(66, 0)],
    },
    {
      nm: 'ground',
      shapes: [l.group([l.path(l.outline('22,166 178,166', false)), l.stroke(grey, 4, 35)])],
    },
  ]);
}

/** An empty box with a few bubbles rising from it. */
function noDataFound() {
  const polygon = (colour: string, points: string) => l.group([l.path(l.outline(points)), l.fill(colour)]);
  // `x` is the sideways drift at the top, and a third of it applies at the start. With 30, the
  // bubble moves from 110 to 130 while it rises from 108 to 28. It is transparent at both ends of
  // its 50 frames.
  const bubble = (x: number, start: number, width: number, colour: string) =>
    l.group([l.circle(0, 0, width), l.stroke(colour, 4)], {
      position: [keyframe(start, [100 + x / 3, 108]), keyframe(start + 50, [100 + x, 28])],
      opacity: [
        keyframe(start, 0),
        keyframe(start + 12, 100),
        keyframe(start + 34, 100),
        keyframe(start + 50, 0),
      ],
    });
  // The bubbles lie between the front and the back of the box, so they seem to come out of it. The
  // last one starts at frame 50 and is gone by 100, before the loop ends at 110.
  return l.animation('noDataFound', 200, 110, [
    {
      nm: 'front',
      shapes: [
        polygon(wood.light, '46,94 100,118 84,136 30,112'),
        polygon('#FFDEA7', '154,94 100,118 116,136 170,112'),
        polygon(wood.side, '46,94 100,118 100,174 46,148'),
        polygon(wood.front, '154,94 100,118 100,174 154,148'),
      ],
    },
    {
      nm: 'bubbles',
      shapes: [bubble(-34, 4, 16, '#4A9BE8'), bubble(30, 26, 12, '#F2637E'), bubble(-4, 50, 20, '#2FB58A')],
    },
    {
      nm: 'back',
      shapes: [
        polygon(wood.front, '46,94 100,70 86,52 32,74'),
        polygon(wood.light, '154,94 100,70 114,52 168,74'),
        polygon(wood.dark, '46,94 100,70 154,94 100,118'),
      ],
    },
    {nm: 'shadow', shapes: [l.group([l.ellipse(100, 176, [130, 16]), l.fill(grey, 25)])]},
  ]);
}

/** A magnifying glass that moves over a placeholder list. */
function searchLoader() {
  const rows = [58, 92, 126].flatMap(y => [
    l.group([l.rect(44, y, 22, 22, 6), l.fill(blue, 30)]),
    l.group([l.rect(76, y + 2, 74, 7, 3.5), l.rect(76, y + 14, 46, 7, 3.5), l.fill(grey, 45)]),
  ]);
  const glass = [
    l.group([l.circle(0, 0, 52), l.stroke(blue, 8)]),
    l.group([l.path(l.outline('20,20 40,40', false)), l.stroke(blue, 12)]),
    l.group([l.circle(0, 0, 52), l.fill('#CFE8FF', 70)]),
  ];
  // The last stop repeats the first. At 30 frames a stop it is reached at frame 120, exactly where
  // the loop ends.
  const stops: [number, number][] = [
    [70, 72],
    [128, 76],
    [76, 122],
    [126, 126],
    [70, 72],
  ];
  return l.animation('searchLoader', 200, 120, [
    {nm: 'glass', shapes: glass, position: stops.map((point, i) => keyframe(i * 30, point))},
    {nm: 'list', shapes: [...rows, l.group([l.rect(30, 40, 140, 126, 16), l.fill(grey, 14)])]},
  ]);
}

/** Driver search: ripples around a pin, inside a ring of sixteen dots that pulse in sequence. Screens tint them all. */
function searchingLoader() {
  // A wave begins as a disc 30 wide, hidden behind the button, which is 66 wide. The third one
  // fades out at frame 100, the end of the loop.
  const waves = [0, 25, 50].map(start =>
    l.group([l.circle(0, 0, 100), l.fill(blue, [linearKeyframe(start, 40), keyframe(start + 50, 0)])], {
      position: [100, 100],
      scale: [linearKeyframe(start, [30, 30]), keyframe(start + 50, [140, 140])],
    }),
  );
  const lights = Array.from({length: 16}, (_, i) => {
    // Sine for x and negative cosine for y put the first dot at the top and go clockwise: dot 0 is
    // at (100, 14) and dot 4 at (186, 100).
    const angle = (i / 16) * 2 * Math.PI;
    // The last dot starts at frame 75 and is dim again at 99, just within the 100 frames.
    const start = i * 5;
    return {
      nm: `Shape Layer ${i + 5}`,
      position: [Math.round(100 + 86 * Math.sin(angle)), Math.round(100 - 86 * Math.cos(angle))],
      scale: [keyframe(start, [60, 60]), keyframe(start + 6, [130, 130]), keyframe(start + 24, [60, 60])],
      shapes: [
        l.group([
          l.circle(0, 0, 10),
          l.fill(blue, [keyframe(start, 35), keyframe(start + 6, 100), keyframe(start + 24, 35)]),
        ]),
      ],
    };
  });
  // The tip and the circle share one white fill, so they merge into a single pin shape.
  const pin = l.outline('100,122 84,100 116,100');
  return l.animation('searchingLoader', 200, 100, [
    {
      nm: 'place',
      shapes: [
        l.group([l.circle(100, 94, 12), l.fill(red)]),
        l.group([l.path(pin), l.circle(100, 94, 34), l.fill('#FFFFFF')]),
      ],
    },
    {nm: 'button', shapes: [l.group([l.circle(100, 100, 66), l.fill(red)])]},
    ...lights,
    {nm: 'Sending Loader', shapes: waves},
  ]);
}

/**
 * The keys become the file names.
 */
const animations = {
  loaderOne,
  defaultLoader,
  loaderTwo,
  loaderThree,
  loaderFour,
  loaderFive,
  loaderSix,
  noDataFound,
  searchLoader,
  searchingLoader,
};

/** Writes the Lottie files for loaders, waiting screens and empty lists. */
export function writeAnimations() {
  mkdirSync(folder, {recursive: true});
  for (const [name, build] of Object.entries(animations)) {
    const {layers, ...head} = build();
    // One line per layer keeps the files small and their diffs readable.
    const lines = layers.map(layer => JSON.stringify(layer)).join(',\n');
    // Cutting the closing brace off the head leaves room to append the layers by hand. This needs
    // at least one other field in the head, or the comma would make the JSON invalid.
    writeFileSync(
      path.join(folder, `${name}.json`),
      `${JSON.stringify(head).slice(0, -1)},"layers":[\n${lines}\n]}\n`,
    );
  }
}
