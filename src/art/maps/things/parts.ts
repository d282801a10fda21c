/*
 * Holds the pieces that several things share: foliage, trunks, bamboo stems, stone, a jar and a
 * flame. They return strings of SVG without shadow or frame, which the callers add. Most stand
 * with their foot near 0, 0, so a caller can move and scale them from the ground up; foliage is
 * placed by its middle instead.
 */
import { chances } from '../../chance';
import { each, mirrored, oval, tenth, wash } from '../../shapes';
import { mix } from '../../svg';
import { FLAME, type Palette, SNOW } from '../palette';
import { darker, lighter, line, moved, pole, solid } from '../pen';

export type Clump = readonly [x: number, y: number, radius: number];

export const bark = ({ wood }: Palette) => darker(wood, 0.3);

/** A rounded mass of leaves with a scalloped edge, lit from the upper left. */
export function foliage([x, y, radius]: Clump, color: number, flatness = 0.72): string {
  // A core with nine lobes around it. Steps of 0.7 radians make 6.3, just about a full turn.
  // Starting at `x` gives clumps in different places different scallops, while the layers of one
  // clump stay aligned.
  const lobes = (middleX: number, middleY: number, size: number) =>
    oval(middleX, middleY, size * 0.8, size * 0.8 * flatness) +
    each(9, index => {
      const turn = index * 0.7 + x;
      return oval(
        middleX + Math.cos(turn) * size * 0.7,
        middleY + Math.sin(turn) * size * 0.66 * flatness,
        size * 0.34,
        size * 0.36 * flatness,
      );
    });
  // The outline goes first, so the fill hides the strokes inside the mass and leaves just the rim.
  // The two lighter layers are smaller and shifted up and left. At radius 44 and the default
  // flatness the lobes reach about 46 sideways and 32 up.
  return (
    line(lobes(x, y, radius), darker(color, 0.62), 3.2) +
    wash(lobes(x, y, radius), darker(color, 0.2)) +
    wash(lobes(x - radius * 0.06, y - radius * 0.16 * flatness, radius * 0.86), color) +
    wash(lobes(x - radius * 0.2, y - radius * 0.4 * flatness, radius * 0.5), lighter(color, 0.24))
  );
}

/**
 * The tips of its fork are where the twigs of `bareTree` begin, so a change of shape here needs
 * one there.
 */
export const TRUNK = 'M-13 3C-4-16-10-44-2-72L-26-104L0-86L4-124L10-86L34-108L11-68C6-44 6-16 15 3Q0 8-13 3z';

/** A willow of the usual size: its twigs hang from three crowns. */
export function willowShape(palette: Palette, seed: number): string {
  const next = chances(seed * 389 + 3);
  const color = mix(palette.leaves, 0xc9dc7a, palette.isNight ? 0.1 : 0.3);
  const twigs = ([x, y, radius]: Clump) =>
    each(11, index => {
      // Runs from -radius to radius over the 11 twigs. They start at 0.6 of it and end at 1.15,
      // which makes the curtain flare out.
      const across = (index / 5 - 1) * radius;
      // Built once for both strokes: a second call of `next` would give the dark outline another
      // length than the twig on top of it.
      const d = `M${tenth(x + across * 0.6)} ${y - 8}q${tenth(across * 0.55)} 4 ${tenth(across * 0.55)} ${tenth(62 + next() * 52)}`;
      return line(d, darker(color, 0.5), 7.4) + line(d, index % 2 ? color : lighter(color, 0.22), 5);
    });
  const clumps: Clump[] = [
    [0, -182, 42],
    [-44, -150, 36],
    [44, -146, 36],
  ];
  // Twigs come before their own crown, which hides where they start.
  return solid(TRUNK, bark(palette)) + clumps.map(clump => twigs(clump) + foliage(clump, color, 0.56)).join('');
}

const LEAVES = 'M0 0q11-14 34-18q-15 16-34 18zM0 0q17-5 38 4q-21 5-38-4zM0 0q17 5 29 24q-20-7-29-24z';

/** One stem of bamboo with its sprays of leaves. */
export function stem({ leaves }: Palette, height: number, lean: number, width: number, shade: number): string {
  const color = mix(lighter(leaves, 0.3 - shade), 0xb9d06a, 0.25);
  // Matches the curve of the pole below, whose control point is straight above the foot at half
  // the height. With a lean of 20 and a height of 200, share 0.5 is at 5, -100, so joints and
  // sprays sit on the stem.
  const at = (share: number) => [tenth(lean * share * share), tenth(-height * share)] as const;
  const joints = each(7, index => `M${at((index + 1) / 8)[0] - width / 2} ${at((index + 1) / 8)[1]}h${width}`);
  const spray = (index: number) => {
    // `shade` should stay within 0 and 0.3, since the lighter tones use what is left of 0.3.
    const green = index % 2 ? darker(leaves, shade) : lighter(leaves, 0.3 - shade);
    const fan = solid(LEAVES, green, 0.9);
    return moved(at(1 - index * 0.09), mirrored(fan, index % 2 === 1), 0.6 + width / 20);
  };
  return (
    pole(`M0 0Q0 ${-height / 2} ${lean} ${-height}`, color, width) +
    line(joints, darker(color, 0.5), 1.8) +
    each(6, spray)
  );
}

/** What lies on top of stone: snow, or moss. */
export const capOf = ({ cover, leaves, rock }: Palette) =>
  cover === 'snow' ? SNOW : cover ? lighter(rock, 0.45) : lighter(leaves, 0.15);

export function boulder(palette: Palette): string {
  const color = mix(palette.rock, palette.stone, 0.45);
  return (
    solid('M-38 2L-34-26L-14-50L14-46L34-22L40 4Q0 16-38 2z', color) +
    wash('M14-46L34-22L40 4Q22 9 8 9L4-22z', darker(color, 0.6), 0.3) +
    wash('M-33-26L-14-49L13-45L4-30Q-8-34-14-24Q-24-30-33-26z', capOf(palette), 0.9)
  );
}

export const jar = ({ wood, lacquer }: Palette): string =>
  solid('M-11-36C-28-26-22 0-10 3h20C22 0 28-26 11-36z', darker(wood, 0.2)) +
  solid(oval(0, -38, 13, 5), lacquer) +
  solid('M0-26l8 9l-8 9l-8-9z', lacquer, 1);

/**
 * Burns upwards from 0, 0 to a height of 24, so it can be moved straight onto the top of a candle.
 */
export const flame = (color = FLAME): string =>
  wash('M0 0C-9-2-8-12 0-24C8-12 9-2 0 0z', color) + wash('M0-1C-4-2-4-7 0-13C4-7 4-2 0-1z', 0xfffbe6);
