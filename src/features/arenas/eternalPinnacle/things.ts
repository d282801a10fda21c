import { crimson, puddle } from '#art/grounds/parts';
import { all, at, cord, form, line, type Part, patch } from '#art/ink/marks';
import { each } from '#art/shapes';
import { gold, type Shades, shades } from '#art/theme';

const wood = shades(0xe4a46c, 0x9c5c3c, 0x54302c);
const planks = shades(0xf0c890, 0xb88454, 0x74482c);
const paper = shades(0xfffaf0, 0xf4e2c0, 0xc8a878);
const cane = shades(0xdcec98, 0x94b854, 0x50783c);
const azure = shades(0x8cb4e8, 0x38589c, 0x1c2c5c);

const scallops = each(6, () => 'q-22 22-44 0');

/** The keeper has gone down the mountain for his goods, and has taken the key. */
export const closedStall: Part = all(
  patch('#14080c', puddle(0, 4, 170), 0.45),
  form(wood, 'M-118-40V-190H-104V-40zM104-40V-190H118V-40z', { shade: 0, ink: 3 }),
  form(planks, 'M-104-60V-186H104V-60z', {
    shade: 0,
    ink: 3,
    folds: 'M-69-186V-60M-35-186V-60M0-186V-60M35-186V-60M69-186V-60',
  }),
  line('#54302c', 'M-104-150H104M-104-92H104', 7),
  form(wood, 'M-130-64H130V-48H122V2H-122V-48H-130z', { shade: 12, ink: 3, folds: 'M-60-46V0M0-46V0M60-46V0' }),
  form(paper, `M-132-184L-112-232H112L132-184${scallops}z`, { shade: 0, ink: 3 }),
  patch(
    '#c8443c',
    each(3, index => `M${-132 + index * 88} -184L${-112 + index * 75} -232h37l7 48q-22 22-44 0z`),
  ),
  line('#fff0c8', 'M-110-230H110', 3, 0.8),
  at(
    0,
    -112,
    {},
    cord('#c8ccd4', 'M-12-2V-14C-12-32 12-32 12-14V-2', 6),
    form(gold, 'M-20-4H20V26H-20z', { shade: 5, ink: 2.6 }),
    patch('#54302c', 'M-4 6a4 4 0 1 1 8 0L6 18H-6z'),
  ),
);

/** Nobody has drawn from it yet. */
export const lots: Part = all(
  patch('#14080c', puddle(0, 2, 90), 0.45),
  ...[-26, -12, 0, 14, 28].map((turn, index) =>
    at(
      turn * 0.9,
      -90,
      { turn: turn * 0.5 },
      form(planks, `M-7 20V${-74 + ((index * 17) % 24)}h14V20z`, { shade: 0, ink: 2.6 }),
      patch('#c8443c', `M-7 ${-74 + ((index * 17) % 24)}h14v18h-14z`),
    ),
  ),
  form(cane, 'M-40 0L-46-112H46L40 0z', { shade: 12, ink: 3, folds: 'M-44-76H44M-42-34H42' }),
  form(crimson, 'M-26-84H26V-28H-26z', { shade: 0, ink: 2.4, hem: true, hemWidth: 4 }),
  line('#fff0c8', 'M-12-70H12M0-70V-42M-12-56H12M-14-42H14', 4),
);

const cloths: readonly Shades[] = [crimson, azure];

/** Hangs where a player's own will. `team` is 0 for the red side. */
export const blankBanner = (team: number): Part =>
  all(
    form(cloths[team], 'M-36-34H36V26L0 42L-36 26z', { shade: 8, ink: 2.6, hem: true, hemWidth: 5 }),
    form(gold, 'M-44-42H44V-33H-44z', { shade: 0, ink: 2.2 }),
  );
