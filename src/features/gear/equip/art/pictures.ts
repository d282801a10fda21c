import { chances } from '#art/chance';
import { emboss, type Material, materials } from '#art/emboss';
import type { GlyphName } from '#art/glyphs';
import { pictures } from '#art/lazy';
import { distance, full } from '#art/scenes/distance';
import { isle } from '#art/scenes/isle';
import { pine } from '#art/scenes/life';
import { moods } from '#art/scenes/moods';
import { at, onBothSides, oval, rounded, turned, wash } from '#art/shapes';
import { css, document, linear, mix, path, radial } from '#art/svg';

const SCREEN = { width: 720, height: 1280 };
/** The furnace is drawn about its middle, and wider than a phone. */
const HEARTH = { width: 720, height: 460 };

const SOOT = 0x1b1413;
const BRICK = 0x4a332b;
const TIMBER = 0x2c1c14;
const FLAME = 0xff8420;

const edged = (d: string, fill: string) =>
  path(d, `fill="${fill}" stroke="${css(SOOT)}" stroke-width="3" stroke-linejoin="round"`);

function bricks(): string {
  const chance = chances(16);
  const [width, height, perRow] = [120, 62, 7];
  return Array.from({ length: perRow * 14 }, (_, index) => {
    const row = Math.floor(index / perRow);
    const x = (index % perRow) * width - ((row % 2) * width) / 2;
    return wash(rounded(x + 3, row * height + 3, width - 6, height - 6, 5), mix(SOOT, BRICK, 0.45 + 0.4 * chance()));
  }).join('');
}

function wall(): string {
  const { width, height } = SCREEN;
  const gloom = radial(
    'gloom',
    [
      [FLAME, 0.3],
      [SOOT, 0.25],
      [SOOT, 0.9],
    ],
    'cy=".33" r=".62"',
  );
  const frame = onBothSides(wash('M22 0h34v1280H22z', TIMBER) + wash('M56 250V170h90z', TIMBER), width);
  const beam = wash(`M0 140h${width}v34H0z`, TIMBER);
  return `<defs>${gloom}</defs>${wash(`M0 0h${width}v${height}H0z`, SOOT)}${bricks()}${frame}${beam}${full(width, height, 'gloom')}`;
}

/** Wedges of stone round a mouth of fire. */
function furnace(): string {
  const wedge = (index: number) =>
    turned(
      0,
      -10,
      15 * index - 120,
      edged('M-17-138h34l5-40h-44z', css(mix(BRICK, 0xa5714c, 0.35 + 0.2 * (index % 2)))),
    );
  const tongue = (x: number, scale: number) =>
    at(x, 100, scale, path('M-30 0C-52-50-8-70-12-130C20-96 14-76 26-92C50-50 44-24 30 0z', 'fill="url(#tongue)"'));
  return (
    edged('M-190 170L-168 60H168L190 170z', css(mix(SOOT, BRICK, 0.8))) +
    path(oval(0, -10, 142), 'fill="url(#mouth)"') +
    [-84, 84, -42, 42].map(x => tongue(x * 1.05, Math.abs(x) > 50 ? 0.9 : 1.35)).join('') +
    Array.from({ length: 17 }, (_, index) => wedge(index)).join('')
  );
}

const anvil = (): string =>
  edged('M-84 132h168l10 70h-188z', 'url(#stump)') +
  edged(
    'M-176 46H128V72C84 76 54 86 52 104C54 118 76 124 96 136H-96C-76 124-54 118-52 104C-54 88-84 82-104 78C-140 72-164 60-176 46z',
    'url(#iron)',
  ) +
  wash('M-168 48H126v7H-158z', 0xffc98a, 0.8);

const thing = (glyph: GlyphName, material: Material, x: number, y: number, scale: number) =>
  at(x - 50 * scale, y - 50 * scale, scale, emboss(glyph, materials[material], glyph, 5));

/** What waits on the wall and on the floor, in the half dark. */
const tools = (): string =>
  `<g opacity=".6">${
    thing('glaive', 'ink', -262, -120, 1.1) +
    thing('broadsword', 'ink', 262, -120, 1.1) +
    thing('jar', 'wood', -250, 128, 1.15) +
    thing('hammer', 'ink', 236, 140, 0.8) +
    thing('ore', 'ink', 290, 152, 0.6)
  }</g>`;

function hearth(): string {
  const { width, height } = HEARTH;
  const gradients =
    radial('mouth', [0xffe9a0, FLAME, 0x9c1f0c, 0x2a0c08], 'cy=".72" r=".75"') +
    linear('tongue', [
      [0xffc632, 0.5],
      [0xfff2a8, 0.9],
    ]) +
    linear('iron', [0x8b8f96, 0x454a52, 0x25282e]) +
    linear('stump', [0x6b4526, TIMBER]) +
    linear('floor', [0x3a2a22, SOOT]);
  const floor = path(`M${-width / 2} 168h${width}v${height}h${-width}z`, 'fill="url(#floor)"');
  return `<defs>${gradients}</defs>${at(width / 2, height / 2, 1, floor + furnace() + tools() + anvil())}`;
}

const HORIZON = 700;
const ROCK = { width: 420, height: 300 };

export const art = pictures('ui/equip', {
  wall: () => document(SCREEN.width, SCREEN.height, wall()),
  /** Furnace and anvil; a piece that is worked on hovers in the middle. */
  hearth: () => document(HEARTH.width, HEARTH.height, hearth()),
  /** The sky under which a role's weapon wakes, and the rock that it hovers over. */
  night: () => document(SCREEN.width, SCREEN.height, distance('night', SCREEN.width, SCREEN.height, HORIZON, 5)),
  rock: () => document(ROCK.width, ROCK.height, isle({ x: 210, y: 90, scale: 1.3 }, moods.night) + pine(330, 88, 0.7)),
});
