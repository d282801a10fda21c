import { pictures } from '#art/lazy';
import { distance } from '#art/scenes/distance';
import { cloud, pine } from '#art/scenes/life';
import { mist } from '#art/scenes/mist';
import { moods } from '#art/scenes/moods';
import { range } from '#art/scenes/mountains';
import { line, rungs, tint } from '#art/scenes/parts';
import { at } from '#art/shapes';
import { document } from '#art/svg';
import { DOOR } from '#ui/main/art/doors';
import { crag } from '#ui/main/art/lands/crag';
import { type Door, type DoorName, doors } from '../hub/doors';
import { buildings } from './buildings';

const WIDTH = 800;
const HEIGHT = 1400;
const TURF = 0xc9d39a;
const MAPLE = 0xc2502a;
/** The size of a crag, as a share of the size of the building on it. */
const CRAG_SHARE = 0.92;

const { dawn } = moods;

function ledge({ x, y, scale }: Door, index: number): string {
  const [across, down] = [WIDTH / 2 + x, HEIGHT / 2 - y];
  const side = index % 2 ? 1 : -1;
  return (
    crag(across, down, scale * CRAG_SHARE, dawn, TURF) +
    pine(across + side * 104 * scale, down + 6, 0.5, index % 3 ? dawn.pine : MAPLE)
  );
}

/** Steps that wind from the foot of the picture up to the hall. */
function steps(): string {
  const way = `M${WIDTH / 2} 590C330 680 470 720 400 800S310 900 300 980 420 1140 380 1240`;
  return line(way, 0x6f7a6c, 26) + rungs(way, tint.marble, 21, '7 3');
}

/** The hall's peak first, then the ledges from the highest down. */
function mountain(): string {
  const [summit, ...lower] = Object.values<Door>(doors).toSorted((a, b) => b.scale - a.scale || b.y - a.y);
  const clouds = cloud(90, 1130, 1.5, dawn.mist, dawn.line) + cloud(720, 1160, 1.6, dawn.mist, dawn.line, true);
  return crag(WIDTH / 2, HEIGHT / 2 - summit.y, 1.25, dawn, TURF) + steps() + lower.map(ledge).join('') + clouds;
}

export const hubArt = pictures('ui/faction', {
  sky: () =>
    document(
      WIDTH,
      HEIGHT,
      distance('dawn', WIDTH, HEIGHT, 600, 3) +
        range({
          seed: 23,
          width: WIDTH,
          foot: 1060,
          height: 420,
          color: dawn.ink[0],
          mist: dawn.mist,
          ink: 0.7,
          steep: true,
        }) +
        mist(17, WIDTH, 1040, 6, dawn.mist) +
        range({ seed: 29, width: WIDTH, foot: 1440, height: 340, color: dawn.ink[1], mist: dawn.mist, ink: 0.6 }),
    ),
  mountain: () => document(WIDTH, HEIGHT, mountain()),
  building: (name: DoorName) => document(DOOR.width, DOOR.height, at(DOOR.width / 2, DOOR.foot, 1, buildings[name]())),
});
