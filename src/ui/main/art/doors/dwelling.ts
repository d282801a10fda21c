import { hall } from '#art/scenes/halls';
import { pine } from '#art/scenes/life';
import {
  block,
  darker,
  flame,
  glow,
  lantern,
  lighter,
  line,
  peak,
  roof,
  solid,
  stairs,
  terrace,
  thing,
  tint,
  whirl,
  wisp,
} from '#art/scenes/parts';
import { at, onBothSides, oval, turned, wash } from '#art/shapes';
import { css } from '#art/svg';
import { EXiuXingType as Unit } from '#enums';

/** A moon gate through which the called ones step. */
const callingGate = () =>
  terrace(0, 98, 12) +
  glow(0, -96, 108, 0xffd98a) +
  onBothSides(block(-70, -14, 13, 134, tint.red)) +
  solid(oval(0, -80, 62), tint.marble) +
  line(oval(0, -80, 56), tint.gold, 3) +
  whirl(0, -80, 50, 0xffc65a) +
  thing('soul', 'silver', 0, -78, 58) +
  block(0, -144, 156, 10, tint.red) +
  roof(0, -154, 104, tint.indigo, 26) +
  roof(0, -184, 52, tint.indigo, 20) +
  onBothSides(lantern(-92, -152)) +
  stairs(18, -20, 32);

/** Three terraces, and lightning for whoever dares the highest. */
const breakingTerrace = () =>
  terrace(0, 94, 18, 0xb9b2c8) +
  terrace(-22, 68, 20, 0xcac2da) +
  terrace(-46, 44, 20, 0xded6ea) +
  stairs(18, -58, 17) +
  wash('M-30-68L-14-200H14L30-68z', 0xd9b8ff, 0.45) +
  glow(0, -116, 76, 0xb583f0) +
  line(oval(0, -92, 46, 9) + oval(0, -150, 30, 6), 0xf6e8ff, 2.4) +
  solid('M0-164L20-122 0-82-20-122z', 0xc79bf5) +
  wash('M0-164L20-122 0-82 4-122z', 0x4a2a80, 0.45) +
  onBothSides(block(-78, -18, 12, 52, tint.darkStone) + flame(-78, -70, 0.7, 0xb583f0)) +
  line('M-44-190l10 18-10 4 16 22M50-182l-12 16 9 5-16 18', 0xfff3b0, 3) +
  wisp(0, -192, 1);

/** A cauldron in which everything becomes what it was. */
const returningAltar = () =>
  terrace(0, 90, 14) +
  line('M0-132C-26-150 22-160 0-178S10-200 20-202M-16-128C-44-138-26-160-44-170', 0xffffff, 7, 'stroke-opacity=".7"') +
  flame(0, -12, 1.2) +
  onBothSides(
    solid('M-44-56L-52-12H-38L-22-46z', 0x4d7a66) +
      solid('M-46-108V-134H-66V-98L-50-88zM-53-112V-126H-59V-106z', 0x5f9178),
  ) +
  solid('M-50-104C-70-66-44-40 0-40S70-66 50-104z', 0x5f9178) +
  wash('M24-104C42-70 26-48 0-40C44-40 70-66 50-104z', 0x10241c, 0.3) +
  solid('M-44-110Q0-146 44-110z', 0x74a88c) +
  block(0, -101, 112, 10, tint.gold) +
  solid(oval(0, -132, 7), tint.gold) +
  thing('yinYang', 'gold', 0, -72, 40) +
  onBothSides(line('M-52-80h10v-8h10v14h-14', tint.gold, 2));

/** A grotto with the moon in its pond. */
const moonGrotto = () =>
  glow(52, -158, 60, 0xfff3c4) +
  wash(oval(52, -158, 27), 0xfff8dc, 1) +
  peak(44, 58, 120, 0x6f9c98) +
  peak(-24, 80, 172, 0x5d8f8c) +
  pine(-74, -50, 0.62, 0x34604a) +
  solid('M-50 0V-48C-50-92 14-92 14-48V0z', 0x16303c) +
  glow(-18, -36, 44, tint.water) +
  roof(-18, -78, 50, tint.teal, 18) +
  line('M48-86C52-60 52-30 54-4', 0xe8fbff, 9, 'stroke-opacity=".85"') +
  solid(oval(6, 2, 92, 17), tint.water) +
  wash(oval(14, 2, 16, 5), 0xfff8dc, 0.95) +
  line('M-50 0h24M40 7h26', 0xffffff, 1.6) +
  thing('lotus', 'rose', -62, -8, 32);

