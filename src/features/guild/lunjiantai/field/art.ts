import { chances } from '#art/chance';
import { pictures } from '#art/lazy';
import { at, onBothSides, oval, plaque, turned, wash } from '#art/shapes';
import { document, linear, path } from '#art/svg';
import { color } from '#art/theme';
import { chain, darker, lighter, line, peak, pennant, solid, sword, tint, wisp } from '#ui/main/art/doors/parts';
import { type SideName, scoreColor, sideColor } from '../../duel/art';
import { FIELD } from './places';

export const FLOOR = { width: 560, height: 1340 };
/** The floor is looked at from near by, so it is drawn larger than it lies. */
const FLOOR_DETAIL = 1.5;

/** Keeps the field's names from showing through what is written above it. */
export const PLATE = { kind: 'box', radius: 12, fill: color.night } as const;

export const ARROW = { width: 12, gap: 47 };
const ARROW_DETAIL = 2;

const SLATE = 0x66748a;
const SLAB = { width: 62, height: 32.5 };

/** The sea of clouds round the platform, with peaks that rise from it. */
function clouds() {
  const { width, height } = FIELD;
  const chance = chances(35);
  const beside = (index: number) => (index % 2 === 0 ? 0 : width - 170) + 170 * chance();
  const scatter = (count: number, draw: (x: number, y: number) => string) =>
    Array.from({ length: count }, (_, index) => draw(beside(index), (height * (index + chance())) / count)).join('');
  const sky = `<defs>${linear('sky', [0x8d86a6, 0xa9bfd6, 0x6d93b8])}</defs>`;
  const crags = scatter(14, (x, y) => at(x, y, 1, peak(0, 60, 90 + 70 * chance(), 0x566a86) + wisp(0, 0, 2.6)));
  const chains = [380, 880, 1380].map(y => chain(`M210 ${y}Q100 ${y + 60} 0 ${y - 20}`)).join('');
  const sea = path(`M0 0H${width}V${height}H0z`, 'fill="url(#sky)"');
  const mist = scatter(30, (x, y) => wisp(x, y, 1 + chance()));
  return document(width, height, sky + sea + crags + onBothSides(chains, width) + mist);
}

function slabs(): string {
  const chance = chances(7);
  const [columns, rows] = [8, 39];
  return Array.from({ length: columns * rows }, (_, index) => {
    const x = (index % columns) * SLAB.width - (columns * SLAB.width) / 2;
    const y = Math.floor(index / columns) * SLAB.height - (rows * SLAB.height) / 2;
    return wash(
      `M${x + 0.6} ${y + 0.6}h${SLAB.width - 1.2}v${SLAB.height - 1.2}H${x + 0.6}z`,
      color.white,
      0.05 + 0.09 * chance(),
    );
  }).join('');
}

/** Slate that is red at the far end and blue at the near one, with a ring of swords where they meet. */
function floor() {
  const { width, height } = FLOOR;
  const [left, top] = [-width / 2, -height / 2];
  const dyes = [darker(sideColor.right, 0.4), darker(SLATE, 0.15), darker(sideColor.left, 0.4)];
  const inner = plaque(left + 24, top + 24, width - 48, height - 48, 20);
  const swords = Array.from({ length: 12 }, (_, index) => turned(0, 0, 30 * index, at(0, -22, 0.5, sword(62))));
  const ring = line(oval(0, 0, 74), color.goldLight, 1.5) + line(oval(0, 0, 80), color.gold, 3) + swords.join('');
  const flags = Array.from({ length: 10 }, (_, index) =>
    pennant(left + 12, top + 90 + 132 * index, 52, index < 5 ? sideColor.right : sideColor.left),
  );
  const body =
    `<defs>${linear('dyes', dyes)}</defs>${solid(plaque(left + 2, top + 2, width - 4, height - 4, 26), tint.stone)}` +
    `${path(inner, 'fill="url(#dyes)"')}${slabs()}${line(inner, color.goldDeep, 3)}` +
    `<g opacity=".55">${onBothSides(line(`M${left + 26} 0H-84`, color.goldLight, 2.5)) + ring}</g>` +
    onBothSides(flags.join(''));
  const [across, down] = [width * FLOOR_DETAIL, height * FLOOR_DETAIL];
  return document(across, down, at(across / 2, down / 2, FLOOR_DETAIL, body));
}

const seat = (side: SideName) =>
  document(
    150,
    56,
    wash(oval(75, 28, 72, 25), color.nightDeep, 0.45) +
      line(oval(75, 28, 72, 25), lighter(sideColor[side], 0.35), 2.5) +
      line(oval(75, 28, 56, 18), lighter(sideColor[side], 0.35), 1.5, 'stroke-dasharray="10 7"'),
  );

/** So many above each other, pointing up. */
function arrows(side: SideName, count: number) {
  const { width, gap } = ARROW;
  const arrow = (index: number) =>
    at(width / 2, gap * (index + 0.5), 1, wash('M0-5L4 4 0 2-4 4z', scoreColor[side], 0.62));
  const column = Array.from({ length: count }, (_, index) => arrow(index)).join('');
  return document(width * ARROW_DETAIL, gap * count * ARROW_DETAIL, at(0, 0, ARROW_DETAIL, column));
}

export const fieldArt = pictures('ui/lunjiantai/field', {
  clouds,
  floor,
  seat,
  arrows,
  groove: () => document(8, 8, wash('M0 0h8v8H0z', color.nightDeep)),
  trail: (side: SideName) => document(8, 8, wash('M2 0h4v8H2z', lighter(sideColor[side], 0.25), 0.22)),
  chosen: () =>
    document(
      190,
      76,
      wash(oval(95, 38, 90, 33), color.goldLight, 0.4) + line(oval(95, 38, 90, 33), color.goldLight, 6),
    ),
});
