import { emboss, type Material, materials } from '#art/emboss';
import type { GlyphName } from '#art/glyphs';
import { pictures } from '#art/lazy';
import { place } from '#art/places/Place';
import { steamerStairs } from '#art/places/steamerStairs';
import { backdrop } from '#art/scenes/backdrop';
import { distance } from '#art/scenes/distance';
import { hall } from '#art/scenes/halls';
import { cloud, cranes } from '#art/scenes/life';
import { mist } from '#art/scenes/mist';
import { moods } from '#art/scenes/moods';
import { at, each, onBothSides, oval, plaque, rounded, wash } from '#art/shapes';
import { css, document, linear, path, radial } from '#art/svg';
import { color } from '#art/theme';

const SCREEN = { width: 720, height: 1280 };
export const STOREY = { width: 372, height: 92 };
const CAP_HEIGHT = 66;

const TILES = `<defs>${linear('tiles', [0x5b8485, 0x27474d])}</defs>`;
const ROOF = 'fill="url(#tiles)" stroke="#16262a" stroke-width="1.4" stroke-linejoin="round"';
const line = (d: string, tone: number, width: number, opacity = 1) =>
  path(
    d,
    `fill="none" stroke="${css(tone)}" stroke-width="${width}" stroke-opacity="${opacity}" stroke-linecap="round"`,
  );

const lantern = (x: number, y: number) =>
  line(`M${x} ${y}v34`, color.gold, 1.4) +
  wash(oval(x, y + 17, 15), color.goldLight, 0.25) +
  wash(oval(x, y + 17, 8, 10), color.cinnabar) +
  wash(oval(x, y + 17, 3, 8), color.goldLight, 0.8);

/** An open room between two columns, below its eaves. */
function storey(isBoss: boolean): string {
  const { width, height } = STOREY;
  const lamp = isBoss ? [0xf2a06b, 0x6e1f22] : [0xfbe9bd, 0xa87444];
  const ribs = each(11, i => `M${66 + 24 * i} 2L${41 + 29 * i} 16`);
  const side =
    wash('M54 18h22v68H54z', color.nightDeep, 0.4) +
    line('M62 20v64M69 20v64M54 34h22M54 50h22M54 66h22', color.goldDeep, 1.3) +
    wash('M44 16h11v72H44z', color.cinnabarDeep) +
    wash('M46 16h4v72h-4z', color.cinnabar) +
    lantern(20, 16);
  return (
    `${TILES}<defs>${radial('room', lamp, 'cy=".75" r=".7"')}</defs>` +
    path(`M46 12H${width - 46}V${height}H46z`, 'fill="url(#room)"') +
    wash(`M46 16H${width - 46}v10H46z`, color.nightDeep, 0.35) +
    onBothSides(side, width) +
    wash(`M34 85H${width - 34}v7H34z`, materials.wood.deep) +
    line(`M34 85H${width - 34}`, materials.wood.light, 1.6) +
    path(
      `M3 5Q24 12 44 1H${width - 44}Q${width - 24} 12 ${width - 3} 5Q${width - 10} 19 ${width - 40} 18H40Q10 19 3 5z`,
      ROOF,
    ) +
    line(ribs, color.white, 1.4, 0.2) +
    line(`M3 5Q10 19 40 18H${width - 40}Q${width - 10} 19 ${width - 3} 5`, color.gold, 2)
  );
}

/** A roof with the poles of the storey that is still to be built. */
function cap(): string {
  const { width } = STOREY;
  const middle = width / 2;
  const poles = line('M112 56V14M146 44V6M104 22H154M112 46L146 12', materials.wood.base, 3);
  return (
    TILES +
    onBothSides(poles, width) +
    path(`M30 ${CAP_HEIGHT}Q130 60 ${middle - 24} 26h48Q${width - 130} 60 ${width - 30} ${CAP_HEIGHT}z`, ROOF) +
    line(`M${middle - 28} 26h56M${middle} 26V3`, color.gold, 4) +
    wash(oval(middle, 16, 8, 6), color.goldLight)
  );
}

function sky(): string {
  const { width, height } = SCREEN;
  const { mist: fog, ink, line: curl } = moods.night;
  const sea = linear('sea', [[ink[1], 0], ink[1], ink[2]]);
  return (
    `${distance('night', width, height, 900, 12)}<defs>${sea}</defs>` +
    path(`M0 800H${width}V${height}H0z`, 'fill="url(#sea)"') +
    cranes(70, 470, 0.8, color.paper) +
    [520, 860, 1060].map(y => mist(y, width, y, 5, fog, 0.25)).join('') +
    cloud(10, 640, 0.8, ink[0], curl) +
    cloud(540, 380, 0.7, ink[0], curl, true)
  );
}

const gradeLooks: readonly (readonly [GlyphName, Material])[] = [
  ['boot', 'wood'],
  ['pole', 'silver'],
  ['temple', 'jade'],
  ['bell', 'azure'],
  ['cloud', 'violet'],
  ['star', 'rose'],
  ['lantern', 'cinnabar'],
  ['pagoda', 'gold'],
];

const lookOf = (mainLevel: number) => gradeLooks[mainLevel - 1] ?? gradeLooks[0];

function badge(mainLevel: number): string {
  const [glyph, material] = lookOf(mainLevel);
  const { light, base, deep } = materials[material];
  return (
    `<defs>${linear('rim', [light, base, deep])}</defs>` +
    path(plaque(8, 8, 144, 144, 26), `fill="url(#rim)" stroke="${css(color.nightDeep)}" stroke-width="3"`) +
    path(oval(80, 78, 58), `fill="${css(color.night)}" stroke="${css(light)}" stroke-width="3"`) +
    at(38, 34, 0.84, emboss(glyph, materials[material]))
  );
}

/** A band with a pearl for each part of the grade that is reached. */
function pearls(mainLevel: number, subLevel: number): string {
  const { light, deep } = materials[lookOf(mainLevel)[1]];
  const pearl = (i: number) => wash(oval(22 + 19 * i, 14, 7), i < subLevel ? light : color.nightDeep);
  return (
    path(rounded(3, 2, 114, 24, 12), `fill="${css(deep)}" stroke="${css(light)}" stroke-width="2"`) + each(5, pearl)
  );
}

const STEP = { light: 0x7f97a0, dark: 0x34505c };

const pagoda = (x: number, y: number, scale: number) => at(x, y, scale, hall({ storeys: 5, width: 130 }));

export const art = pictures('ui/endlessTower', {
  sky: () => document(SCREEN.width, SCREEN.height, sky()),
  storey: (isBoss: boolean) => document(STOREY.width, STOREY.height, storey(isBoss)),
  cap: () => document(STOREY.width, CAP_HEIGHT, cap()),
  badge: (mainLevel: number) => document(160, 160, badge(mainLevel)),
  /** What the player stands on beside the tower. */
  step: () =>
    document(
      140,
      56,
      wash('M6 16Q14 40 44 46Q70 58 96 46Q126 40 134 16z', STEP.dark) +
        path(oval(70, 16, 66, 14), `fill="${css(STEP.light)}" stroke="${css(color.nightDeep)}" stroke-width="2"`),
    ),
  pearls: (mainLevel: number, subLevel: number) => document(120, 28, pearls(mainLevel, subLevel)),
  /** Where the keeper calls his people down. */
  court: () => backdrop({ mood: 'night', horizon: 760, seed: 12, shade: color.nightDeep }, pagoda(360, 780, 2.6)),
  stairs: () => place(steamerStairs),
});