/** A lotus seat under an old tree, and cushions for those who listen. */
function preachingLawn(): string {
  const crown = [
    [-52, -132, 44],
    [54, -136, 46],
    [-22, -168, 44],
    [30, -170, 40],
    [0, -140, 46],
  ];
  return (
    terrace(0, 98, 9, 0xdcd8b8) +
    solid('M-18-12C-6-50-12-80-40-118L-6-98 0-134 10-98 42-120C14-82 10-50 22-12z', tint.wood) +
    crown
      .map(
        ([x, y, r]) =>
          solid(oval(x, y, r, r * 0.62), 0xe9b44c) + wash(oval(x - 8, y - 9, r * 0.6, r * 0.28), 0xfbe08c, 0.9),
      )
      .join('') +
    glow(0, -62, 52, 0xfff0b0) +
    thing('lotusSeat', 'rose', 0, -30, 66) +
    thing('meditation', 'silver', 0, -68, 52) +
    onBothSides(solid(oval(-70, -10, 15, 6), tint.red) + solid(oval(-42, 2, 15, 6), tint.red))
  );
}

/** A golden list under its own roof. */
function listBoard(): string {
  const names = [-36, -18, 0, 18, 36].map((x, i) => `M${x} -102v${52 - ((i * 17) % 24)}`);
  return (
    terrace(0, 88, 10) +
    onBothSides(block(-64, -8, 12, 138, tint.red) + block(-64, -4, 24, 22, tint.stone)) +
    block(0, -30, 116, 106, darker(tint.red)) +
    glow(0, -84, 74, 0xffd98a) +
    solid('M-50-128H50V-38H-50z', 0xf7d77c) +
    line(names.join(''), darker(tint.red), 5, 'stroke-dasharray="3 8"') +
    roof(0, -144, 96, 0xc08a2e, 30) +
    thing('crown', 'gold', 0, -126, 42) +
    onBothSides(line('M-84-146c-6 20 6 30 0 52', tint.red, 4))
  );
}

const treasureHouse = () =>
  at(0, 6, 1.36, hall({ storeys: 2, width: 146, roof: css(0xc08a2e) })) +
  glow(0, -186, 34, 0xffd98a) +
  thing('ingot', 'gold', 0, -180, 46) +
  onBothSides(lantern(-88, -48) + lantern(-70, -120)) +
  thing('coin', 'gold', 0, -96, 28) +
  thing('openChest', 'gold', 62, -8, 44) +
  thing('vase', 'azure', -62, -10, 40);

/** The archway of a sect, with its hall far behind. */
const sectGate = () =>
  at(0, -104, 0.74, hall({ storeys: 2, width: 130, roof: css(lighter(tint.teal, 0.15)) })) +
  wisp(-44, -104, 1) +
  wisp(46, -100, 1) +
  stairs(10, -70, 34) +
  onBothSides(
    block(-82, 0, 11, 66, tint.marble) + block(-60, -52, 50, 9, tint.red) + roof(-68, -64, 40, tint.teal, 16),
  ) +
  onBothSides(block(-36, 4, 13, 96, tint.marble) + block(-36, 8, 21, 14, tint.stone)) +
  block(0, -72, 88, 18, tint.red) +
  solid('M-18-88H18V-72H-18z', tint.gold) +
  roof(0, -92, 64, tint.teal, 22) +
  onBothSides(turned(-59, -52, 0, solid('M-8 0H8V32L0 40-8 32z', tint.red)));

export const dwellingDoors = {
  [Unit.ZHAO_MU]: callingGate,
  [Unit.PO_JING_TAI]: breakingTerrace,
  [Unit.GUI_ZHEN_TANG]: returningAltar,
  [Unit.SHUI_YUE_DONG_TIAN]: moonGrotto,
  [Unit.CHUANG_DAO_PING]: preachingLawn,
  [Unit.XIAN_YUAN_BANG]: listBoard,
  [Unit.WANG_BAO_GE]: treasureHouse,
  [Unit.ZONG_MEN]: sectGate,
};
