import { all, form, line, type Part, patch } from '#art/ink/marks';
import { oval } from '#art/shapes';
import { gold, type Shades, shades } from '#art/theme';

const skin = shades(0xffe4c4, 0xf0bc90, 0xb87858);
const hair = shades(0xffffff, 0xf0ece4, 0xb8b0c0);
const china = shades(0xffffff, 0xe0ecf4, 0x8ca8c8);

/** The founder, carved and painted. He sits on (0, 0), and has one eye on his guild. */
export const ancestor = (silk: Shades, lining: Shades): Part =>
  all(
    form(
      silk,
      '-92,2! -96,-14 -70,-32 -46,-38! -46,-84 -30,-108 0,-112 30,-108 46,-84 46,-38! 70,-32 96,-14 92,2! 50,12 0,6 -50,12',
      {
        shade: 12,
        ink: 3,
        hem: '-92,2! -50,12 0,6 50,12 92,2!',
        hemWidth: 9,
        folds: '-76,-8 -40,-20 -8,-14 / 76,-8 40,-20 8,-14 / -30,-36 -12,-24 / 30,-36 12,-24',
      },
    ),
    form(lining, '-17,-108! 0,-62 17,-108!', { shade: 0, ink: 2.2 }),
    form(silk, '-42,-92! -66,-58 -62,-30! -34,-24 -8,-34! -12,-50 -26,-60', {
      shade: 8,
      ink: 2.8,
      hem: '-62,-30! -34,-24 -8,-34!',
      hemWidth: 7,
      folds: '-46,-80 -46,-56 -34,-44',
    }),
    form(silk, '42,-92! 66,-58 62,-30! 34,-24 8,-34! 12,-50 26,-60', {
      shade: 8,
      ink: 2.8,
      hem: '62,-30! 34,-24 8,-34!',
      hemWidth: 7,
      folds: '46,-80 46,-56 34,-44',
    }),
    // His tea, which has been cold for three hundred years.
    form(skin, '-16,-40! -14,-50 -4,-52 4,-52 14,-50 16,-40! 0,-34', { shade: 3, ink: 2.2 }),
    form(china, 'M-13-64H13C12-52 8-48 5-47H-5C-8-48-12-52-13-64z', { shade: 3, ink: 2.2 }),
    line('#3f74b8', 'M-10-58H10', 2.4),
    form(skin, '-34,-140 -30,-126 -24,-128! -24,-148! -30,-150', { shade: 0, ink: 2.2 }),
    form(skin, '34,-140 30,-126 24,-128! 24,-148! 30,-150', { shade: 0, ink: 2.2 }),
    form(skin, '0,-108 -20,-118 -28,-138 -26,-164 0,-186 26,-164 28,-138 20,-118', { shade: 7, ink: 2.8 }),
    line('#b87858', 'M-12-170Q0-175 12-170M-9-162Q0-166 9-162', 2, 0.7),
    line('#2a1f26', 'M-18-143q6 6 12 0', 3),
    patch('#2a1f26', oval(12, -142, 3.6, 4.4)),
    patch('#ffffff', oval(13.4, -143.6, 1.3)),
    patch('#e88c74', `${oval(-18, -132, 5, 3)}${oval(18, -132, 5, 3)}`, 0.6),
    form(hair, '-16,-126! -24,-104 -20,-84 -4,-62 0,-56! 4,-62 20,-84 24,-104 16,-126! 6,-122 0,-126 -6,-122', {
      shade: 6,
      ink: 2.4,
      folds: '-12,-112 -12,-92 -4,-74 / 12,-112 12,-92 4,-74 / 0,-112 0,-70',
    }),
    form(hair, '0,-128! -8,-132 -20,-126 -30,-112! -16,-116 -4,-122! 0,-124! 4,-122! 16,-116 30,-112! 20,-126 8,-132', {
      shade: 0,
      ink: 2.2,
    }),
    form(hair, '-4,-152! -16,-158 -26,-152 -34,-130! -24,-142 -14,-148!', { shade: 0, ink: 2 }),
    form(hair, '4,-154! 16,-162 26,-156 34,-132! 24,-146 14,-151!', { shade: 0, ink: 2 }),
    form(hair, oval(0, -192, 12, 10), { shade: 3, ink: 2.4 }),
    line('#2a1f26', 'M-22-188L22-198', 6),
    line('#f0c85c', 'M-22-188L22-198', 3),
    form(gold, oval(24, -198, 4), { shade: 0, ink: 1.8 }),
  );
