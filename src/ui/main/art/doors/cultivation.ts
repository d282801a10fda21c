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
import { EXiuXingType as Unit } from '#enums';

/** The mountain that holds up the sky, with the path that winds up it. */
const skyPillar = () =>
  glow(0, -178, 46, 0xfff0c0) +
  peak(-58, 48, 104, 0x6f93b4, 0xffffff) +
  peak(60, 46, 124, 0x6488ac, 0xffffff) +
  peak(0, 76, 204, 0x7aa2c0, 0xffffff) +
  line('M-6 6L30-26-28-56 20-90-14-118 4-140', 0xffe6a8, 4.5, 'stroke-dasharray="1 6"') +
  pine(-66, 4, 0.46, 0x2f5f54) +
  wisp(-44, -112, 0.8) +
  wisp(54, -62, 0.85);

/** A stepped altar for the first emperor's sword. */
const swordAltar = () =>
  glow(0, -128, 80, 0xffd98a) +
  line(oval(0, -132, 52), tint.gold, 3) +
  line(oval(0, -132, 60), 0xfff0c0, 5, 'stroke-dasharray="1 12"') +
  turned(0, -56, 0, sword(144, 0xffe9a8)) +
  [176, 132, 88]
    .map((width, i) => block(0, 8 - 24 * i, width, 24, 0xd9c08c) + block(0, -12 - 24 * i, width + 8, 5, tint.gold))
    .join('') +
  stairs(12, -64, 22) +
  onBothSides(block(-78, -16, 14, 12, tint.red) + flame(-78, -28, 0.75));

function bountyPost(): string {
  const bill =
    solid('M-13 0H13V36H-13z', tint.paper) +
    wash(oval(0, 12, 6), 0x3a2a20, 0.75) +
    line('M-7 24H7M-7 30H3', tint.red, 2);
  return (
    line('M84 0V-176M84-166H52', 0x3a2a20, 4) +
    solid('M54-164H78V-104L66-94 54-104z', tint.red) +
    thing('coin', 'gold', 66, -138, 18) +
    at(
      -14,
      0,
      1,
      onBothSides(block(-56, 4, 10, 122, tint.wood)) +
        block(0, -28, 112, 82, 0xa9753f) +
        roof(0, -116, 84, 0x8a6a3a, 28),
    ) +
    [
      [-48, -104, -6],
      [-14, -100, 4],
      [20, -105, -3],
      [-32, -66, 5],
      [6, -68, -7],
    ]
      .map(([x, y, angle]) => turned(x, y, angle, bill))
      .join('') +
    lantern(-90, -118) +
    thing('wine', 'wood', 60, -14, 40)
  );
}

/** A rift between two horns of rock, and what looks out of it. */
const ancientRift = () =>
  terrace(0, 94, 8, tint.darkStone) +
  glow(0, -92, 104, 0xe0486a) +
  solid('M0-184L20-150 16-134 44-104 36-70 44-44 16-8H-16L-42-40-34-74-44-108-18-136-20-154z', 0x2a0f2c) +
  line('M0-184L20-150 16-134 44-104 36-70 44-44 16-8H-16L-42-40-34-74-44-108-18-136-20-154z', 0xff7a8a, 3) +
  onBothSides(glow(-16, -98, 20, tint.ember) + wash('M-30-108L-6-96Q-24-88-30-108z', 0xffe27a, 1)) +
  wash('M-22-68l7 14 5-10 10 14 10-14 5 10 7-14Q0-60-22-68z', 0xffe9e0, 0.9) +
  onBothSides(
    solid('M-94-6C-106-70-92-140-46-186C-66-130-64-70-44-4z', 0x524a66) +
      wash('M-46-186C-66-130-64-70-44-4H-62C-82-70-76-136-46-186z', 0xe0486a, 0.4),
  ) +
  chain('M-76-84Q0-8 76-84');

