import type { Drawing } from '#engine';
import { isle } from '../scenes/isle';
import { cloud } from '../scenes/life';
import { type MoodName, moods } from '../scenes/moods';
import { oval } from '../shapes';
import { document } from '../svg';
import { color } from '../theme';
import { emblems, inlaid } from './emblems';
import type { LandName } from './lands';
import { paletteOf } from './palette';
import { darker, lighter, line, moved, type Point, solid, xy } from './pen';
import { seaOfMist } from './sky';
import { WORLD_SHEET, type WorldPlace, worldPlaces } from './worldPlaces';

const { width, height } = WORLD_SHEET;

const lights: readonly MoodName[] = ['dawn', 'snow', 'spirit'];

/** How far an isle lies above its place. */
const ABOVE = 66;
const ISLE = { width: 440, height: 680 };

const pointOf = ({ x, y }: WorldPlace): Point => [width / 2 + x, height / 2 - y - ABOVE];

/** A chapter's isle, with its place in the middle. Apart from the sheet: together they take too long to read. */
export function worldIsle(land: LandName): Drawing {
  const [x, y] = [ISLE.width / 2, ISLE.height / 2 - ABOVE];
  const { ground, rock, light } = paletteOf(land);
  const [emblem, left, right] = emblems[land];
  const mood = { ...light, ink: [rock, rock, darker(rock, 0.3)] as const, pine: darker(ground, 0.3) };
  return document(
    ISLE.width,
    ISLE.height,
    isle({ x, y: y + 22, scale: 1.2 }, mood) +
      solid(oval(x, y + 8, 142, 44), darker(ground, 0.25)) +
      solid(oval(x, y, 142, 44), lighter(ground, 0.08)) +
      moved([x - 92, y - 2], inlaid(land, left, 1), 0.5) +
      moved([x, y], inlaid(land, emblem, 0), 0.5) +
      moved([x + 96, y + 12], inlaid(land, right, 2), 0.4),
  );
}

/** Dots from isle to isle; the road comes from beyond the sheet and goes on there, except at its two ends. */
function road(places: readonly WorldPlace[]): string {
  const points = places.map(pointOf);
  if (places[0] !== worldPlaces[0]) points.unshift([0, points[0][1] - 120]);
  if (places.at(-1) !== worldPlaces.at(-1)) points.push([width, points.at(-1)![1] + 140]);
  const bend = ([x, y]: Point, index: number) => {
    const [fromX, fromY] = points[index];
    const swing = Math.sign(x - fromX) * 230;
    return `C${xy([fromX + swing, fromY + 10])} ${xy([x - swing, y + 10])} ${xy([x, y])}`;
  };
  const d = `M${xy(points[0])}${points.slice(1).map(bend).join('')}`;
  const dots = line(d, color.goldDeep, 14) + line(d, color.goldLight, 10);
  return `${line(d, color.white, 26, 0.4)}<g stroke-dasharray="1 24">${dots}</g>`;
}

/** A part of the world: the mist, and the road between its chapters' isles. */
export function worldSheet(area: number): Drawing {
  const name = lights[(area - 1) % lights.length];
  const { mist: fog, line: curl } = moods[name];
  const places = worldPlaces.filter(place => place.area === area);
  return document(
    width,
    height,
    seaOfMist(name, fog, WORLD_SHEET, area * 7) +
      (places.length > 0 ? road(places) : '') +
      cloud(-60, 1250, 2, fog, curl) +
      cloud(1260, 1210, 2.2, fog, curl, true),
  );
}
