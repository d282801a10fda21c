import type { Material } from '#art/emboss';
import type { GlyphName } from '#art/glyphs';
import { pictures } from '#art/lazy';
import { orchard } from '#art/places/orchard';
import { place } from '#art/places/Place';
import { darker, line, solid, thing, tint } from '#art/scenes/parts';
import { oval, plaque, wash } from '#art/shapes';
import { document } from '#art/svg';
import { EGuiZhenTanShowType as Tab } from '#enums';

const emblems: Readonly<Record<Tab, readonly [GlyphName, Material, ground: number]>> = {
  [Tab.ROLE_WASH]: ['swirl', 'azure', tint.indigo],
  [Tab.ROLE_REBIRTH]: ['lotus', 'rose', tint.teal],
  [Tab.ROLE_BINGJIE]: ['paperCrane', 'silver', tint.red],
  [Tab.EQUIP]: ['hammer', 'gold', tint.wood],
  [Tab.DESTINY_GRID]: ['stars', 'gold', tint.plum],
};

export const art = pictures('ui/guiZhenTan', {
  orchard: () => place(orchard),

  /** A hanging board with the tab's emblem; its motto is written below that. */
  title: (tab: Tab) => {
    const [glyph, material, ground] = emblems[tab];
    const board = solid(plaque(8, 30, 56, 160, 10), darker(ground)) + line(plaque(13, 35, 46, 150, 7), tint.gold, 1.5);
    const medal = solid(oval(36, 32, 30), tint.gold) + wash(oval(36, 32, 26), darker(ground, 0.5));
    return document(72, 194, board + medal + thing(glyph, material, 36, 32, 42));
  },
  shop: () => document(50, 50, thing('bag', 'gold', 25, 25, 48)),
});