/** What is left of a gate, over the deep into which all waters run. */
const ruinedGate = () =>
  terrace(0, 96, 8, 0x9aa8a4) +
  whirl(0, -70, 56, 0x4fc0e0) +
  block(-62, -4, 26, 136, 0xaeb8b0) +
  solid('M50-4V-84L58-98 64-88 76-108V-4z', 0x98a49e) +
  solid('M-88-138V-160H6L-4-152 14-146 4-138z', 0xaeb8b0) +
  turned(46, -160, 22, block(0, 10, 38, 20, 0xaeb8b0)) +
  turned(80, -132, -18, block(0, 6, 15, 13, 0x98a49e)) +
  line('M-66-126l8 16-7 12 6 14M60-60l8 10-5 14', 0x4a5654, 1.6) +
  line('M-82-158c-8 22 6 30-2 54M-48-140c6 14-4 22 2 36', 0x4f9460, 5, 'stroke-dasharray="5 6"') +
  turned(26, 8, -8, block(0, 0, 44, 17, 0x98a49e)) +
  block(-86, 4, 20, 14, 0xaeb8b0);

/** A camp at the foot of a fire mountain, among the bones of what lived there. */
const frontier = () =>
  line('M14-158C0-176 30-180 22-198', 0x5a4a52, 14, 'stroke-opacity=".45"') +
  glow(14, -140, 52, tint.ember) +
  solid('M-72-4C-30-50-14-100-8-142Q14-134 34-142C42-96 62-46 102-4Q14 12-72-4z', 0x8a5a44) +
  wash('M34-142C42-96 62-46 102-4L40 2C44-50 26-90 22-138z', 0x1c1014, 0.3) +
  solid('M-8-142Q14-152 34-142L38-118 28-126 26-84 16-116 6-100 2-124-12-116z', tint.ember) +
  [44, 62, 80]
    .map((x, i) =>
      solid(`M${x} 6c18-14 18-${34 - 5 * i} 0-${58 - 10 * i}c8 22 4 ${38 - 5 * i}-9 ${58 - 10 * i}z`, tint.marble),
    )
    .join('') +
  pennant(-52, -50, 58, tint.red) +
  solid('M-100 6L-52-62-4 6z', 0xe8d3a4) +
  solid('M-66 6L-52-34-38 6z', 0x5a3a26) +
  flame(14, 10, 0.7);

/** Rings that turn around the sand of the ages. */
const wheelOfAges = () =>
  terrace(0, 80, 14, 0xb9b2c8) +
  solid('M-36-14Q-10-26-8-48H8Q10-26 36-14z', 0xb08a48) +
  whirl(0, -116, 66, 0x8f7cf0) +
  line(oval(0, -116, 70), 0x6b4a1c, 10) +
  line(oval(0, -116, 70), tint.gold, 7) +
  line(oval(0, -116, 70), 0x6b4a1c, 3, 'stroke-dasharray="1 11"') +
  thing('hourglass', 'gold', 0, -116, 66) +
  [-28, 32]
    .map(angle => turned(0, -116, angle, line(oval(0, 0, 96, 24), 0xffe9a8, 3) + solid(oval(96, 0, 6), tint.water)))
    .join('');

const endlessTower = () =>
  glow(0, -170, 50, 0xffd98a) +
  terrace(0, 72, 10) +
  at(0, -6, 0.72, hall({ storeys: 5, width: 170, roof: '#7a4f94' })) +
  wisp(-44, -78, 0.85) +
  wisp(42, -134, 0.8) +
  wisp(-6, -194, 0.9);

export const cultivationDoors = {
  [Unit.BU_ZHOU]: skyPillar,
  [Unit.XUAN_YUAN]: swordAltar,
  [Unit.JI_YUAN_XUAN_SHANG]: bountyPost,
  [Unit.SHANG_GU_RU_QING]: ancientRift,
  [Unit.GUI_XU]: ruinedGate,
  [Unit.KAI_TUO_HONG_HUANG]: frontier,
  [Unit.JI_YUAN_SHI_KONG]: wheelOfAges,
  [Unit.ENDLESS_TOWER]: endlessTower,
};
