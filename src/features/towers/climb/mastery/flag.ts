import { campLook } from '#art/camps';
import { all, form, line, patch } from '#art/ink/marks';
import { pictures } from '#art/lazy';
import { glimpse } from '#art/places/Place';
import { oval } from '#art/shapes';
import { css } from '#art/svg';
import { gold, type Shades, shades } from '#art/theme';

/** The foot of the pole is (0, 0): so much of the picture lies below it, and the sign on the cloth so much above. */
export const FLAG = { width: 250, height: 500, below: 20, sign: 286 };

const wood = shades(0xb97a48, 0x7d4a2a, 0x4a2818);
const rock = shades(0xb8b4b0, 0x74727c, 0x3c3c4e);

/** The cloth hangs from a yard, and has seen some wind. */
const banner = (cloth: Shades) =>
  all(
    form(wood, 'M-7-420H7V14L0 20L-7 14z', { shade: 4 }),
    form(gold, 'M0-478C17-452 15-436 6-420H-6C-15-436-17-452 0-478z', { shade: 4 }),
    form(
      cloth,
      'M-94-392H94C88-340 100-270 90-196L62-150L34-188L0-132L-34-188L-62-150L-92-198C-84-270-100-340-94-392z',
      {
        shade: 16,
        hem: true,
        hemWidth: 14,
        folds: 'M-66-384C-60-330-72-280-64-230M70-384C62-340 74-290 66-240M-30-384C-28-370-30-360-28-352',
      },
    ),
    patch(css(cloth.deep), oval(0, -FLAG.sign, 72), 0.55),
    line('#e9bf5e', oval(0, -FLAG.sign, 72), 4),
    form(wood, 'M-110-404H110V-388H-110z', { shade: 3 }),
    form(gold, 'M-122-408H-108V-384H-122zM108-408H122V-384H108z', { shade: 2 }),
  );

export const art = pictures('ui/climb/mastery', {
  flag: (camp: number) =>
    glimpse(banner(campLook(camp)), { left: -125, top: -480, width: FLAG.width, height: FLAG.height }),
  /** A ledge of the mountain, from the screen's left edge on. The flags stand in the middle of its picture. */
  ledge: () =>
    glimpse(
      form(
        rock,
        '-450,-6! -300,4 -160,-4 0,4 180,-4 330,2! 372,14! 350,44 290,60 250,96 120,110 40,150 -120,170 -450,190!',
        {
          shade: 18,
          ink: 3,
          folds: 'M-330 20L-300 80L-340 130M-120 24L-90 70M90 20L70 60L110 90M250 18L230 50',
        },
      ),
      { left: -430, top: -12, width: 860, height: 170 },
    ),
  /** Stones that hold the pole. */
  cairn: () =>
    glimpse(
      all(
        patch('#1c1828', oval(0, 26, 118, 14), 0.45),
        form(rock, '-104,26 -98,-6 -66,-18 -34,-2 -36,26', { shade: 8 }),
        form(rock, '34,26 30,-8 62,-24 98,-8 108,24', { shade: 8 }),
        form(rock, '-52,30 -44,-14 0,-26 42,-12 52,30', { shade: 9, folds: 'M-20-14L-12 4M18-16L10-2' }),
      ),
      { left: -125, top: -36, width: 250, height: 80 },
    ),
});
