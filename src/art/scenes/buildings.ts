import type { Drawing } from '#engine';
import { EXiuXingType } from '#enums';
import { chances } from '../chance';
import { emboss, type Material, materials } from '../emboss';
import type { GlyphName } from '../glyphs';
import { css, document, linear, mix, path } from '../svg';
import { at, type Hall, hall } from './halls';

interface Site extends Hall {
  readonly sign: GlyphName;
  readonly material: Material;
}

const site = (sign: GlyphName, material: Material, storeys: number, width: number, roof: string): Site => ({
  sign,
  material,
  storeys,
  width,
  roof,
});

const teal = '#3f6a6b';
const red = '#8a3b2c';
const gold = '#a8762c';
const indigo = '#3c4f78';
const plum = '#6a4776';

const sites: Record<number, Site> = {
  [EXiuXingType.BU_ZHOU]: site('peaks', 'azure', 1, 120, teal),
  [EXiuXingType.XUAN_YUAN]: site('swordAltar', 'gold', 2, 130, gold),
  [EXiuXingType.LUN_JIAN_FENG]: site('crossedSwords', 'silver', 1, 150, indigo),
  [EXiuXingType.SHANG_GU_RU_QING]: site('skull', 'violet', 1, 130, plum),
  [EXiuXingType.JI_YUAN_XUAN_SHANG]: site('scroll', 'wood', 1, 130, red),
  [EXiuXingType.GUI_XU]: site('vortex', 'azure', 1, 120, indigo),
  [EXiuXingType.JI_YUAN_SHI_KONG]: site('hourglass', 'gold', 2, 120, plum),
  [EXiuXingType.TIAN_DI_LEI_TAI]: site('drum', 'cinnabar', 1, 150, red),
  [EXiuXingType.ZHAN_YAO_TAI]: site('spikedDragon', 'cinnabar', 1, 140, red),
  [EXiuXingType.KAI_TUO_HONG_HUANG]: site('compass', 'gold', 1, 120, teal),
  [EXiuXingType.SHUI_YUE_DONG_TIAN]: site('moon', 'azure', 2, 140, teal),
  [EXiuXingType.WANG_BAO_GE]: site('ingot', 'gold', 2, 150, gold),
  [EXiuXingType.PO_JING_TAI]: site('upgrade', 'violet', 1, 140, plum),
  [EXiuXingType.GUI_ZHEN_TANG]: site('cauldron', 'gold', 1, 140, red),
  [EXiuXingType.ZHAO_MU]: site('soul', 'gold', 2, 140, indigo),
  [EXiuXingType.CHUANG_DAO_PING]: site('lotusSeat', 'jade', 1, 130, teal),
  [EXiuXingType.XIAN_YUAN_BANG]: site('checklist', 'gold', 1, 130, gold),
  [EXiuXingType.ZONG_MEN]: site('banner', 'cinnabar', 3, 150, teal),
  [EXiuXingType.HEAVENEARTH]: site('yinYang', 'ink', 2, 140, indigo),
  [EXiuXingType.ENDLESS_TOWER]: site('pagoda', 'gold', 4, 120, gold),
};

/** The building behind which a mode of the game lies, with its sign before the door. */
export function unitBuilding(type: number): Drawing {
  const { sign, material, ...shape } = sites[type] ?? site('temple', 'jade', 1, 130, teal);
  const top = 34 + shape.storeys * 54;
  return document(
    180,
    top + 24,
    `<ellipse cx="90" cy="${top + 8}" rx="84" ry="14" fill="#1d2f33" fill-opacity=".25"/>${at(90, top + 6, 1, hall(shape))}` +
      at(69, top - 34, 0.44, emboss(sign, materials[material])),
  );
}

interface Tree {
  readonly leaves: number;
  readonly fruit: number;
  readonly size: number;
}

const trees: Record<string, Tree> = {
  pantaoshu: { leaves: 0x6f9a5c, fruit: 0xec8f93, size: 11 },
  putishu: { leaves: 0x3f7d64, fruit: 0xe6d6a0, size: 6 },
  wutongshu: { leaves: 0xd9973c, fruit: 0xb8432f, size: 7 },
  zhaochaishu: { leaves: 0x8fae4f, fruit: 0xf0b945, size: 9 },
};

/** One of the trees of the cave dwelling: four kinds, by the words of their pictures. */
export function gardenTree(name: string): Drawing | undefined {
  const kind = Object.keys(trees).find(word => name.endsWith(word));
  if (!kind) return undefined;
  const { leaves, fruit, size } = trees[kind];
  const next = chances(kind.length * 7 + size);
  const blobs = [
    [110, 70, 54],
    [60, 100, 42],
    [160, 98, 44],
    [84, 50, 34],
    [142, 52, 34],
    [110, 112, 40],
  ];
  const fruits = Array.from({ length: 14 }, () => {
    const [x, y, r] = blobs[Math.floor(next() * blobs.length)];
    return `<circle cx="${Math.round(x + (next() - 0.5) * r * 1.3)}" cy="${Math.round(y + (next() - 0.3) * r)}" r="${size}"/>`;
  }).join('');
  return document(
    220,
    240,
    `<defs>${linear('l', [mix(leaves, 0xffffff, 0.35), leaves, mix(leaves, 0x10201a, 0.4)])}</defs><ellipse cx="110" cy="228" rx="70" ry="10" fill="#1d2f33" fill-opacity=".25"/>` +
      path(
        'M98 228C106 200 98 170 84 140C100 150 106 160 108 172C112 150 108 130 112 108C118 130 120 150 120 168C130 152 140 144 152 136C134 166 124 198 130 228z',
        'fill="#6b4a34" stroke="#2a1c14" stroke-width="2.5"',
      ) +
      `<g fill="url(#l)" stroke="${css(mix(leaves, 0x0c1a14, 0.65))}" stroke-width="3">${blobs.map(([x, y, r]) => `<ellipse cx="${x}" cy="${y}" rx="${r}" ry="${Math.round(r * 0.72)}"/>`).join('')}</g>` +
      `<g fill="${css(fruit)}" stroke="${css(mix(fruit, 0x2a1008, 0.5))}" stroke-width="1.5">${fruits}</g>`,
  );
}
