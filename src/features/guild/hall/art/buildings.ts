import { hall } from '#art/scenes/halls';
import { pine } from '#art/scenes/life';
import {
  block,
  chain,
  flame,
  glow,
  lantern,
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
  whirl,
  wisp,
} from '#art/scenes/parts';
import { at, onBothSides, oval, turned, wash } from '#art/shapes';
import { css } from '#art/svg';
import type { DoorName } from '../hub/doors';
import { colorList } from '../rules/banner';

const greatHall = () =>
  glow(0, -110, 110, 0xffd98a) +
  terrace(0, 108, 16, tint.marble) +
  at(0, -16, 1.32, hall({ storeys: 2, width: 164, roof: css(0xc9922e) })) +
  stairs(20, -24, 34) +
  onBothSides(lantern(-98, -72));

/** A pavilion in which the medals hang. */
const medalPavilion = () =>
  terrace(0, 88, 12) +
  block(0, -14, 116, 108, 0x5a2a22) +
  glow(0, -68, 62, 0xffd98a) +
  thing('medal', 'gold', 0, -68, 84) +
  onBothSides(block(-62, -12, 13, 112, tint.red)) +
  roof(0, -124, 100, tint.indigo, 30) +
  block(0, -154, 56, 16, tint.red) +
  roof(0, -170, 56, tint.indigo, 22);

/** The founders' tablets under an old pine, with incense in front of them. */
const shrine = () =>
  pine(62, -20, 1.8, 0x3c6a4c) +
  terrace(0, 92, 12) +
  block(-8, -14, 124, 92, tint.paper) +
  block(-8, -14, 84, 78, 0x3c2a20) +
  glow(-8, -56, 50, 0xffd98a) +
  [-34, -8, 18].map((x, index) => block(x, -34, 17, index === 1 ? 48 : 36, tint.gold)).join('') +
  roof(-8, -106, 94, tint.teal, 34) +
  thing('incense', 'jade', -8, -16, 52);

/** A ring with a drum and a rack of arms. */
const exerciseGround = () =>
  pennant(-88, -16, 160, tint.red) +
  pennant(72, -20, 150, tint.red) +
  terrace(0, 102, 22, 0xd8b98a) +
  wash(oval(0, -22, 58, 12), tint.red, 0.75) +
  thing('halberd', 'silver', -46, -84, 88) +
  thing('glaive', 'silver', 48, -84, 88) +
  line('M-26-24L-16-70M26-24L16-70', tint.wood, 8) +
  solid(oval(0, -92, 42), tint.red) +
  solid(oval(0, -92, 32), tint.paper) +
  thing('yinYang', 'cinnabar', 0, -92, 36) +
  stairs(20, -16, 26);

/** What sleeps in the mountain, behind chains. */
const demonCave = () =>
  peak(52, 56, 130, 0x6a6480) +
  peak(-12, 96, 204, 0x57516e, 0xe9e4f4) +
  solid('M-56 2V-48C-56-110 36-110 36-48V2z', 0x1a1018) +
  glow(-10, -46, 52, 0xff4a2c) +
  thing('eyes', 'gold', -10, -54, 66) +
  chain('M-72-66Q-10-4 52-20', 0x9a96a4) +
  chain('M52-70Q-10-10-74-16', 0x9a96a4) +
  thing('talisman', 'gold', -10, -20, 36);

/** A mirror that shows everybody his own demon. */
const demonMirror = () =>
  terrace(0, 84, 14, tint.darkStone) +
  glow(0, -108, 100, 0xb583f0) +
  solid('M-36-14L-16-56H16L36-14z', tint.wood) +
  solid(oval(0, -110, 66), tint.gold) +
  whirl(0, -110, 55, tint.plum) +
  thing('ghost', 'violet', 0, -110, 68) +
  onBothSides(block(-76, -12, 12, 40, tint.darkStone) + flame(-76, -52, 0.9, 0xb583f0));

/** Two great swords cross over a terrace. */
const swordTerrace = () =>
  terrace(0, 98, 16, tint.marble) +
  terrace(-18, 70, 16, 0xbfd0dc) +
  glow(0, -104, 84, tint.water) +
  onBothSides(turned(-34, -32, 26, sword(184))) +
  stairs(20, -28, 22) +
  wisp(-66, -84, 0.7) +
  wisp(70, -66, 0.6);

/** An inn with a lantern out for strangers. */
const guestHouse = () =>
  terrace(0, 96, 8, 0xdcd8b8) +
  block(-12, -8, 128, 74, tint.paper) +
  block(-36, -8, 34, 54, 0x4a3024) +
  block(18, -34, 34, 28, 0xffd98a) +
  line('M18-34v-28M1-48h34', tint.wood, 2) +
  roof(-12, -80, 92, 0xb98d4a, 44) +
  line('M84-6V-176H48', 0x3a2a20, 4) +
  at(56, -176, 1.5, lantern(0, 0)) +
  thing('wine', 'wood', 58, -18, 42);

/** A wall of names under a roof. */
const rankWall = () =>
  terrace(0, 90, 10) +
  onBothSides(block(-70, -10, 13, 136, tint.red)) +
  block(0, -36, 126, 100, tint.gold) +
  block(0, -43, 112, 86, tint.paper) +
  line(
    [-40, -20, 20, 40].map(x => `M${x}-118v${64 - Math.abs(x) / 2}`).join(''),
    0x5d554a,
    4,
    'stroke-dasharray="7 7"',
  ) +
  thing('trophy', 'gold', 0, -86, 50) +
  roof(0, -146, 100, tint.teal, 30);

/** The allies' tent, under all their flags. */
const leagueTent = () =>
  terrace(0, 100, 8, 0xdcd8b8) +
  [-92, -56, 44, 78].map((x, index) => pennant(x, -14, index % 3 ? 168 : 132, colorList[index])).join('') +
  block(0, -6, 140, 62, tint.paper) +
  solid('M-26-6Q-18-40 0-66Q18-40 26-6z', 0x2a2030) +
  glow(0, -24, 26, tint.ember) +
  solid('M-86-62Q-30-84 0-140Q30-84 86-62Q0-46-86-62z', tint.indigo) +
  line('M-84-62Q0-46 84-62M0-138L-34-56M0-138L34-56', tint.gold, 2.6) +
  solid(oval(0, -144, 7), tint.gold);

/** Each stands on (0, 0). */
export const buildings: Readonly<Record<DoorName, () => string>> = {
  hall: greatHall,
  medals: medalPavilion,
  blessing: shrine,
  exerciseLand: exerciseGround,
  kunLun: demonCave,
  exorcism: demonMirror,
  swordPlatform: swordTerrace,
  followers: guestHouse,
  ranks: rankWall,
  league: leagueTent,
};
