import {
  block,
  chain,
  flame,
  glow,
  line,
  peak,
  pennant,
  roof,
  solid,
  stairs,
  sword,
  terrace,
  thing,
  tint,
  wisp,
} from '#art/scenes/parts';
import { at, onBothSides, oval, turned, wash } from '#art/shapes';
import { EXiuXingType as Unit } from '#enums';

/** Two swords cross over the peak; the losers' ones stay in its flanks. */
const swordPeak = () =>
  glow(0, -134, 80, 0xcfeaff) +
  onBothSides(turned(-30, -62, 30, sword(150))) +
  onBothSides(turned(-66, -22, -22, sword(70)) + peak(-56, 46, 56, 0x7c8496)) +
  peak(0, 72, 104, 0x8e98aa) +
  stairs(10, -44, 18) +
  onBothSides(block(-20, -40, 5, 26, tint.red)) +
  roof(0, -66, 36, tint.indigo, 15) +
  wisp(-68, 0, 0.7) +
  wisp(66, 2, 0.7);

const ring = () =>
  onBothSides(pennant(66, -56, 116, tint.gold)) +
  onBothSides(line('M-18-56L-10-92', tint.wood, 6)) +
  solid(oval(0, -118, 38), tint.red) +
  solid(oval(0, -118, 29), tint.paper) +
  line(oval(0, -118, 33.5), tint.gold, 3, 'stroke-dasharray="0 9"') +
  thing('fist', 'cinnabar', 0, -118, 36) +
  solid('M-68-60H68L98-24H-98z', 0xc9503a) +
  line(oval(0, -42, 44, 11), tint.gold, 2.6) +
  block(0, 6, 196, 30, tint.stone) +
  line('M-94-52L-66-80H66L94-52M-94-40L-66-70H66L94-40', tint.paper, 2.4) +
  onBothSides(
    block(-66, -58, 7, 28, tint.red) + block(-94, -22, 9, 36, tint.red) + solid(oval(-94, -61, 5), tint.gold),
  ) +
  stairs(14, -24, 26);

/** A demon's head, chained under the blade. */
const demonBlock = () =>
  terrace(0, 98, 20, tint.darkStone) +
  line(oval(0, -20, 62, 12), 0xff6a4a, 2.4) +
  glow(0, -70, 78, 0xe0483a) +
  onBothSides(
    block(-72, -20, 18, 146, 0x565a6a) + solid('M-78-130H-66V-90L-72-96-78-90z', 0xf7d77c) + flame(-72, -176, 0.66),
  ) +
  block(0, -160, 176, 15, 0x7c2419) +
  onBothSides(chain('M-64-84Q-50-56-26-60')) +
  roof(0, -172, 70, 0x565a6a, 20) +
  turned(0, -96, 0, sword(68)) +
  thing('spikedDragon', 'cinnabar', 0, -62, 80) +
  stairs(20, -6, 24);

/** One seat above the clouds, and lesser ones below it. */
const highSeats = () =>
  glow(0, -140, 72, 0xffd98a) +
  at(
    0,
    0,
    1,
    solid(oval(0, -146, 48), 0xfff3cf) +
      wash('M0-194a48 48 0 0 1 0 96a24 24 0 0 1 0-48a24 24 0 0 0 0-48z', tint.indigo, 0.9),
  ) +
  terrace(0, 96, 10, tint.marble) +
  block(0, -10, 62, 76, tint.marble) +
  onBothSides(block(-60, -8, 44, 30, tint.marble) + thing('throne', 'silver', -60, -58, 48)) +
  thing('throne', 'gold', 0, -118, 72) +
  solid('M-20 16L-12-86H12L20 16z', tint.red) +
  line('M-12-70h24M-13-54h26M-14-38h28M-15-22h30M-16-6h32', tint.gold, 1.6) +
  wisp(-66, -4, 0.7) +
  wisp(68, -2, 0.7);

export const contestDoors = {
  [Unit.LUN_JIAN_FENG]: swordPeak,
  [Unit.TIAN_DI_LEI_TAI]: ring,
  [Unit.ZHAN_YAO_TAI]: demonBlock,
  [Unit.HEAVENEARTH]: highSeats,
};
