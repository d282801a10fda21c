import { each, fade, puddle, shine } from '../grounds/parts';
import { all, at, cord, form, line, type Part, patch } from '../ink/marks';
import { fluffy } from '../ink/wear';
import { oval } from '../shapes';
import { gold, shades } from '../theme';

const white = shades(0xffffff, 0xf4f0ff, 0xb8a8e4);
const stone = shades(0xffe4e0, 0xd88c98, 0x84405c);
const wood = shades(0xf4c890, 0xb07450, 0x604038);
const paper = shades(0xfffef4, 0xf8ecc8, 0xd0b088);
const robe = shades(0xa8d4f0, 0x4c84b8, 0x244870);

const seal = (x: number, turn: number): Part =>
  at(x, 486, { turn }, patch('#d03c40', 'M-32-16L30-18L34 14L-34 16z'), line('#f8ecc8', 'M-22 9V-9H21V8H-12V0H11', 4));

/** He signs for heaven, eight thousand times a day. */
const clerk: Part = at(
  434,
  520,
  {},
  form(robe, '-26,0! -20,-34 -6,-50 12,-46 16,-24 8,0!', { shade: 5 }),
  form(shades(0xffe8cc, 0xf4c8a0, 0xc08a68), oval(10, -58, 11), { shade: 0 }),
  patch('#2a1f26', 'M-2-62V-76H20V-62zM-14-66H-2V-62H-14z'),
  line('#2a1f26', 'M14-56h3M12-50l6-1', 2.4),
  line('#2a1f26', 'M4-36L36-40', 9),
  line('#4c84b8', 'M4-36L36-40', 5),
);

const stamp: Part = at(
  586,
  520,
  {},
  patch('#4c3c80', puddle(0, 10, 108), 0.4),
  form(shades(0xf88c7c, 0xd03840, 0x7c1830), 'M-82-6C-82 26 82 26 82-6z', { shade: 0, ink: 3 }),
  form(stone, 'M-82-84V-4C-82 22 82 22 82-4V-84z', { shade: 22, ink: 3, folds: 'M-50-62V8M0-58V14M50-62V8' }),
  form(stone, oval(0, -84, 82, 22), { shade: 0, ink: 3 }),
  cord('#b07450', 'M44-98L-128-62', 11),
  form(wood, 'M-17-88V-122H17V-88C10-82-10-82-17-88z', { shade: 6, ink: 2.8 }),
  form(gold, '-24,-120! -30,-134 -14,-146 0,-140 14,-146 30,-134 24,-120!', { shade: 5, ink: 2.8 }),
);

interface Light {
  readonly air: readonly number[];
  readonly cloud: readonly number[];
  /** How far down the counter stands, below what hangs there. */
  readonly down: number;
}

/** In the forenoon names are entered, at dusk contracts are signed. */
const hours = {
  forenoon: {
    air: [0x5c4cac, 0x9c8cdc, 0xdcccf4, 0xfff0e4],
    cloud: [0xf4ecff, 0xb0a0e0, 0x6c5cac, 0x443880, 0x342c64],
    down: 0,
  },
  dusk: {
    air: [0x381c58, 0x7c3878, 0xdc7c94, 0xffcca8],
    cloud: [0xf8dce4, 0xb878a4, 0x703c78, 0x44245c, 0x341c4c],
    down: 46,
  },
} satisfies Record<string, Light>;

/** The registry of immortals, next door to heaven's counter. Its stamp was made by a miller. */
export const greatSeal = (hour: keyof typeof hours): Part => {
  const { air, cloud, down } = hours[hour];
  return all(
    fade('air', air, 'M0 0H720V520H0z'),
    shine('bright', 0xffffff, 340, 320, 380, 220, 0.6),
    form(white, fluffy('-20,190 40,170 120,186 100,224 -20,234', 40), { shade: 0, ink: 2 }),
    form(white, fluffy('560,190 640,166 740,190 740,236 600,240', 42), { shade: 0, ink: 2 }),
    fade('cloud', cloud, `M0 ${440 + down}H720V1386H0z`),
    at(
      0,
      down,
      {},
      form(
        white,
        fluffy('-20,452 60,428 160,446 250,428 350,446 450,428 560,446 650,428 740,450 740,486 -20,486', 56),
        {
          shade: 0,
          ink: 2,
        },
      ),
      form(paper, 'M-10 456H730V516H-10z', { shade: 0, ink: 2.6 }),
      line(
        '#c89c70',
        each(12, index => `M${20 + index * 62} 464V468M${20 + index * 62} 504V508`),
        4,
        0.7,
      ),
      seal(86, -3),
      seal(186, 4),
      seal(286, -2),
      seal(376, 3),
      stamp,
      clerk,
    ),
  );
};
