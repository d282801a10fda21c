import { all, at, cord, form, glow, line, type Part, patch } from '#art/ink/marks';
import { cat, lantern, moonLake, nightLake } from '#art/places/lanternLake';
import { each, oval } from '#art/shapes';
import { type Shades, shades } from '#art/theme';

const wood = shades(0xe8b888, 0x966450, 0x48303c);
const paper = shades(0xfffbe8, 0xf0dcb0, 0xb49078);
const straw = shades(0xfff0b0, 0xdcb060, 0x8c6238);
const gold = shades(0xfff0a8, 0xe8b040, 0x945c24);
const steel = shades(0xffffff, 0xc0d0e0, 0x64809c);
const clay = shades(0xb8e0d0, 0x4c9084, 0x1c4850);

const plain = { shade: 0 } as const;
const box = (x: number, y: number, width: number, height: number): string => `M${x} ${y}h${width}v${height}h${-width}z`;

const cushion = (cloth: Shades, half = 34): Part =>
  all(
    form(
      cloth,
      `M${-half} -16C${-half - 9}-14 ${-half - 9}-2 ${-half}-1H${half}C${half + 9}-2 ${half + 9}-14 ${half}-16z`,
      {
        shade: 4,
      },
    ),
    line('#ffe0a0', `M${-half + 4}-12H${half - 4}`, 2, 0.7),
  );

/** Who sits here looks over the fence. */
const stump = (cloth: Shades): Part =>
  all(
    form(wood, [-58, -22, 14, 50].map(x => box(x, -72, 9, 72)).join(''), plain),
    form(wood, `${box(-70, -62, 140, 8)}${box(-70, -36, 140, 8)}`, plain),
    form(straw, 'M-25-26H25L31 0H-31z', { shade: 7 }),
    form(paper, oval(0, -26, 25, 6), { ...plain, ink: 2 }),
    line('#8c6238', `${oval(0, -26, 15, 3.5)}${oval(0, -26, 6, 1.5)}`, 1.4),
    form(cloth, 'M44-62L64-60L60-36L52-42L42-34z', { ...plain, ink: 2 }),
  );

const bench = (cloth: Shades): Part =>
  all(
    form(wood, 'M-56-28H-42L-48 0H-62zM42-28H56L62 0H48z', plain),
    form(wood, box(-70, -40, 140, 13), { shade: 4 }),
    form(clay, 'M18-40C6-48 8-64 20-68V-76H34V-68C46-64 48-48 36-40z', { shade: 6 }),
    form(cloth, 'M16-82H38L34-70H20z', { ...plain, ink: 2 }),
    form(paper, 'M-36-50H-16L-20-40H-32z', { ...plain, ink: 2 }),
  );

const mat = (cloth: Shades): Part =>
  all(
    form(straw, oval(0, -5, 66, 9), plain),
    at(-8, -6, {}, cushion(cloth)),
    form(gold, 'M38-24H60L56-10H42z', { ...plain, ink: 2 }),
    line('#2a1f26', 'M49-24V-54', 3),
    line('#d8dcf4', 'M49-58C40-68 58-76 49-88C42-96 52-102 50-110', 3, 0.7),
  );

const screen = (cloth: Shades): Part =>
  all(
    form(wood, 'M-70-108L-26-100V-6L-70-2zM-26-100L24-108V-2L-26-6zM24-108L70-100V-4L24-2z', plain),
    form(paper, 'M-64-100L-32-94V-14L-64-10zM-20-94L18-100V-10L-20-14zM30-100L64-94V-12L30-10z', {
      ...plain,
      ink: 1.6,
    }),
    patch('#5c88a0', 'M-64-30L-48-56L-32-34V-14L-64-10zM-20-40L0-72L18-44V-10L-20-14zM30-30L50-58L64-40V-12L30-10z'),
    patch('#d05a40', oval(46, -76, 8)),
    at(0, 2, {}, cushion(cloth)),
  );

