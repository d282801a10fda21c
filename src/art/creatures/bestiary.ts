import type { Rig } from '../figures/rig';
import type { Body } from './Body';
import { bosses } from './bosses';
import { bodyOf, type Creature } from './Creature';
import { chiweihu } from './chiweihu';
import { WICK_IMAGE } from './ids';
import { kongjia } from './kongjia';
import { muren } from './muren';
import { shanxiao } from './shanxiao';
import { shudu } from './shudu';
import { shuigui } from './shuigui';
import { taishi } from './taishi';
import { toudengshu } from './toudengshu';
import { wickRig } from './wick';
import { yunjiao } from './yunjiao';
import { zhibing } from './zhibing';
import { zhijiao } from './zhijiao';
import { zhufuren } from './zhufuren';
import { zhunu } from './zhunu';

/** The foes that are no people, by the number of their pictures. */
const creatures: Readonly<Record<number, Creature>> = {
  2101: toudengshu,
  2102: shanxiao,
  2103: taishi,
  2104: chiweihu,
  2105: shuigui,
  2106: zhibing,
  2107: zhijiao,
  2108: zhufuren,
  2109: kongjia,
  2111: zhunu,
  2112: shudu,
  2113: yunjiao,
  2199: muren,
  ...bosses,
};

export const foeImages = Object.keys(creatures).map(Number);

/** How it strikes; nothing for the number of a person. */
export const buildOf = (image: number): Body['build'] | undefined => creatures[image]?.build;

/** Nothing for the number of a person. */
export function creatureRig(image: number): (Rig & Body) | undefined {
  if (image === WICK_IMAGE) return wickRig;
  return creatures[image] && bodyOf(creatures[image]);
}
