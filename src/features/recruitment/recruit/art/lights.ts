import { chances } from '#art/chance';
import { materials } from '#art/emboss';
import { BEAMS, beams, only, spark } from '#art/puppets/light';
import type { SkeletonAnimation, SkeletonData } from '#engine';
import { EGeniusType } from '#enums';
import { gradeShades } from '#roles/views/grades';
import { joined, keys, orb, scaled, seal, settle, type Tracks } from './motions';

const shadesByName = { lan: gradeShades(EGeniusType.YI), zi: gradeShades(EGeniusType.JIA), hx: materials.gold };

const parts = Object.entries(shadesByName).flatMap(([name, shades]) => [
  { name: `guang_${name}`, draw: () => beams(shades), size: 1100 },
  { name: `guang_${name}2`, draw: () => seal(shades), size: 560 },
  { name: `quanping_${name}`, draw: () => orb(shades), size: 600 },
]);
const names = parts.map(({ name }) => name);

function animationOf(name: string): SkeletonAnimation {
  const alone = (length: number, ...tracks: Tracks[]) => ({ length, tracks: joined(only(name, names), ...tracks) });
  if (name.startsWith('quanping')) {
    return alone(0.8, scaled(name, settle(1, 5, 0.8)), { [`${name}.opacity`]: settle(1, 0, 0.8) });
  }
  const degrees = name.endsWith('2') ? -45 : 360 / BEAMS;
  return alone(4, { [`${name}.angle`]: keys(0, 0, 4, degrees) });
}

/** Round a role who steps forward, in blue, violet or gold: beams, a seal (names with a 2), and a flash. */
export const roleLight = (): SkeletonData => ({
  parts: parts.map(({ name, draw, size }) => ({ name, picture: draw(), width: size, height: size })),
  animations: Object.fromEntries(names.map(name => [name, animationOf(name)])),
});

const STARS = 16;
const RISE = 3;

/** Sparks that rise through light of any colour. */
export function stars(): SkeletonData {
  const next = chances(STARS);
  const sparks = Array.from({ length: STARS }, (_, index) => {
    const scale = 0.5 + next() * 0.7;
    return { name: `star${index}`, x: 560 * (next() - 0.5), y: 560 * (next() - 0.6), scaleX: scale, scaleY: scale };
  });
  const rising = ({ name }: { name: string }, index: number): Tracks => {
    const begin = (index / STARS) * (RISE / 2);
    const end = begin + RISE / 2;
    return { [`${name}.y`]: keys(begin, 0, end, 90), [`${name}.opacity`]: keys(begin, 0, begin + 0.4, 1, end, 0) };
  };
  return {
    parts: sparks.map(part => ({ ...part, picture: spark })),
    animations: { '*': { length: RISE, tracks: joined(...sparks.map(rising)) } },
  };
}
