/*
 * Draws the shopkeeper's head round its own origin and holds the colours that he shares with other
 * scenes. The side he looks to moves nothing but the pupils; nose, brows and beard stay as they
 * are.
 */
import { all, flat, form, line, type Part, patch } from '../ink/marks';
import { oval } from '../shapes';
import { gold, shades } from '../theme';

/**
 * Also colours the customer's hand in missingPage, so a new tone here changes both people.
 */
export const skin = shades(0xffe2c0, 0xf2bd92, 0xc98460);
/**
 * Not used by the head; missingPage dresses him in it.
 */
export const robe = shades(0x8d7cb8, 0x5b4a86, 0x33264f);
const cap = shades(0x5a4868, 0x35283f, 0x1d1626);
/**
 * Moustache and sideburn take this string, while the beard repeats the colour as the number
 * 0x6b5a62. Change both.
 */
const grey = '#6b5a62';

/**
 * Drawn before the pupils, which would otherwise be veiled by the pale lens. Pupils move 4 to
 * either side and are 5 wide from the centre, so they reach 9 and stay within the lens of 13.
 */
const glass = (x: number): Part => all(patch('#fffaf0', oval(x, 6, 13), 0.75), line('#8a5a1c', oval(x, 6, 13), 4));

/** The shopkeeper's head, some 150 high round (0, 0). He looks to the left, over the glasses that he never needed. */
export const keeperHead = (looksAt: -1 | 1): Part =>
  all(
    form(skin, oval(46, 14, 9, 13), { shade: 0, ink: 3.6 }),
    form(skin, 'M-43-14C-48 20-42 46-26 62C-14 72 2 72 12 62C33 48 43 24 45-6C45-40-43-42-43-14z', {
      shade: 'M20-30C34 8 22 44 2 72H60V-30z',
      shadeOpacity: 0.22,
      ink: 4,
    }),
    patch(grey, 'M45-14C46 2 44 12 38 20C36 8 32-2 26-10z'),
    patch('#ee7a5c', `${oval(-32, 27, 9, 6)}${oval(29, 27, 10, 6)}`, 0.5),
    glass(-26),
    glass(16),
    patch('#2a1f26', `${oval(-26 + 4 * looksAt, 7, 5, 6.4)}${oval(16 + 4 * looksAt, 7, 5, 6.4)}`),
    line('#8a5a1c', 'M-13 4Q-6-1 3 4M29 4L42 0', 4),
    line('#2a1f26', 'M-38-14C-33-21-23-20-17-13M7-16C13-25 25-24 32-17', 5),
    form(skin, 'M-9 8C-20 18-24 30-13 32C-5 33 0 27-1 19', { shade: 0, ink: 3 }),
    line('#7c3a30', 'M-20 49Q-8 55 8 47', 3.6),
    line(grey, 'M-9 38C-22 36-32 42-38 60M-5 38C8 36 18 42 23 58', 5.4),
    form(flat(0x6b5a62), 'M-15 63C-12 74-12 82-9 90C-4 82-1 74 2 63C-4 67-9 67-15 63z', { shade: 0, ink: 2.6 }),
    form(cap, 'M-50-16C-54-60-26-76 2-76C36-76 56-52 52-12C26-24-24-28-50-16z', {
      shade: 'M18-80C32-56 32-36 28-16H70V-80z',
      folds: 'M-22-22C-22-46-12-64 2-74M24-20C24-44 16-62 4-74',
      ink: 4,
    }),
    form(gold, 'M-51-14C-24-28 26-24 53-10L53-20C28-34-24-38-52-25z', { shade: 0, ink: 3 }),
    form(flat(0xd8392c), oval(2, -79, 8), { shade: 0, ink: 3.4 }),
  );
