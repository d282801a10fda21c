import type { Drawing } from '#engine';
import { ECampType as Camp } from '#enums';
import { campLook } from '../camps';
import { emboss, materials } from '../emboss';
import type { GlyphName } from '../glyphs';
import { paletteOf } from '../maps/palette';
import { darker, haze, lighter, line, rect, solid } from '../maps/pen';
import { footOf } from '../maps/sheets';
import { shrine } from '../maps/things/buildings';
import { at, oval, wash } from '../shapes';
import { css, document, path, radial } from '../svg';
import { color, type Shades } from '../theme';

const SIZE = 128;
const MIDDLE = SIZE / 2;
const UNLIT: Shades = { light: 0x93a0ab, base: 0x5d6975, deep: 0x2b343d };

const camps: Readonly<Record<string, Camp>> = {
  wu: Camp.WARRIOR,
  chan: Camp.ZEN,
  dao: Camp.TAOISM,
  ru: Camp.CONFUCIANIST,
  xianhuang: Camp.FAIRY_EMPEROR,
};

const meadow = paletteOf('foothill');
const FOOT = 84;

/** A drawing of the maps, with its foot on the clearing. */
const stood = ({ svg, width, height }: Drawing, scale: number): string =>
  at(MIDDLE - (width * scale) / 2, FOOT - (height - footOf(width)) * scale, scale, svg);

const flagOf = (camp: Camp) => (): string => {
  const { base, light } = campLook(camp);
  return (
    solid('M50 84V4h6V84z', meadow.wood) +
    solid('M56 8Q74 2 86 10T114 10L104 28L114 46Q98 52 86 44T56 46z', base, 2.2) +
    line(oval(80, 27, 9), light, 3.4) +
    solid(oval(53, 3, 4.5), meadow.gold)
  );
};

/** It walks by itself, and has stopped only because somebody is looking. */
const radish = (): string =>
  line('M55 78l-6 9M73 78l6 9', 0x8a6a58, 4) +
  solid(
    'M64 26C52 22 42 8 44-2C54 0 62 10 64 24C66 8 74-2 86-4C86 8 78 22 66 27C82 18 94 20 100 28C88 34 74 34 64 30C54 34 40 34 28 28C36 18 52 18 64 26z',
    0x5f9f54,
  ) +
  solid('M64 86C38 84 34 50 48 36C56 29 72 29 80 36C94 50 90 84 64 86z', 0xfdf6ee) +
  wash('M48 36C56 29 72 29 80 36C84 40 87 46 88 52C74 46 54 46 40 52C41 46 44 40 48 36z', 0xe88aa4, 0.9) +
  wash(oval(56, 58, 3, 4) + oval(73, 58, 3, 4), 0x2a1f26) +
  line('M60 68q5 4 9 0', 0x2a1f26, 2) +
  wash(oval(49, 66, 4, 2.6) + oval(80, 66, 4, 2.6), 0xe88aa4, 0.7);

const gate = (): string =>
  solid(rect(30, 26, 9, 60) + rect(89, 26, 9, 60), meadow.wood) +
  solid('M44 84V36L62 42V92z', lighter(meadow.wood, 0.3)) +
  line('M50 40V86M56 41V89', darker(meadow.wood, 0.3), 1.4) +
  solid('M14 30Q26 26 34 8H94Q102 26 114 30Q110 38 100 38H28Q18 38 14 30z', meadow.roof) +
  line('M40 12L34 34M52 11L49 35M64 11V36M76 11L79 35M88 12L94 34', lighter(meadow.roof, 0.3), 1.6);

/** Somebody lives in it. */
export const cave = (): string =>
  solid('M18 86C12 54 30 14 62 12C96 10 116 50 108 86Q64 98 18 86z', lighter(meadow.rock, 0.1)) +
  wash('M62 12C96 10 116 50 108 86Q96 91 84 92C92 60 86 30 62 12z', darker(meadow.rock, 0.5), 0.3) +
  wash('M22 44C30 20 46 12 62 12C78 12 92 22 100 40Q86 32 76 40Q62 26 50 38Q36 32 22 44z', meadow.leaves) +
  solid('M42 92C38 62 50 50 64 50C78 50 90 62 86 92Q64 96 42 92z', 0x2a2036) +
  wash(oval(56, 72, 5, 4) + oval(74, 72, 5, 4), 0xffd66a) +
  wash(oval(57, 72, 1.6, 3.6) + oval(75, 72, 1.6, 3.6), 0x2a2036);

