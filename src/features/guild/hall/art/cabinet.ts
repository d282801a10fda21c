import { all, at, cord, form, line, type Part, patch } from '#art/ink/marks';
import { pictures } from '#art/lazy';
import { glimpse } from '#art/places/Place';
import { each, oval } from '#art/shapes';
import { gold, shades } from '#art/theme';

// The cabinet of the guild's medals: three niches in a row, each with a paper below it.

export const CABINET = { width: 600, height: 706, columns: 3, cell: 192, rowHeight: 338, top: 22 } as const;
export const NICHE = 158;

const wood = shades(0xe8a070, 0xa8583c, 0x5c2830);
const board = shades(0xffc890, 0xc87c50, 0x743c38);
const velvet = shades(0x7c3458, 0x4c1c40, 0x280c2c);
const paper = shades(0xfffcf0, 0xf8ecd4, 0xe4d0ac);
const ink = shades(0x94a8c8, 0x4c6494, 0x283858);

const cells = Array.from({ length: 6 }, (_, index) => [
  12 + (index % CABINET.columns) * CABINET.cell,
  CABINET.top + Math.floor(index / CABINET.columns) * CABINET.rowHeight,
]);
const inEach = (one: (x: number, y: number) => string) => cells.map(([x, y]) => one(x, y)).join('');

const cabinet: Part = all(
  form(wood, 'M4 18H596V690H4z', { shade: 0, ink: 3 }),
  line(
    '#7c3c30',
    each(5, index => `M${60 + index * 120} 24V686`),
    2,
    0.5,
  ),
  form(
    velvet,
    inEach((x, y) => `M${x + 6} ${y + NICHE}V${y + 40}q0-28 28-28h124q28 0 28 28V${y + NICHE}z`),
    { shade: 0, ink: 2.6 },
  ),
  patch(
    '#ffb0a0',
    inEach((x, y) => `M${x + 96} ${y + 14}L${x + 164} ${y + NICHE}H${x + 28}z`),
    0.1,
  ),
  form(
    paper,
    inEach((x, y) => `M${x + 8} ${y + 176}H${x + 184}V${y + 328}H${x + 8}z`),
    { shade: 0, ink: 2 },
  ),
  form(
    board,
    inEach((x, y) => `M${x - 2} ${y + NICHE - 2}H${x + 194}V${y + NICHE + 14}H${x - 2}z`),
    { shade: 0, ink: 2.4 },
  ),
  form(board, 'M-2 24V8L12 0H588L602 8V24zM-2 706V686H602V706z', { shade: 0, ink: 3 }),
);

/** Who has done how much, with the brush still in it. */
const ledger: Part = all(
  patch('#14081c', oval(0, 50, 74, 10), 0.5),
  form(ink, '-70,44! -74,-34! -8,-24 0,-18 8,-24 74,-34! 70,44! 10,50 0,54 -10,50', { shade: 0, ink: 2.6 }),
  form(paper, 'M0 46C-14 34-44 34-64 38V-36C-44-42-14-38 0-26C14-38 44-42 64-36V38C44 34 14 34 0 46z', {
    shade: 0,
    ink: 2.4,
    folds: 'M0-26V46',
  }),
  line(
    '#5c4a48',
    each(4, index => `M${-52 + index * 12} ${-26 + index * 2}v${44 - (index % 2) * 12}`),
    4,
    0.75,
  ),
  line('#b8432f', 'M14-22V20', 4),
  line('#5c4a48', 'M28-26V12M40-28V20', 4, 0.75),
  at(
    58,
    8,
    { turn: 28 },
    cord('#c88c54', 'M0-50V14', 5),
    form(shades(0x5c4a54, 0x2a1f26, 0x14101a), '-5,14! 0,34! 5,14!', { shade: 0, ink: 1.6 }),
  ),
  form(gold, oval(0, -20, 5), { shade: 0, ink: 2 }),
);

export const cabinetArt = pictures('ui/faction', {
  cabinet: () => glimpse(cabinet, { left: -6, top: -6, width: CABINET.width + 12, height: CABINET.height + 12 }),
  ledger: () => glimpse(ledger, { left: -90, top: -68, width: 180, height: 136 }),
});