const underLamp = (cloth: Shades): Part =>
  all(
    cord('#8a5a48', 'M56 0V-92C56-120 4-122 0-100', 5),
    glow(0xffb850, 0, -64, 84, 0.7),
    at(0, -72, { scale: 1.7 }, lantern(0, 0)),
    cushion(cloth, 38),
  );

/** It is not quite as empty as they say. */
const emptyChair = (cloth: Shades): Part =>
  all(
    glow(0xffe2a0, 0, -60, 96, 0.6),
    form(gold, 'M-40-20L-44-96C-30-104-20-118 0-122C20-118 30-104 44-96L40-20z', { shade: 7 }),
    form(cloth, 'M-30-24L-33-86C-20-94-12-102 0-105C12-102 20-94 33-86L30-24z', plain),
    form(gold, `${box(-50, -30, 100, 13)}${box(-46, -18, 12, 18)}${box(34, -18, 12, 18)}`, plain),
    at(0, -30, { scale: 0.95 }, cat),
  );

const seats: readonly (readonly [seat: (cloth: Shades) => Part, cloth: Shades])[] = [
  [stump, shades(0xd8c49c, 0x94785a, 0x50403c)],
  [bench, shades(0xb8cce0, 0x5d7487, 0x2c3c54)],
  [mat, shades(0x98dcc0, 0x2f7a66, 0x184840)],
  [screen, shades(0x98b8f0, 0x35569a, 0x1c2c5c)],
  [underLamp, shades(0xd0a0ec, 0x6d3f94, 0x38205c)],
  [emptyChair, shades(0xf49880, 0xa82f22, 0x5c1820)],
];

/** What a grade sits on. It stands on (0, 0). */
export function seatOf(grade: number): Part {
  const [seat, cloth] = seats[grade - 1] ?? seats[0];
  return seat(cloth);
}

/** It was stuck into the board at the first debate, and stands for the argument that won. */
const sword = (x: number, turn: number): Part =>
  at(
    x,
    240,
    { turn },
    form(steel, 'M-11 0V-128H11V0z', { shade: 'M1-128H13V0H1z', ink: 2.6 }),
    line('#ffffff', 'M-6-120V-6', 3, 0.9),
    form(gold, 'M-36-140C-24-126 24-126 36-140L28-122H-28z', { ...plain, ink: 2.6 }),
    form(clay, 'M-8-138H8V-182H-8z', { ...plain, ink: 2.6 }),
    line('#fff0c0', 'M-8-150L8-156M-8-162L8-168', 3),
    form(gold, oval(0, -190, 12), { ...plain, ink: 2.6 }),
  );

/** The best seat of a season that has just begun, 490 wide and 280 high. */
export const openSeat: Part = all(
  at(-116, -146, {}, moonLake),
  form(wood, 'M228 250H262L270 290H220z', { shade: 8 }),
  sword(112, -7),
  sword(378, 7),
  at(245, 238, { scale: 1.7 }, seatOf(6)),
  form(wood, 'M44 236H446L436 258H54z', { shade: 5, ink: 3 }),
  cord('#8a5a48', 'M30-10V40M460-10V40', 4),
  at(30, 74, { scale: 1.3 }, lantern(0, 0)),
  at(460, 74, { scale: 1.3 }, lantern(0, 0)),
);

/** The better the grade, the further one sees. */
export const viewFrom = (grade: number): Part => at(-70, -256 + 16 * grade, {}, nightLake);

/** A grade's post in the lake, with a ring for each place above the water. */
export const postOf = (grade: number): Part =>
  all(
    patch('#ffb850', 'M430 176H526L500 210H456z', 0.22),
    form(wood, 'M469 138H487L491 214H465z', { shade: 6 }),
    line(
      '#f0d8b0',
      each(grade, ring => `M468 ${152 + ring * 8}H488`),
      3.5,
    ),
    form(wood, 'M396 130H560L552 143H404z', { shade: 4 }),
    at(478, 131, { scale: 0.94 }, seatOf(grade)),
    ...(grade === 5 ? [] : [cord('#8a5a48', 'M360 210V84C360 66 378 62 386 70', 4), lantern(386, 104)]),
  );
