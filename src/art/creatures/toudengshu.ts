import { blinking } from '../figures/poses';
import { eye, fur } from '../ink/beast';
import { all, at, form, line, patch } from '../ink/marks';
import { fire } from '../ink/wear';
import { oval } from '../shapes';
import { gold, shades } from '../theme';
import type { Creature } from './Creature';
import { broad, lashed } from './moves';

const coat = shades(0xd8b48a, 0xa8754c, 0x5e3a2c);
const belly = shades(0xfff0d2, 0xf0cf9c, 0xc08c5c);
const pink = shades(0xffd2c4, 0xee9c90, 0xb0605c);
const soil = shades(0xa07a52, 0x6e4c34, 0x3c2822);
const grass = shades(0xb6d07a, 0x6f9c4c, 0x3c6236);
const flame = shades(0xffd27a, 0xff9a3c, 0xd8502a);

const eyes = all(
  eye(-74, -152, 12, { lid: coat, drop: 0.45, look: [0.25, 0.2] }),
  eye(-28, -154, 15, { lid: coat, drop: 0.42, look: [0.2, 0.2] }),
);

/** 偷灯鼠 has grown too fat for his hole, so he stole that, too, and wears it. */
export const toudengshu: Creature = {
  build: 'beast',
  face: [-44, -140],
  idle: blinking(2.6, { nod: -5 }, { nod: 5, breath: 1, flow: 4 }),
  joints: {
    ...broad(0.4),
    'trunk.angle': ({ nod }) => nod * 0.8,
    'trunk.scaleY': ({ breath }) => 1 + 0.03 * breath,
    'paws.angle': ({ nod, offArm }) => nod * 0.8 - offArm * 0.1,
    'den.angle': ({ nod }) => -nod * 0.5,
    'hole.angle': ({ nod }) => -nod * 0.5,
    'tail.angle': ({ blade, flow }) => lashed(blade, 0.6) - flow,
  },
  limbs: [
    {
      name: 'tail',
      joint: [56, -44],
      draw: all(
        form(pink, '50,-40,22 100,-46,20 112,-92,18 98,-130,15 112,-160,11', {
          folds: '96,-60 108,-56 / 102,-84 120,-84',
        }),
        form(gold, 'M88-176H136C134-158 124-152 112-152C100-152 90-158 88-176z', { shade: 8 }),
      ),
    },
    {
      name: 'flame',
      parent: 'tail',
      joint: [112, -174],
      hurt: 'goes',
      draw: at(112, -174, { scale: 0.46 }, fire(flame)),
    },
    {
      name: 'smoke',
      parent: 'tail',
      joint: [112, -174],
      hurt: 'appears',
      draw: line('#8d8590', '112,-178 104,-190 116,-202 106,-218', 4, 0.7),
    },
    {
      name: 'hole',
      joint: [0, -56],
      draw: all(
        form(soil, 'M-114-62C-110-88 106-88 110-62C110-42-114-42-114-62z', { shade: 0 }),
        form(pink, 'M-66-12C-80-12-88-2-80 2H-32C-28-8-36-16-48-16zM10-16C2-14-2-2 4 2H56C60-8 50-18 36-18z', {
          ink: 2.2,
          shade: 4,
        }),
      ),
    },
    {
      name: 'trunk',
      joint: [0, -20],
      draw: all(
        form(coat, 'M20-164C10-204 36-234 66-224C94-212 86-168 52-152z', { shade: 6 }),
        form(pink, 'M32-170C26-196 42-214 60-208C76-200 70-174 50-164z', { ink: 1.6, shade: 0 }),
        form(coat, 'M-74-160C-104-164-114-198-94-214C-70-228-42-206-42-176z', { shade: 6 }),
        form(pink, 'M-72-170C-92-174-98-194-86-202C-70-210-54-194-54-178z', { ink: 1.6, shade: 0 }),
        form(
          coat,
          fur('-80,-158 -44,-184 10,-186 56,-158 84,-118 92,-68 74,-26 20,-6 -34,-6 -78,-24 -98,-58 -98,-108', 7),
          {
            ink: 2.8,
            shade: 'M36-198C74-128 66-48 10 12H110V-198z',
            on: patch('#f3d5a6', 'M-78-72C-60-98 24-98 44-70C56-18 20 2-16 2C-60 2-88-22-78-72z'),
          },
        ),
        form(
          belly,
          'M-106-126C-100-148-66-156-36-144C-6-136-2-102-28-92C-56-82-96-90-106-110C-112-114-112-124-106-126z',
          {
            ink: 2.2,
            shade: 'M-30-152C-28-118-40-98-80-78H10V-152z',
          },
        ),
        form(pink, oval(-104, -124, 13, 10), { ink: 2.2, shade: 0, shine: oval(-107, -128, 4, 2.5) }),
        form(shades(0xffffff, 0xfffdf0, 0xe6dcc0), 'M-84-102L-82-80L-58-80L-55-98zM-69-99L-70-80', {
          ink: 2,
          shade: 0,
        }),
        line('#2a1f26', 'M-100-110C-86-98-56-94-32-110'),
        line('#2a1f26', 'M-40-122L10-132M-40-114L12-112M-42-106L6-94', 1.6, 0.7),
        eyes,
      ),
    },
    { name: 'lids', parent: 'trunk', joint: [0, -20], draw: eyes },
    {
      name: 'den',
      joint: [0, -56],
      draw: all(
        form(soil, 'M-120-64C-90-40 86-40 116-66C124-56 122-40 110-32C70-10-74-8-112-30C-126-38-128-54-120-64z', {
          shade: 'M-130-36C-60-16 60-18 130-48V6H-130z',
          on: patch(
            '#d8c4a4',
            `${oval(-80, -34, 7, 4.5)}${oval(-28, -26, 5, 3.2)}${oval(30, -32, 8, 5)}${oval(82, -40, 5, 3.2)}`,
          ),
        }),
        form(
          grass,
          'M-126-60L-120-76L-112-62L-102-78L-96-56L-82-68L-78-50L-58-60L-52-46L-36-56L-28-44L-12-54L-2-44L14-54L22-45L40-58L46-48L64-62L70-52L86-70L92-58L106-78L110-64L122-76L120-56C80-30-80-28-126-60z',
          { ink: 2.2, shade: 6 },
        ),
      ),
    },
    {
      name: 'paws',
      joint: [0, -20],
      draw: form(
        pink,
        'M-60-72C-62-84-32-84-32-70C-30-54-36-48-40-56C-42-46-48-46-49-55C-54-46-60-52-60-72zM6-72C4-84 34-84 34-70C36-54 30-48 26-56C24-46 18-46 17-55C12-46 6-52 6-72z',
        { ink: 2, shade: 4 },
      ),
    },
  ],
};
