import { pictures } from '#art/lazy';
import { hall } from '#art/scenes/halls';
import { isle } from '#art/scenes/isle';
import { pine } from '#art/scenes/life';
import { moods } from '#art/scenes/moods';
import { block, glow, lantern, line, peak, roof, solid, terrace, thing, tint, whirl, wisp } from '#art/scenes/parts';
import { at, each, onBothSides, oval, wash } from '#art/shapes';
import { css, document } from '#art/svg';

// What stands in the landscape. Each drawing has its foot at the origin.

export const mansion = () =>
  pine(-78, -2, 0.9, 0x34604a) +
  at(0, 4, 1.2, hall({ storeys: 3, width: 140, roof: css(tint.teal) })) +
  onBothSides(lantern(-78, -44) + lantern(-64, -108));

const grotto = () =>
  peak(34, 56, 128, 0x9a88b8) +
  peak(-16, 76, 164, 0x7f6ea6) +
  solid('M-52 0V-46C-52-92 36-92 36-46V0z', 0x241c40) +
  whirl(-8, -40, 34, 0xff9ec0) +
  thing('heart', 'rose', -8, -40, 32) +
  roof(-8, -80, 58, tint.red, 18) +
  lantern(-62, -78) +
  lantern(46, -78);

const leafClouds = [
  [-48, -112, 40],
  [50, -118, 42],
  [-24, -152, 40],
  [28, -158, 36],
  [0, -124, 42],
  [2, -184, 26],
];

/** Five petals each, strewn over a cloud of leaves. */
const blossoms = (x: number, y: number, reach: number) =>
  each(9, i => {
    const far = reach * Math.sqrt((i + 0.5) / 9);
    const petals = [0, 1, 2, 3, 4].map(petal => oval(2.4 * Math.cos(1.26 * petal), 2.4 * Math.sin(1.26 * petal), 1.7));
    return at(
      x + far * Math.cos(2.4 * i),
      y + 0.55 * far * Math.sin(2.4 * i),
      1,
      wash(petals.join(''), 0xfff0fa, 0.95),
    );
  });

const upliftTree = () =>
  glow(0, -126, 92, 0xd8c4ff) +
  solid('M-26 0C-6-30-12-66-40-100L-6-84 0-120 10-84 42-104C14-68 8-30 28 0z', 0x6a5470) +
  line('M-10-4C0-34-4-60-14-76M10-6C4-30 6-58 18-78', 0x9a84a4, 1.6) +
  leafClouds
    .map(
      ([x, y, r]) =>
        solid(oval(x, y, r, r * 0.58), 0xa98ad8) +
        wash(oval(x - 7, y - 8, r * 0.62, r * 0.26), 0xcdb4f0, 0.9) +
        blossoms(x, y, r * 0.9),
    )
    .join('') +
  line('M-62-96v26M-30-100v38M34-102v30M66-102v36', 0xfff0b0, 3, 'stroke-dasharray="1 8"') +
  thing('star', 'gold', 0, -140, 32);

const ancientScroll = () =>
  terrace(0, 74, 12) +
  glow(0, -82, 84, 0xffd98a) +
  solid('M-60-120Q0-108 60-120V-42Q0-30-60-42z', tint.paper) +
  onBothSides(block(-64, -32, 13, 98, tint.wood) + solid(oval(-64, -132, 9, 6), tint.gold)) +
  onBothSides(line('M-46-104v50M-35-102v34', 0x5d554a, 4, 'stroke-dasharray="4 7"')) +
  thing('yinYang', 'gold', 0, -76, 50) +
  wisp(0, -24, 0.9);

const barePlot = () =>
  solid('M-44 0C-34-20 34-20 44 0C24 8-24 8-44 0z', 0x8a6a48) +
  line('M-26-4q26-9 52 0', 0x5f4630, 2) +
  onBothSides(block(-46, 2, 6, 32, tint.wood)) +
  line('M-46-22Q0-8 46-22', tint.red, 3) +
  line('M-9-44v-9a9 9 0 0 1 18 0v9', tint.darkStone, 5) +
  block(0, -20, 32, 26, tint.gold) +
  solid(oval(0, -33, 3.5), tint.wood);

export const PLACE = { width: 200, height: 230, foot: 14 } as const;

const place = (drawing: string) =>
  document(PLACE.width, PLACE.height, at(PLACE.width / 2, PLACE.height - PLACE.foot, 1, drawing));

export const places = pictures('ui/home', {
  // Drawn smaller, so that its pine fits in.
  sydt_img_bg_jm: () => place(at(11, 0, 0.88, mansion())),
  sydt_img_bg_xydf: () => place(grotto()),
  sydt_img_bg_fss: () => place(upliftTree()),
  sydt_img_bg_hdgj: () => place(ancientScroll()),
  sydt_img_suo_dk: () => place(barePlot()),
  isle: (seed: number) => document(250, 220, isle({ x: 125, y: 14 + seed, isMirrored: seed % 2 === 1 }, moods.spring)),
});
