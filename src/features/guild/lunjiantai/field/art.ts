import { at } from '#art/ink/marks';
import { pictures } from '#art/lazy';
import { glimpse } from '#art/places/Place';
import { darker, lighter, line, solid } from '#art/scenes/parts';
import { each, oval, at as placed, wash } from '#art/shapes';
import { document } from '#art/svg';
import { color } from '#art/theme';
import { type SideName, scoreColor, sideColor } from '../../duel/art';
import { FIELD } from './places';
import { terraces, valley } from './terraces';

export const FLOOR = { width: 560, height: 1420 };
/** The floor is looked at from near by, so it is drawn larger than it lies. */
const FLOOR_DETAIL = 1.5;

/** Keeps the field's names from showing through what is written above it. */
export const PLATE = { kind: 'box', radius: 12, fill: color.night } as const;

export const ARROW = { width: 12, gap: 47 };
const ARROW_DETAIL = 2;

/** A cushion of the side's colour on a stone. */
function seat(side: SideName) {
  const dye = sideColor[side];
  return document(
    150,
    56,
    wash(oval(75, 32, 74, 23), color.nightDeep, 0.4) +
      solid(oval(75, 29, 68, 21), darker(dye, 0.45)) +
      solid(oval(75, 25, 68, 21), lighter(dye, 0.15)) +
      line(oval(75, 25, 56, 16), color.goldLight, 2.2) +
      wash(oval(75, 25, 46, 12.5), darker(dye, 0.35), 0.6),
  );
}

/** A column of arrows that point up. */
function arrows(side: SideName, count: number) {
  const { width, gap } = ARROW;
  const arrow = (index: number) =>
    placed(width / 2, gap * (index + 0.5), 1, wash('M0-6L5 5 0 2-5 5z', scoreColor[side]));
  const column = each(count, arrow);
  return document(width * ARROW_DETAIL, gap * count * ARROW_DETAIL, placed(0, 0, ARROW_DETAIL, column));
}

export const fieldArt = pictures('ui/lunjiantai/field', {
  valley: () => glimpse(valley(FIELD), { left: 0, top: 0, ...FIELD }),
  terraces: () => {
    const [width, height] = [FLOOR.width * FLOOR_DETAIL, FLOOR.height * FLOOR_DETAIL];
    return glimpse(at(0, 0, { scale: FLOOR_DETAIL }, terraces), { left: -width / 2, top: -height / 2, width, height });
  },
  seat,
  arrows,
  groove: () => document(8, 8, wash('M0 0h8v8H0z', color.nightDeep)),
  trail: (side: SideName, isOwn: boolean) =>
    document(8, 8, wash(isOwn ? 'M2 0h4v8H2z' : 'M3 0h2v8H3z', lighter(sideColor[side], 0.35), isOwn ? 0.5 : 0.08)),
  chosen: () =>
    document(
      190,
      76,
      wash(oval(95, 38, 90, 33), color.goldLight, 0.4) + line(oval(95, 38, 90, 33), color.goldLight, 6),
    ),
});
