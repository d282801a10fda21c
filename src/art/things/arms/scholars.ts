import { all, at, cord, line, patch } from '../../ink/marks';
import { oval } from '../../shapes';
import { shades } from '../../theme';
import {
  blossom,
  disc,
  gold,
  ivory,
  jade,
  paper,
  red,
  rose,
  smoke,
  solid,
  steel,
  straw,
  type Things,
  tassel,
  teal,
  wood,
} from '../parts';

// Weapons that belong to one hero each: those of the scholars.

const ink = shades(0x8a8498, 0x35303f, 0x141118);
const cover = shades(0x9ac4f0, 0x3c6cb0, 0x1c3a70);
const tiles = shades(0x9ab4dc, 0x4a66a0, 0x253864);
const shaft = shades(0xd8a070, 0x96602f, 0x54341a);

export const scholars = {
  /** The last stone of a game. A minister asks every year for one move back. */
  thirdMove: all(
    solid(wood, 'M4 64V74L56 106L108 74V64z', { shade: 0 }),
    solid(straw, 'M56 34L108 64L56 96L4 64z', { shade: 0 }),
    line('#8c6128', 'M21 54L73 85M38 44L90 75M91 54L39 85M74 44L22 75', 2.2),
    disc(ivory, 24, 62, 11, 7, { shade: 3 }),
    disc(ivory, 89, 66, 11, 7, { shade: 3 }),
    patch('#6a4a20', oval(56, 68, 24, 12), 0.6),
    disc(ink, 56, 40, 30, 22, { shade: 8 }),
    line('#ffffff', 'M36 34Q42 24 56 22', 4),
  ),

  /** A ruler that is used before speaking, and always leaves three tenths. */
  threeTenthsLeft: all(
    at(
      50,
      60,
      { turn: 16 },
      tassel(0, 42, 18, red, -16),
      solid(jade, 'M-13-36H13V42H-13z', { shade: 5, on: patch('#ffffff', 'M-20-40H20V-12H-20z', 0.85) }),
      line('#16705a', 'M-12-28H0M-12-20H0M-12-12H12M-12-4H0M-12 4H0M-12 12H0M-12 20H0M-12 28H0', 2.6),
    ),
    solid(tiles, 'M16 2C40 18 76 24 110 14V32C74 42 34 34 8 14z', {
      shade: 5,
      folds: 'M34 14L28 24M54 20L50 31M76 22L74 34M94 19L94 32',
    }),
    at(24, 40, {}, solid(teal, 'M0-10C3-5 7-2 7 3C7 10-7 10-7 3C-7-2-3-5 0-10z', { ink: 2, shade: 0 })),
  ),

  /** It spoilt a funeral speech once. The man lived to be ninety-six. */
  onceSpoilt: all(
    at(
      62,
      48,
      { turn: 40 },
      solid(shaft, 'M-5-54H5V8H-5z', { shade: 3 }),
      disc(red, 0, -56, 6, 5),
      solid(gold, 'M-8 4H8V15H-8z', { shade: 3 }),
      solid(ivory, 'M-8 15H8C16 28 10 44 0 60C-10 44-16 28-8 15z', {
        shade: 4,
        on: patch('#2a1f26', 'M-20 34Q0 26 20 34V70H-20z'),
      }),
    ),
    solid(paper, 'M66 74L80 66L92 72L104 80L102 94L92 104L76 106L64 98L60 86z', {
      shade: 5,
      folds: 'M66 76L80 84L92 72M80 84L76 104M80 84L102 92',
    }),
    line('#2a1f26', 'M70 92Q78 88 84 96', 3.4),
  ),

  /** Round its handle goes the first bandage that she sewed. */
  bandagedHoe: all(
    at(
      54,
      58,
      { turn: 38 },
      solid(shaft, 'M-5-46H5V56H-5z', { shade: 3 }),
      solid(steel, 'M5-50C-16-54-38-46-50-22C-36-30-18-32 5-30z', { shade: 5 }),
      solid(ivory, 'M-8-2L8-6V18L-8 22z', { shade: 3, folds: 'M-7 6L7 2M-7 14L7 10' }),
      solid(ivory, 'M6 14L28 18L22 24L26 31L5 21z', { shade: 2 }),
    ),
    blossom(24, 72, 9, rose),
    blossom(40, 92, 6, rose),
  ),

  /** It has stopped arrows, a fire, and a hundred years of gossip. Its reminders charge no interest. */
  loansBook: all(
    ...[30, 46, 62].map((y, index) =>
      solid([red, gold, jade][index], `M84 ${y}H104V${y + 9}H84z`, { shade: 0, ink: 2 }),
    ),
    solid(paper, 'M76 16L92 26V102L76 94zM16 92H78L92 102H32z', { shade: 0, folds: 'M82 24V96M87 27V98M26 97H82' }),
    solid(cover, 'M16 14H78V94H16z', { shade: 8 }),
    solid(ivory, 'M48 22H68V62H48z', { shade: 0, ink: 2 }),
    line('#d6e8ff', 'M26 14V94M26 28H16M26 46H16M26 64H16M26 82H16', 2.6),
    patch('#2a1f26', 'M14 96V76L22 80L26 88L36 84L40 96z'),
    smoke('M12 72Q4 64 12 56', 3.4),
    cord('#c98a4c', 'M46 46L92 8', 4),
    solid(red, 'M82 6L94-2L108 4L98 18L90 18z', { shade: 2, ink: 2.2 }),
  ),

  /** Three times it was stopped halfway. The butterfly lives. */
  heldBackHalberd: all(
    at(
      62,
      62,
      { turn: -36 },
      solid(red, 'M-5-34H5V56H-5z', { shade: 3 }),
      solid(gold, 'M-8-32H8V-24H-8zM-8-8H8V0H-8z', { shade: 2, ink: 2.2 }),
      solid(steel, 'M-7-34L0-70L7-34z', { shade: 3 }),
      solid(
        steel,
        'M8-30L22-28C24-36 30-44 36-48C42-34 42-22 40-14L34-16L39-8C38 2 34 8 30 14C26 6 22 2 20-4L8-4V-12L20-12V-22L8-22z',
        { shade: 4 },
      ),
    ),
    at(
      88,
      26,
      { turn: 14 },
      solid(gold, 'M0 0C-4-18-20-20-20-8C-20 0-10 4 0 2C-8 8-10 16-4 17C0 16 1 8 0 2z', { shade: 0, ink: 2.2 }),
      solid(gold, 'M0 0C4-18 20-20 20-8C20 0 10 4 0 2C8 8 10 16 4 17C0 16-1 8 0 2z', { shade: 0, ink: 2.2 }),
      line('#2a1f26', 'M0-6V12M0-6L-5-14M0-6L5-14', 2.6),
    ),
  ),
} satisfies Things;
