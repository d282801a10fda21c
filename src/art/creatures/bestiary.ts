import { type Material, materials } from '../emboss';
import type { Rig } from '../figures/rig';
import type { Body } from './Body';
import { beasts } from './beasts';
import { hideDefs } from './hide';
import { WICK_IMAGE } from './ids';
import { serpents } from './serpents';
import { spirits } from './spirits';
import { wickRig } from './wick';

const bodies = { ...beasts, ...serpents, ...spirits };

/** The foes that are no people, by the number of their pictures. */
const bestiary: Readonly<Record<number, readonly [body: keyof typeof bodies, coat: Material, mane: Material]>> = {
  2005: ['headless', 'cinnabar', 'ink'],
  2006: ['dragon', 'silver', 'azure'],

  2101: ['rat', 'ink', 'rose'],
  2102: ['ape', 'wood', 'ink'],
  2103: ['boulder', 'silver', 'leaf'],
  2104: ['fox', 'cinnabar', 'gold'],
  2105: ['ghost', 'azure', 'ink'],
  2106: ['paperSoldier', 'silver', 'cinnabar'],
  2107: ['sedan', 'cinnabar', 'gold'],
  2108: ['bamboo', 'leaf', 'jade'],
  2109: ['armor', 'ink', 'cinnabar'],
  2111: ['candle', 'cinnabar', 'gold'],
  2112: ['bookworm', 'silver', 'wood'],
  2113: ['dragon', 'jade', 'cinnabar'],
  2199: ['woodenMan', 'wood', 'cinnabar'],

  2201: ['armor', 'wood', 'jade'],
  2205: ['stele', 'silver', 'ink'],
  2206: ['crane', 'silver', 'ink'],
  2207: ['turtle', 'leaf', 'jade'],
  2208: ['brokenSword', 'silver', 'azure'],
  2211: ['horned', 'cinnabar', 'gold'],
  2212: ['horse', 'wood', 'ink'],
  2213: ['ghost', 'ink', 'violet'],
  2221: ['lion', 'silver', 'jade'],
  2222: ['ape', 'gold', 'silver'],
  2223: ['cloud', 'silver', 'violet'],
  2224: ['stele', 'ink', 'gold'],
  2226: ['mountain', 'jade', 'azure'],
  2231: ['loudImp', 'violet', 'gold'],
  2232: ['sleepyImp', 'rose', 'violet'],
  2233: ['fierceImp', 'cinnabar', 'gold'],
  2234: ['sleepyImp', 'leaf', 'wood'],
  2235: ['slyImp', 'azure', 'silver'],
  2236: ['slyImp', 'ink', 'jade'],
  2241: ['faceless', 'gold', 'cinnabar'],
  2242: ['cloud', 'azure', 'azure'],
  2243: ['flame', 'cinnabar', 'gold'],
  2244: ['cub', 'violet', 'rose'],
};

export const foeImages = Object.keys(bestiary).map(Number);

/** Nothing for the number of a person. */
export function creatureRig(image: number): (Rig & Body) | undefined {
  if (image === WICK_IMAGE) return wickRig;
  if (!bestiary[image]) return undefined;
  const [body, coat, mane] = bestiary[image];
  return { ...bodies[body], defs: hideDefs(materials[coat], materials[mane]), scale: 1 };
}
