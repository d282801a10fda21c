import { billow } from '#art/grounds/parts';
import { all, at, cord, form, line, patch } from '#art/ink/marks';
import { glimpse } from '#art/places/Place';
import { oval } from '#art/shapes';
import { shades } from '#art/theme';

const white = shades(0xffffff, 0xfbf6ea, 0xccc0bc);
const cloud = shades(0xffffff, 0xf4eee8, 0xc0b8cc);
const black = shades(0x6c6474, 0x3c3644, 0x201a28);
const bamboo = shades(0xdcec98, 0x94b854, 0x50783c);

/** It watches over whatever is still to come. */
export const sleeper = () =>
  glimpse(
    all(
      billow(cloud, '-88,8,22 -52,16,26 -8,18,28 38,18,27 78,12,24 100,4,14', 2.4),
      form(black, oval(-80, -76, 17) + oval(-8, -80, 17), { shade: 4 }),
      form(white, 'M-24-4C-34-70 18-98 62-90C106-80 116-34 102 0C70 8 6 8-24-4z', { shade: 13 }),
      form(black, 'M62 2C54-26 76-46 98-36C116-26 116-2 104 4C92 8 74 8 62 2z', { shade: 6 }),
      form(white, 'M-102-32C-104-68-76-88-44-88C-12-88 14-66 10-32C6-6-18 4-46 4C-76 4-98-6-102-32z', { shade: 10 }),
      at(-69, -38, { turn: 28 }, patch('#3c3644', oval(0, 0, 13, 17))),
      at(-23, -38, { turn: -28 }, patch('#3c3644', oval(0, 0, 13, 17))),
      line('#fbf6ea', 'M-77-38q8 7 15 0M-30-38q8 7 15 0', 3),
      patch('#3c3644', oval(-46, -23, 7, 5)),
      line('#3c3644', 'M-46-18q-5 7-12 4M-46-18q5 7 12 4', 2.4),
      patch('#e8948c', oval(-82, -20, 9, 5) + oval(-10, -20, 9, 5), 0.5),
      form(bamboo, 'M-40 2L54-22L58-10L-36 14z', { shade: 3 }),
      line('#50783c', 'M-12-5L-8 7M20-13L24-1', 2.4),
      form(black, 'M-12 6C-18-14 2-32 26-28C44-24 46-6 32 0C18 6 0 12-12 6z', { shade: 5 }),
      cord('#f3dca2', 'M20-112H36L20-96H36M50-134H72L50-112H72', 4),
    ),
    { left: -120, top: -140, width: 240, height: 190 },
  );
