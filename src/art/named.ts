import type { Drawing } from '#engine';
import { ECampType } from '#enums';
import { numberOf } from './chance';
import { chestMaterials, materials } from './emboss';
import { campSeal, placeMedal, professionSeal, small } from './icons/badges';
import { emblem, signOf } from './icons/emblems';
import { plate, written } from './icons/plates';
import { marks } from './interface/marks';
import { gardenTree } from './scenes/gardenTrees';
import { card } from './scenes/scenes';
import { qualityShades } from './theme';
import { wordsOf } from './words';

/** Names that follow a rule, with what their variable parts say. */
const families: readonly (readonly [rule: RegExp, draw: (name: string, first: string, second: string) => Drawing])[] = [
  [/^(?:ty_)?img_(?:rank|paihang)_?(\d+)$/, (_, place) => placeMedal(Number(place))],
  [
    /^icon_bx([A-E])([12])$/,
    (_, letter, state) =>
      small(state === '2' ? 'openChest' : 'chest', materials[chestMaterials['ABCDE'.indexOf(letter)]], 84),
  ],
  [/^btn_zy_hx$/, () => campSeal(ECampType.FOUR_SERIES)],
  [/^btn_zy_(\w+)$/, (_, camp) => campSeal(numberOf(camp))],
  [/^btn_profession(\d+)$/, (_, outline) => professionSeal(Number(outline))],
  [/^main_btn(\d)_([12])$/, (_, tab, state) => emblem(signOf(`btn${tab}`), state === '2')],
  [/_bx(?:_|$)/, () => small('chest', materials.jade, 84)],
  [/_dw_(\d+)$/, (_, grade) => small('trophy', qualityShades(Number(grade)), 90)],
  [/gou$/, () => marks.check()],
  [/suo/, () => marks.lock_gold()],
  [/xingxing$/, () => marks.star()],
  [/yueliang$/, () => small('moon', materials.azure, 40)],
  [/taiyang$/, () => small('sunbeams', materials.cinnabar, 40)],
  [/shuaxin$/, () => small('cycle', materials.jade, 44)],
  [/tag\d*$/, () => plate('', materials.cinnabar, 84)],
  [/(?:^|_)(?:bg|banner|frame|di|db|jqdi|img)(?:_|\d|$)/, card(560, 190)],
];

/** A picture that is known by the last part of its path alone. */
export function named(name: string): Drawing {
  const text = wordsOf(name);
  if (text) return written(...text);
  const tree = gardenTree(name);
  if (tree) return tree;
  for (const [rule, draw] of families) {
    const match = rule.exec(name);
    if (match) return draw(name, match[1], match[2]);
  }
  return emblem(signOf(name));
}
