import type { Drawing } from '#engine';
import { ECampType } from '#enums';
import type { Rig } from '../figures/rig';
import { bustPicture, headPicture, wash } from '../people/pictures';
import { document } from '../svg';
import { creatureRig } from './bestiary';

const whole = ({ defs, pieces }: Rig): string => defs + pieces.map(({ svg = '' }) => svg).join('');

export function foeHead(image: number): Drawing {
  const rig = creatureRig(image);
  if (!rig) return headPicture(image);
  const [x, y] = rig.face;
  const closeUp = `<g transform="translate(104 104) scale(1.15) translate(${-x} ${-y})">${whole(rig)}</g>`;
  return document(100, 100, `<svg viewBox="8 0 186 186">${wash(ECampType.NONE)}${closeUp}</svg>`);
}

/** A creature has no waist to end at, so all of it is shown. */
export function foeBust(image: number): Drawing {
  const rig = creatureRig(image);
  return rig ? document(420, 560, `<svg viewBox="-125 -280 270 360">${whole(rig)}</svg>`) : bustPicture(image);
}