/** What stands at a point, by the end of the picture's name. Nothing stands on "02". */
const standing: Readonly<Record<string, () => string>> = {
  '01': radish,
  rukou: gate,
  yiji: () => stood(shrine(meadow), 0.5),
  dongku: cave,
  zy1: flagOf(Camp.WARRIOR),
  zy2: flagOf(Camp.ZEN),
  zy3: flagOf(Camp.TAOISM),
  zy4: flagOf(Camp.CONFUCIANIST),
  zy5: flagOf(Camp.FAIRY_EMPEROR),
};

const PUFFS = [oval(38, 76, 28, 17), oval(64, 64, 30, 23), oval(90, 76, 28, 16), oval(64, 83, 42, 13)];
const CURL = 'M50 70q2-14 16-12t10 14q-4 7-11 3t0-9M24 80q8 7 20 5M84 86q12 1 20-6';

const fog = (): string =>
  PUFFS.map(puff => path(puff, 'fill="#7f9aa6" stroke="#7f9aa6" stroke-width="4"')).join('') +
  PUFFS.map(puff => wash(puff, 0xf4f8f6)).join('') +
  path(CURL, 'fill="none" stroke="#8fa9b4" stroke-width="2.5" stroke-linecap="round"');

/** A trodden place on the way; larger where something stands. */
const clearing = (half: number): string =>
  wash(oval(MIDDLE, 74, half, half * 0.44), darker(meadow.road, 0.28)) +
  wash(oval(MIDDLE, 71, half, half * 0.44), lighter(meadow.road, 0.35));

function field(kind: string): string {
  if (kind === '03') return fog();
  return standing[kind] ? clearing(50) + standing[kind]() : clearing(25);
}

const leafSigns: Readonly<Record<string, GlyphName>> = {
  '02': 'heart',
  '03': 'jian',
  '04': 'yinYang',
  '05': 'yinYang',
};

/** A bead of the tree. "01" has no sign: it is a plain cell, or the frame of a role's head. */
function bead(campWord: string, kind: string): string {
  const isLit = campWord in camps && kind !== '05';
  const shades = isLit ? campLook(camps[campWord]) : UNLIT;
  const rim = campWord in camps && !isLit ? campLook(camps[campWord]).base : shades.light;
  const sign = leafSigns[kind];
  return (
    (isLit ? haze('glow', oval(MIDDLE, MIDDLE, MIDDLE), shades.light, 0.9) : '') +
    `<defs>${radial('bead', [shades.base, shades.deep], 'cy=".35"')}</defs>` +
    path(oval(MIDDLE, MIDDLE, 41), `fill="url(#bead)" stroke="${css(color.nightDeep)}" stroke-width="3"`) +
    path(oval(MIDDLE, MIDDLE, 37), `fill="none" stroke="${css(rim)}" stroke-width="2.5"`) +
    (sign ? at(38, 38, 0.52, emboss(sign, isLit ? materials.gold : UNLIT)) : '')
  );
}

/** A point of either map: "sydt_img_ts_yiji" is a place, "sydt_icon_dao02" a bead. */
export function secretPoint(name: string): Drawing {
  const [, campWord, kind] = /^sydt_icon_([a-z]*)(\d\d)$/.exec(name) ?? [];
  return document(SIZE, SIZE, kind ? bead(campWord, kind) : field(name.slice(name.lastIndexOf('_') + 1)));
}

const ROAD = 'M0 8H120';

const stroke = (tint: number, width: number, rest = ''): string =>
  path(ROAD, `stroke="${css(tint)}" stroke-width="${width}" ${rest}`);

const roads: Readonly<Record<string, string>> = {
  '01': `<g stroke-linecap="round" stroke-dasharray=".1 15">${stroke(color.goldDeep, 10)}${stroke(0xfffae8, 8)}</g>`,
  '02': `<g stroke-linecap="round" stroke-dasharray=".1 15">${stroke(color.paper, 6, 'stroke-opacity=".9"')}</g>`,
  '03': '',
};

/** A line of either map: the steps on a way, or a bough in its camp's colour. */
export function secretLine(name: string): Drawing {
  const kind = name.slice(name.lastIndexOf('_') + 1);
  const { base, light } = kind in camps ? campLook(camps[kind]) : { base: UNLIT.deep, light: UNLIT.base };
  return document(120, 16, roads[kind] ?? stroke(base, 12) + stroke(light, 4));
}
