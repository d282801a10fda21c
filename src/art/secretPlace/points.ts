import type { Drawing } from '#engine';
import { ECampType as Camp } from '#enums';
import { campLook } from '../camps';
import { emboss, materials } from '../emboss';
import type { GlyphName } from '../glyphs';
import { haze } from '../maps/pen';
import { isle } from '../scenes/isle';
import { type Mood, moods } from '../scenes/moods';
import { at, oval, wash } from '../shapes';
import { css, document, path, radial } from '../svg';
import { color, type Shades } from '../theme';

const SIZE = 128;
const MIDDLE = SIZE / 2;
const UNLIT: Shades = { light: 0x93a0ab, base: 0x5d6975, deep: 0x2b343d };

/** Lighter than the dusk that the isles float in. */
const MEADOW: Mood = { ...moods.spring, ink: [0xd8cdb0, 0xbfae8a, 0x6f6450], pine: 0x7fb86a };

const camps: Readonly<Record<string, Camp>> = {
  wu: Camp.WARRIOR,
  chan: Camp.ZEN,
  dao: Camp.TAOISM,
  ru: Camp.CONFUCIANIST,
  xianhuang: Camp.FAIRY_EMPEROR,
};

/** What stands on an isle, by the end of the picture's name. Nothing stands on "02". */
const standing: Readonly<Record<string, readonly [GlyphName, Shades]>> = {
  '01': ['herb', materials.leaf],
  rukou: ['gate', materials.cinnabar],
  yiji: ['temple', materials.gold],
  dongku: ['cave', materials.violet],
  zy1: ['flag', campLook(Camp.WARRIOR)],
  zy2: ['flag', campLook(Camp.ZEN)],
  zy3: ['flag', campLook(Camp.TAOISM)],
  zy4: ['flag', campLook(Camp.CONFUCIANIST)],
  zy5: ['flag', campLook(Camp.FAIRY_EMPEROR)],
};

const PUFFS = [oval(38, 76, 28, 17), oval(64, 64, 30, 23), oval(90, 76, 28, 16), oval(64, 83, 42, 13)];
const CURL = 'M50 70q2-14 16-12t10 14q-4 7-11 3t0-9M24 80q8 7 20 5M84 86q12 1 20-6';

const fog = (): string =>
  PUFFS.map(puff => path(puff, 'fill="#7f9aa6" stroke="#7f9aa6" stroke-width="4"')).join('') +
  PUFFS.map(puff => wash(puff, 0xe6eef0)).join('') +
  path(CURL, 'fill="none" stroke="#8fa9b4" stroke-width="2.5" stroke-linecap="round"');

function field(kind: string): string {
  if (kind === '03') return fog();
  const thing = standing[kind];
  if (!thing) return isle({ x: MIDDLE, y: 66, scale: 0.34 }, MEADOW);
  return isle({ x: MIDDLE, y: 66, scale: 0.42 }, MEADOW) + at(30, 2, 0.68, emboss(...thing));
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

/** A point of either map: "sydt_img_ts_yiji" is an isle, "sydt_icon_dao02" a bead. */
export function secretPoint(name: string): Drawing {
  const [, campWord, kind] = /^sydt_icon_([a-z]*)(\d\d)$/.exec(name) ?? [];
  return document(SIZE, SIZE, kind ? bead(campWord, kind) : field(name.slice(name.lastIndexOf('_') + 1)));
}

const ROAD = 'M0 8H120';

const stroke = (tint: number, width: number, rest = ''): string =>
  path(ROAD, `stroke="${css(tint)}" stroke-width="${width}" ${rest}`);

const roads: Readonly<Record<string, string>> = {
  '01': stroke(color.goldDeep, 12) + stroke(color.goldLight, 8, 'stroke-dasharray="7 2"'),
  '02': stroke(color.paper, 6, 'stroke-dasharray="7 5" stroke-opacity=".85"'),
  '03': stroke(color.paper, 3, 'stroke-dasharray="3 7" stroke-opacity=".45"'),
};

/** A line of either map: a way between isles, or a bough in its camp's colour. */
export function secretLine(name: string): Drawing {
  const kind = name.slice(name.lastIndexOf('_') + 1);
  const { base, light } = kind in camps ? campLook(camps[kind]) : { base: UNLIT.deep, light: UNLIT.base };
  return document(120, 16, roads[kind] ?? stroke(base, 12) + stroke(light, 4));
}
