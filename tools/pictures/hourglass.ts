import {grey} from './drawing';
import * as l from './lottie';
import {keyframe, linearKeyframe} from './lottie';

// The frames at which the sand has run out, the glass has flipped, and the loop ends.
const [DRAINED, FLIPPED, END] = [78, 108, 114];
const sand = '#F5A623';
const fadeOut = [keyframe(DRAINED - 6, 100), keyframe(DRAINED, 0)];

const glass = l.outline(
  '62,42 138,42 138,62 104,98 104,102 138,138 138,158 62,158 62,138 96,102 96,98 62,62',
);

/** Points are given for the left half. The halves overlap a little, or a hairline gap would show between them. */
type Half = (points: string) => ReturnType<typeof l.outline>;
const left: Half = points => l.outline(points);
const right: Half = points => l.mirrored(l.outline(points), 100);

/** The sand in the upper glass, from its surface down to the neck. */
function upperSand(half: Half, lift = 0) {
  const from = (y: number) => half(`${96 - (30 * (98 - y)) / 36},${y} 100.5,${y} 100.5,98 96,98`);
  return l.path([keyframe(0, from(62)), keyframe(12, from(66 - lift)), keyframe(DRAINED, from(97))]);
}

/** The sand in the lower glass. While the glass flips, it slides into the neck, where the next loop starts. */
function lowerSand(half: Half, lift = 0) {
  return l.path([
    keyframe(6, half('86,156 100.5,156 100.5,156 86,156')),
    keyframe(30, half(`74,156 100.5,156 100.5,${144 - lift} 74,${154 - lift}`)),
    keyframe(DRAINED, half(`66,156 100.5,156 100.5,${120 - lift} 66,${146 - lift}`)),
    keyframe(FLIPPED, half('66,138 100.5,138 100.5,102 96,102')),
  ]);
}

function fallingSand(half: Half) {
  const stream = l.path([
    linearKeyframe(0, half('98,96 100.5,96 100.5,96 98,96')),
    keyframe(8, half('98,96 100.5,96 100.5,155 98,155')),
  ]);
  return l.group([stream, l.fill(sand, fadeOut)]);
}

function grain(offsetX: number, start: number) {
  const opacity = [
    keyframe(start, 0),
    keyframe(start + 3, 100),
    keyframe(start + 14, 100),
    keyframe(start + 17, 0),
  ];
  return l.group([l.circle(0, 0, 4), l.fill(sand, opacity)], {
    position: [
      keyframe(start, [100, 140]),
      keyframe(start + 8, [100 + offsetX / 2, 130]),
      keyframe(start + 17, [100 + offsetX, 150]),
    ],
  });
}

/** An hourglass for a pending order. Screens tint the sand layers by name, so do not rename them. */
export function loaderFive() {
  const inGlass = (nm: string, ...shapes: object[]) => ({nm, parent: 'turn', shapes});
  const front = (shape: object) => l.group([shape, l.fill(sand)]);
  const back = (shape: object) => l.group([shape, l.fill(sand, 45)]);
  return l.animation('loaderFive', 200, END, [
    {nm: 'turn', anchor: [100, 100], rotation: [keyframe(DRAINED, 0), keyframe(FLIPPED, 180)]},
    inGlass('caps', l.group([l.rect(48, 30, 104, 13, 6), l.rect(48, 157, 104, 13, 6), l.fill(grey)])),
    inGlass('edge', l.group([l.path(glass), l.stroke(grey, 5)])),
    inGlass('bottom cyrcle 12', grain(-18, 20), grain(-20, 52)),
    inGlass('bottom cyrcle 11', grain(18, 34), grain(16, 62)),
    inGlass('top left sand 1', front(upperSand(left))),
    inGlass('top right sand 1', front(upperSand(right))),
    inGlass('left sand', front(lowerSand(left))),
    inGlass('right sand', front(lowerSand(right))),
    inGlass('left fallin sand 2', fallingSand(left)),
    inGlass('right fallin sand', fallingSand(right)),
    inGlass('left top sand 2', back(upperSand(left, 4))),
    inGlass('right top sand 2', back(upperSand(right, 4))),
    inGlass('top left sand 2', l.group([l.rect(96, 96, 8, 8, 1), l.fill(sand, fadeOut)])),
    inGlass('left sand 2', back(lowerSand(left, 5))),
    inGlass('right sand 2', back(lowerSand(right, 5))),
    inGlass('glass', l.group([l.path(glass), l.fill(grey, 16)])),
  ]);
}
