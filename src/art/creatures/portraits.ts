import type { Drawing } from '#engine';
import { ECampType } from '#enums';
import type { Rig } from '../figures/rig';
import { AMONG } from '../heroes/pictures';
import { document, path } from '../svg';
import { paleWash } from '../wash';
import type { Body } from './Body';

/** A creature as it stands at rest, unhurt and awake. */
const atRest = ({ defs, pieces }: Rig): string =>
  defs + pieces.map(({ name, draw, hurt }) => (name === 'lids' || hurt === 'appears' ? '' : (draw?.() ?? ''))).join('');

export function creatureHead(creature: Rig & Body): Drawing {
  const [x, y] = creature.face;
  const closeUp = `<g transform="translate(104 104) scale(${1.15 * (creature.near ?? 1)}) translate(${-x} ${-y})">${atRest(creature)}</g>`;
  return document(100, 100, `<svg viewBox="8 0 186 186">${paleWash(ECampType.NONE)}${closeUp}</svg>`);
}

/**
 * A creature among others, as large as a person's head there and no wider: its back would hide whoever stands beside
 * it.
 */
export function creatureAmongOthers(creature: Rig & Body): Drawing {
  const { width, above, below, scale } = AMONG;
  const [x, y] = creature.face;
  const [middle, size] = [width / 2, creature.near ?? 1];
  const arch = `M${middle - 84} ${above + below}V${above - 20}a84 84 0 0 1 168 0V${above + below}z`;
  const seen = `<g transform="translate(${middle} ${above}) scale(${size}) translate(${-x} ${-y})">${atRest(creature)}</g>`;
  return document(
    width * scale,
    (above + below) * scale,
    `<defs><clipPath id="arch">${path(arch, '')}</clipPath></defs>` +
      `<g transform="scale(${scale})"><g clip-path="url(#arch)">${seen}</g></g>`,
  );
}

/** A creature has no waist to end at, so all of it is shown. */
export const creatureBust = (creature: Rig, room = 0): Drawing => {
  const above = (room * 270) / 420;
  return document(420, 560 + room, `<svg viewBox="-125 ${-280 - above} 270 ${360 + above}">${atRest(creature)}</svg>`);
};
