/*
 * Paints a shelf of helmets before a brick wall, the middle one inhabited. The parts are listed
 * from back to front: wall, floor, sunbeams, shelf, then what stands on it. The top of the shelf
 * lies at y = 186, and all three helmets are placed with that same y, so they have to move
 * together.
 */
import { fade, shine } from '../grounds/parts';
import { all, at, form, line, type Part, patch } from '../ink/marks';
import { each, oval } from '../shapes';
import { shades } from '../theme';

const steel = shades(0xf4f8fc, 0x94a8bc, 0x44587c);
const wood = shades(0xd8b090, 0x7c5c58, 0x40304c);
const plume = shades(0xf89078, 0xd03c40, 0x741c34);
const fur = shades(0xfff4e4, 0xc8a890, 0x7c5c60);

/**
 * The origin is the middle of the lower rim, so `y` is the surface it stands on; at size 0.56 the
 * steel rises 80 * 0.56, about 45. The outline leaves a gap from -22 to 22. `tenant` paints a dark
 * patch 2 wider on each side and the animal first, then this helmet, so both show only through the
 * gap.
 */
const helmet = (x: number, y: number, size: number): Part =>
  at(
    x,
    y,
    { scale: size },
    form(plume, '0,-74! -8,-100 12,-110 30,-100! 16,-94 8,-74!', { shade: 0, ink: 2.4 }),
    form(steel, 'M-40 0C-48-52-28-80 0-80C28-80 48-52 40 0H22V-30H-22V0z', {
      shade: 9,
      ink: 2.8,
      hem: 'M-44-34H44',
      hemWidth: 6,
    }),
  );

/** A front door, a roof of steel, and rain never. */
const tenant: Part = at(
  380,
  186,
  {},
  patch('#2c1c30', 'M-24 0V-32H24V0z'),
  shine('home', 0xffc860, 0, -14, 26, 22, 0.9),
  form(fur, '-15,0! -16,-14 -8,-24 8,-24 16,-14 15,0!', { shade: 0, ink: 2 }),
  form(fur, `${oval(-11, -25, 7)}${oval(11, -25, 7)}`, { shade: 0, ink: 2 }),
  patch('#2a1f26', `${oval(-5, -14, 2.2)}${oval(5, -14, 2.2)}${oval(0, -8, 2.4, 1.8)}`),
  helmet(0, 0, 1),
  form(plume, 'M-22-32H-4C-8-20-14-12-22-8zM22-32H4C8-20 14-12 22-8z', { shade: 0, ink: 1.8 }),
);

/** An armoury in slanting morning sun. */
export const armoury: Part = all(
  fade('wall', [0x1c2444, 0x2c3860, 0x44507c], 'M0 0H720V400H0z'),
  line(
    '#141a34',
    each(5, index => `M0 ${60 + index * 84}H720`) +
      each(22, index => `M${(index % 2) * 60 + Math.floor(index / 4) * 130} ${60 + (index % 4) * 84}v84`),
    3,
    0.3,
  ),
  fade('floor', [0x5c6890, 0x404a70, 0x343c5c, 0x282e4c, 0x20263e], 'M0 386H720V1386H0z'),
  fade(
    'sun',
    [
      [0xffe890, 0.5],
      [0xffe890, 0],
    ],
    'M720 40V150L90 520H0V450zM720 190V260L350 520H180z',
  ),
  form(wood, 'M-10 186H730V200H-10z', { shade: 0, ink: 2.8 }),
  form(wood, 'M80 200H96V224L80 236zM250 200H266V224L250 236zM470 200H486V224L470 236z', { shade: 0, ink: 2.4 }),
  helmet(306, 186, 0.56),
  tenant,
  helmet(454, 186, 0.56),
);
