import type { Material } from '#art/emboss';
import type { GlyphName } from '#art/glyphs';
import { pictures } from '#art/lazy';
import { backdrop } from '#art/scenes/backdrop';
import { at, onBothSides, oval, plaque, wash } from '#art/shapes';
import { document } from '#art/svg';
import { EXiuXingType, EGuiZhenTanShowType as Tab } from '#enums';
import { dwellingDoors } from '#ui/main/art/doors/dwelling';
import { block, darker, flame, glow, line, solid, terrace, thing, tint } from '#ui/main/art/doors/parts';

const SLATE = 0x8794a0;
/** The altar is drawn from the middle of its floor. */
const ALTAR = { width: 720, height: 400, floor: 290 };

const emblems: Readonly<Record<Tab, readonly [GlyphName, Material, ground: number]>> = {
  [Tab.ROLE_WASH]: ['swirl', 'azure', tint.indigo],
  [Tab.ROLE_REBIRTH]: ['lotus', 'rose', tint.teal],
  [Tab.ROLE_BINGJIE]: ['paperCrane', 'silver', tint.red],
  [Tab.EQUIP]: ['hammer', 'gold', tint.wood],
  [Tab.DESTINY_GRID]: ['stars', 'gold', tint.plum],
};

const brazier = (x: number): string =>
  glow(x, -118, 54, tint.ember) +
  block(x, -26, 20, 66, tint.darkStone) +
  flame(x, -100, 0.9) +
  solid(`M${x - 24} -104h48l-10 16h-28z`, darker(tint.gold));

function altar(): string {
  const floor = terrace(56, 390, 30, darker(SLATE)) + terrace(14, 320, 16, SLATE);
  const runes = line(oval(0, -2, 228, 44), tint.gold, 3, 'stroke-dasharray="22 10 4 10" stroke-opacity=".7"');
  const cauldron = glow(0, -110, 170, 0x7fe0c8) + at(0, 0, 1.3, dwellingDoors[EXiuXingType.GUI_ZHEN_TANG]());
  return floor + runes + onBothSides(brazier(-138)) + cauldron;
}

export const art = pictures('ui/guiZhenTan', {
  night: () => backdrop({ mood: 'night', horizon: 400, seed: 23, shade: 0x141c2c }, ''),
  altar: () => document(ALTAR.width, ALTAR.height, at(ALTAR.width / 2, ALTAR.floor, 1, altar())),

  /** A hanging board with the tab's emblem; its motto is written below that. */
  title: (tab: Tab) => {
    const [glyph, material, ground] = emblems[tab];
    const board = solid(plaque(8, 30, 56, 160, 10), darker(ground)) + line(plaque(13, 35, 46, 150, 7), tint.gold, 1.5);
    const medal = solid(oval(36, 32, 30), tint.gold) + wash(oval(36, 32, 26), darker(ground, 0.5));
    return document(72, 194, board + medal + thing(glyph, material, 36, 32, 42));
  },
  shop: () => document(50, 50, thing('bag', 'gold', 25, 25, 48)),
});
