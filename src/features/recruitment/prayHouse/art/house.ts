import { lanternLine } from '#art/scenes/lanterns';
import { at, onBothSides, oval, wash } from '#art/shapes';
import { css, path, radial } from '#art/svg';
import { color } from '#art/theme';

const TILES = 0x2c4f5c;
const WOOD = 0x8f2f22;
const LAMPLIGHT = 0xffd98a;

const outline = (fill: number) => `fill="${css(fill)}" stroke="${css(color.nightDeep)}" stroke-width="2"`;
const times = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, i) => draw(i)).join('');

/** Eaves at y = 0 that reach so far to each side, with a bell at each tip. */
function roof(reach: number, ridge: number, height: number): string {
  const half = `M0 4H${reach - 50}Q${reach - 10} 2 ${reach}-24Q${ridge + 20}-14 ${ridge} ${-height}H0`;
  const ribs = times(8, i => `M${(ridge * (i + 0.5)) / 8} ${-height + 3}L${((reach - 34) * (i + 0.5)) / 8} 0`);
  return onBothSides(
    path(half, outline(TILES)) +
      path(ribs, 'stroke="#fff" stroke-opacity=".16" stroke-width="3"') +
      path(
        `M0 4H${reach - 50}Q${reach - 10} 2 ${reach}-24v22`,
        `fill="none" stroke="${css(color.gold)}" stroke-width="3"`,
      ) +
      wash(`M${reach - 6} 10q0-13 6-13t6 13z`, color.goldLight),
  );
}

/** Lit lattices between red columns, on a floor at y = 0. */
function storey(bays: number, bayWidth: number, height: number): string {
  const left = (-bays * bayWidth) / 2;
  const lattice =
    times(bays * 4, i => `M${left + (i * bayWidth) / 4} 0V${-height}`) +
    times(4, i => `M${left} ${(-height * (i + 1)) / 5}H${-left}`);
  return (
    wash(`M${left} 0V${-height}H${-left}V0z`, LAMPLIGHT) +
    path(lattice, `stroke="${css(color.goldDeep)}" stroke-width="1.5"`) +
    wash(`M${left} 0v-18H${-left}V0zM${left} ${-height}v16H${-left}v-16z`, color.cinnabarDeep) +
    times(bays + 1, i => path(`M${left + i * bayWidth - 5} 0V${-height}h10V0z`, outline(WOOD)))
  );
}

const doorway =
  `<defs>${radial('inside', [color.paper, LAMPLIGHT, 0xd9843c])}</defs>` +
  path(oval(0, -48, 42), `fill="url(#inside)" stroke="${css(WOOD)}" stroke-width="7"`) +
  wash(
    'M0-72C12-58 12-44 0-34C-12-44-12-58 0-72zM0-32C8-48 20-52 29-52C27-38 16-30 0-32C-16-30-27-38-29-52C-20-52-8-48 0-32z',
    color.cinnabar,
  );

const terrace = times(3, i =>
  path(`M${-180 - 22 * i} ${12 * i}h${360 + 44 * i}v12h${-360 - 44 * i}z`, outline(0xb9ab92 - 0x141414 * i)),
);

/** The house of three roofs. The floor of its hall lies at (0, 0); it is 480 wide and 390 high. */
export const house =
  at(0, -262, 1, storey(3, 36, 52)) +
  at(0, -312, 1, roof(112, 14, 56)) +
  wash(`${oval(0, -374, 11)}${oval(0, -390, 7)}`, color.gold) +
  at(0, -156, 1, storey(5, 40, 70)) +
  at(0, -224, 1, roof(166, 60, 42)) +
  storey(5, 62, 112) +
  doorway +
  at(-170, -112, 1, lanternLine(100, 0, 0, 1, 0.7)) +
  at(70, -112, 1, lanternLine(100, 0, 0, 1, 0.7)) +
  at(0, -112, 1, roof(232, 108, 48)) +
  terrace;
