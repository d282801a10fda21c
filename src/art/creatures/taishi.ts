import { blinking } from '../figures/poses';
import { eye } from '../ink/beast';
import { all, flat, form, line, patch } from '../ink/marks';
import { shades } from '../theme';
import type { Creature } from './Creature';
import { broad } from './moves';

const stone = shades(0xdcdccb, 0x9a9f94, 0x535c60);
const top = shades(0xf4f1de, 0xc5c7b4, 0x8d9488);
const moss = shades(0xc3d86f, 0x7ba043, 0x3f6632);
const cloth = shades(0x6d6288, 0x3a3150, 0x201a2e);

/** The brow lies on the eyes, open or shut. */
const eyes = all(
  eye(-12, -122, 14, { white: '#fff3b0', pupil: 0.4, lid: stone, drop: 0 }),
  eye(54, -122, 15.5, { white: '#fff3b0', pupil: 0.36, lid: stone, drop: 0 }),
  form(top, 'M-38-142L18-130L80-148L84-132L22-114L-40-126z', { ink: 2.6, shade: 5 }),
);

/** 苔石 was a stair for eight hundred years, until one day he stood up. Someone's shoe is still on him. */
export const taishi: Creature = {
  build: 'spirit',
  scale: 0.76,
  face: [20, -120],
  // Tips from leg to leg, and lands hard.
  idle: blinking(2.8, { stride: -9 }, { stride: 9, breath: 1 }),
  joints: {
    ...broad(0.4),
    'trunk.angle': ({ stride, nod }) => stride * 0.4 + nod * 0.5,
    'trunk.y': ({ stride }) => Math.abs(stride) * 0.2,
    'foot.y': ({ stride }) => Math.max(-stride, 0) * 0.7,
    'farFoot.y': ({ stride }) => Math.max(stride, 0) * 0.7,
    'arm.angle': ({ arm, stride, breath }) => -arm * 0.9 - stride * 0.5 - breath * 3,
    'offArm.angle': ({ offArm, stride, breath }) => offArm * 0.7 - stride * 0.5 + breath * 3,
  },
  limbs: [
    { name: 'foot', joint: [-50, -42], draw: form(stone, 'M-72-44L-28-46L-24-8L-18 2H-84L-78-10z', { ink: 2.6 }) },
    { name: 'farFoot', joint: [52, -42], draw: form(stone, 'M26-46L76-44L82-10L90 2H22L26-10z', { ink: 2.6 }) },
    {
      name: 'trunk',
      joint: [0, -40],
      draw: all(
        form(
          stone,
          'M-112-32L-116-102L-110-110C-92-96-70-98-52-112L-54-160L-48-168C-28-152-8-154 12-170L10-220L16-228C42-214 72-214 96-230L104-220L110-36L102-28L-104-26z',
          {
            ink: 2.8,
            shade: 'M66-238L72-118L54-18H120V-238z',
            on: all(
              form(
                top,
                'M-120-92Q-84-78-52-92V-120H-120zM-56-146Q-20-132 12-146V-182H-56zM6-204Q56-188 112-206V-240H6z',
                { ink: 1.8, shade: 0 },
              ),
              patch('#f4f1de', 'M-106-72L-90-76L-94-62zM72-52L86-58L82-42zM26-164L40-168L36-158z', 0.5),
            ),
            folds: 'M-52-92V-62L-46-52M12-146V-136M90-204l-6 22 10 14-6 16M-98-26l6-20-10-14M0-26l-4-12 10-10',
          },
        ),
        form(
          moss,
          'M46-214C56-224 86-232 100-230L107-220L108-186C102-172 96-176 94-190C88-194 86-166 78-168C70-170 74-192 66-194C58-192 58-182 52-186C46-192 50-202 40-202C34-206 40-212 46-214z',
          { shade: 7 },
        ),
        form(
          moss,
          'M-116-106C-106-108-90-100-76-101C-70-96-76-90-74-82C-76-74-82-76-84-84C-90-86-88-64-96-64C-104-66-100-84-108-86C-112-84-114-88-115-90z',
          { shade: 0 },
        ),
        form(flat(0x3b3a44), 'M-32-72C-10-88 46-90 72-76L68-56C40-66-2-64-28-54z', {
          ink: 2.6,
          shade: 0,
          on: form(
            top,
            'M-34-88L-16-90V-70L-32-66zM0-98H20V-76H0zM46-98H62V-72L46-74zM-16-48V-64L2-68V-48zM26-48V-68H44V-48z',
            { ink: 1.8, shade: 0 },
          ),
        }),
        eyes,
      ),
    },
    { name: 'lids', parent: 'trunk', joint: [0, -40], draw: eyes },
    {
      name: 'shoe',
      parent: 'trunk',
      joint: [-16, -160],
      hurt: 'goes',
      draw: all(
        form(
          cloth,
          'M-54-162C-56-176-40-178-26-182L-16-195C-6-189 6-191 15-200C21-188 21-172 17-162C-6-153-32-151-54-162z',
          { shade: 8 },
        ),
        form(flat(0xc8473a), 'M-16-195C-8-203 8-206 15-200C12-190-6-187-16-195z', { ink: 1.8, shade: 0 }),
        line('#2a1f26', 'M-53-161C-32-151-4-152 17-161', 5.5),
        line('#f7f2e2', 'M-52-161C-32-151-4-152 16-161', 2.6),
      ),
    },
    {
      name: 'arm',
      joint: [-110, -88],
      draw: all(
        form(stone, 'M-126-96L-106-100L-96-82L-102-58L-128-56L-136-76z', { shade: 8 }),
        form(stone, 'M-144-50L-130-64L-104-62L-93-48L-92-20L-103-5L-137-4L-147-18z', {
          ink: 2.6,
          on: form(top, 'M-144-50L-130-64L-104-62L-93-48L-106-42L-134-42z', { ink: 0, shade: 0 }),
          folds: 'M-134-42L-138-4M-120-41V-4M-106-42L-104-6',
        }),
      ),
    },
    {
      name: 'offArm',
      joint: [112, -108],
      draw: all(
        form(stone, 'M104-120L126-120L139-101L135-70L112-67L100-88z', { shade: 8 }),
        form(stone, 'M99-58L112-71L137-68L147-54L147-26L135-13L106-14L95-28z', {
          ink: 2.6,
          on: form(top, 'M99-58L112-71L137-68L147-54L134-48L108-49z', { ink: 0, shade: 0 }),
          folds: 'M108-49L105-14M121-48V-13M134-48L135-14',
        }),
      ),
    },
  ],
};
