/*
 * Paints a wooden counter with a jade front that stands among clouds, with a bell and two parcels
 * on it. It is all fixed artwork, stacked from the sky forwards. Bell and parcels are drawn
 * upwards from their own zero line and set at 1086, just below the board's upper edge at 1084, so
 * they must follow the board in the list and move with it. The last cloud hides the lower edge of
 * the jade.
 */
import { fade, shine } from '../grounds/parts';
import { all, at, cord, form, line, type Part, patch } from '../ink/marks';
import { fluffy } from '../ink/wear';
import { each, oval } from '../shapes';
import { gold, shades } from '../theme';

const white = shades(0xffffff, 0xf4fcf4, 0xa8dcd4);
/**
 * The darkest tone is written out again as a string for the scrolls on the front, so the two
 * change together.
 */
const jade = shades(0xd8f8e0, 0x74c4a8, 0x2c7c7c);
const wood = shades(0xffd8a0, 0xc88850, 0x744838);

/** Ring for service. The spider has not heard it yet, nor have her ancestors. */
const bell: Part = at(
  490,
  1086,
  { scale: 0.8 },
  form(wood, 'M-52-6H52V4H-52z', { shade: 0, ink: 2.4 }),
  form(gold, 'M-40-6C-40-46 40-46 40-6z', { shade: 8, ink: 2.8 }),
  form(gold, 'M-6-36V-44H6V-36zM-12-44H12V-50H-12z', { shade: 0, ink: 2.4 }),
  line(
    '#ffffff',
    'M8-50L92-6M16-46C22-34 20-20 40-6M40-34C42-24 48-14 62-6M66-20C66-14 70-10 78-6M24-42L46-6M40-34L62-6',
    1.8,
    0.95,
  ),
  patch('#2a1f26', oval(58, -16, 4.5)),
  line('#2a1f26', 'M50-22L66-10M50-12L66-20M52-26L64-6', 1.8),
);

/**
 * The blue parcel begins at -44, exactly where the red one ends, so a new height for the lower one
 * has to be carried over to the upper one and its cord. Both cords follow their parcel in the
 * list, or the parcel would cover them.
 */
const parcels: Part = at(
  580,
  1086,
  { scale: 0.6 },
  form(shades(0xf8b8a0, 0xd85850, 0x802838), 'M-46-44H30V0H-46z', { shade: 8 }),
  cord('#f0c860', 'M-8-44V0M-46-22H30', 5),
  form(shades(0xb8e0f8, 0x5094c8, 0x245078), 'M-24-76H40V-44H-24z', { shade: 6 }),
  cord('#f0c860', 'M8-76V-44', 5),
);

/** Heaven's counter, on a cloud, on a bright forenoon. */
export const heavenCounter: Part = all(
  fade('air', [0xfff4d8, 0xf0f8e0, 0xb8ecdc, 0x84d4cc, 0x6cc4c0]),
  shine('bright', 0xffffff, 360, 900, 420, 420, 0.7),
  form(white, fluffy('-20,240 60,214 150,232 140,270 40,286 -20,280', 44), { shade: 0, ink: 2 }),
  form(white, fluffy('600,420 690,396 740,420 740,470 640,476', 44), { shade: 0, ink: 2 }),
  form(white, fluffy('-20,720 50,700 90,730 60,764 -20,770', 40), { shade: 0, ink: 2 }),
  form(jade, 'M-10 1094H730V1290H-10z', {
    shade: 0,
    ink: 3,
    folds: each(6, index => `M${100 + index * 110} 1106V1286`),
  }),
  line(
    '#2c7c7c',
    each(6, index => `M${66 + index * 110} 1216c-8-24 26-28 26-6c0 14-18 12-16 2`),
    4,
    0.6,
  ),
  form(wood, 'M-10 1084H730V1108H-10z', { shade: 0, ink: 3 }),
  bell,
  parcels,
  form(
    white,
    fluffy('-20,1290 60,1262 170,1284 260,1264 360,1286 470,1262 560,1284 650,1264 740,1286 740,1420 -20,1420', 60),
    { shade: 0, ink: 2.4 },
  ),
);
