import {quiet} from './drawing';
import * as l from './lottie';
import {at, steadily} from './lottie';

const [runs, turned, end] = [78, 108, 114];
const sand = '#F5A623';
const gone = [at(runs - 6, 100), at(runs, 0)];

const glass = l.outline(
  '62,42 138,42 138,62 104,98 104,102 138,138 138,158 62,158 62,138 96,102 96,98 62,62',
);

/** Points are given for the left half. The halves overlap a little, else a thread of light would part them. */
type Half = (points: string) => ReturnType<typeof l.outline>;
const left: Half = points => l.outline(points);
const right: Half = points => l.mirrored(l.outline(points), 100);

/** The sand in the upper glass, from its surface down to the neck. */
function sinking(half: Half, lift = 0) {
  const from = (y: number) => half(`${96 - (30 * (98 - y)) / 36},${y} 100.5,${y} 100.5,98 96,98`);
  return l.path([at(0, from(62)), at(12, from(66 - lift)), at(runs, from(97))]);
}

/** The heap below. While the glass turns it slides into the neck, where the next round finds it. */
function growing(half: Half, lift = 0) {
  return l.path([
    at(6, half('86,156 100.5,156 100.5,156 86,156')),
    at(30, half(`74,156 100.5,156 100.5,${144 - lift} 74,${154 - lift}`)),
    at(runs, half(`66,156 100.5,156 100.5,${120 - lift} 66,${146 - lift}`)),
    at(turned, half('66,138 100.5,138 100.5,102 96,102')),
  ]);
}

function falling(half: Half) {
  const stream = l.path([
    steadily(0, half('98,96 100.5,96 100.5,96 98,96')),
    at(8, half('98,96 100.5,96 100.5,155 98,155')),
  ]);
  return l.group([stream, l.fill(sand, gone)]);
}

function grain(reach: number, start: number) {
  const seen = [at(start, 0), at(start + 3, 100), at(start + 14, 100), at(start + 17, 0)];
  return l.group([l.dot(0, 0, 4), l.fill(sand, seen)], {
    place: [at(start, [100, 140]), at(start + 8, [100 + reach / 2, 130]), at(start + 17, [100 + reach, 150])],
  });
}

/** For an order that waits. The sand's layers keep these names: screens give them the tenant's colour. */
export function loaderFive() {
  const inGlass = (nm: string, ...shapes: object[]) => ({nm, with: 'turn', shapes});
  const front = (shape: object) => l.group([shape, l.fill(sand)]);
  const back = (shape: object) => l.group([shape, l.fill(sand, 45)]);
  return l.animation('loaderFive', 200, end, [
    {nm: 'turn', centre: [100, 100], turn: [at(runs, 0), at(turned, 180)]},
    inGlass('caps', l.group([l.box(48, 30, 104, 13, 6), l.box(48, 157, 104, 13, 6), l.fill(quiet)])),
    inGlass('edge', l.group([l.path(glass), l.line(quiet, 5)])),
    inGlass('bottom cyrcle 12', grain(-18, 20), grain(-20, 52)),
    inGlass('bottom cyrcle 11', grain(18, 34), grain(16, 62)),
    inGlass('top left sand 1', front(sinking(left))),
    inGlass('top right sand 1', front(sinking(right))),
    inGlass('left sand', front(growing(left))),
    inGlass('right sand', front(growing(right))),
    inGlass('left fallin sand 2', falling(left)),
    inGlass('right fallin sand', falling(right)),
    inGlass('left top sand 2', back(sinking(left, 4))),
    inGlass('right top sand 2', back(sinking(right, 4))),
    inGlass('top left sand 2', l.group([l.box(96, 96, 8, 8, 1), l.fill(sand, gone)])),
    inGlass('left sand 2', back(growing(left, 5))),
    inGlass('right sand 2', back(growing(right, 5))),
    inGlass('glass', l.group([l.path(glass), l.fill(quiet, 16)])),
  ]);
}
