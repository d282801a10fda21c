import type { Shades } from '../theme';
import { skins } from './face';
import { all, at, fine, form, line, type Part } from './marks';

// Hands do for nearly everyone. Each lies round the place where it holds something, the arm comes from the right; a
// mirrored one has it on the left. What is held is drawn between `under` and the fingers, so a fist has two halves.

const skinLook = { ink: 1.7, shade: 0 } as const;
const finger = (skin: Shades, d: string): Part => form(skin, d, skinLook);

/** Round an upright shaft that is drawn first. The forearm leaves to the right, down to (54, 11). */
export const fist = (skin: Shades = skins.fair): Part =>
  all(
    finger(skin, 'M-10-17C-14-16-14-9-10-8H12V-17z'),
    finger(skin, 'M-11-8C-15-7-15 0-11 1H12V-8z'),
    finger(skin, 'M-10 1C-14 2-14 9-10 10H12V1z'),
    finger(skin, 'M-8 10C-12 11-12 17-8 18H12V10z'),
    form(
      skin,
      'M54-6C42-10 32-9 25-12C18-20 6-27-5-28C-12-28-13-19-6-18C1-17 5-13 8-8C11-2 7 6 8 17C14 22 22 20 28 18C36 20 44 24 54 28z',
      { ink: 1.8, shade: 'M8 20C18 14 30 8 54 14V34H8z' },
    ),
    fine(line('#8a5a48', 'M-10-25q-1 3 1 5', 1)),
  );

/** Round a hilt that points down; the arm comes from above on the left, from (-32, -47). */
export const grip = (skin: Shades = skins.fair): Part =>
  all(
    finger(skin, 'M-4-21C2-24 10-22 13-18C15-14 13-11 9-11L-5-12z'),
    finger(skin, 'M-6-12C2-14 10-13 14-9C16-5 14-2 10-2L-7-3z'),
    finger(skin, 'M-7-3C2-5 10-4 13 0C15 4 13 7 9 7L-7 6z'),
    finger(skin, 'M-7 6C0 4 7 5 10 8C12 12 10 15 6 15L-6 14z'),
    form(
      skin,
      'M-20-56C-14-40-6-32 1-24C4-20 2-16 0-12C1-8 0-5-2-2C-1 2-2 5-4 7C-3 12-5 16-9 16C-16 14-20 4-21-4C-24-16-32-26-44-38z',
      { ink: 1.8, shade: 'M-44-38C-30-30-18-14-12 18L-30 20z' },
    ),
  );

const raised = (skin: Shades, second: string): Part =>
  all(
    finger(skin, second),
    finger(skin, 'M-7-28C-8-44-7-60-5-68C-3-73 2-73 3-68C5-54 5-40 4-26z'),
    finger(skin, 'M-11 4C-13-6-18-14-17-26C-8-32 4-34 13-30C16-20 15-8 10 4z'),
    finger(skin, 'M-8-16C-9-22-9-29-6-32C-2-35 3-32 3-27C3-22 3-18 2-16z'),
    finger(skin, 'M-18-13C-19-20-18-27-15-29C-11-31-8-28-8-23C-8-17-8-13-10-10C-13-8-17-10-18-13z'),
    finger(skin, 'M11 4C16-7 14-16 7-20C0-23-8-23-13-20C-16-16-13-12-8-12C-3-12 0-9-1 4z'),
  );

/** Two fingers raised, as for a spell; the wrist is at (0, 4) below. */
export const spell = (skin: Shades = skins.fair): Part =>
  raised(skin, 'M3-26C2-40 3-54 5-62C7-67 12-66 13-61C14-50 13-38 13-24z');

/** One finger raised; the wrist is at (0, 4) below. */
export const pointing = (skin: Shades = skins.fair): Part => raised(skin, 'M3-24C1-34 3-42 8-43C14-43 16-34 13-22z');

/** Below a bowl or anything round: fingers to the left, palm up; the arm comes from the right, at (54, 10). */
export const palm = (skin: Shades = skins.fair): Part =>
  all(
    finger(skin, 'M26 20C2 30-22 32-38 29C-46 28-45 19-38 19C-18 20 0 16 16 8z'),
    finger(skin, 'M22 10C0 20-30 22-52 18C-60 16-59 8-52 8C-30 10-8 6 12-2z'),
    finger(skin, 'M20-2C-4 8-36 10-60 6C-69 4-68-5-60-5C-36-2-12-6 10-14z'),
    form(
      skin,
      'M54-2C42-8 34-14 28-22C20-34 10-44 0-51C-8-56-15-49-10-42C-2-32 4-22 5-10C4 2 10 14 20 22C30 28 42 24 52 24z',
      { ink: 2, shade: 'M8 8C20 16 36 8 54 12V30H12z' },
    ),
  );

const spread = (skin: Shades, x: number, y: number, turn: number, length: number): Part =>
  at(
    x,
    y,
    { turn },
    finger(
      skin,
      `M-6.500 8C-8-6-7 ${-length + 8}-5 ${-length}C-3 ${-length - 5} 4 ${-length - 5} 5 ${-length}C7 ${-length + 8} 8-6 6.500 8z`,
    ),
  );

/** An open hand that waves; the wrist is at (0, 34) below. */
export const wave = (skin: Shades = skins.fair): Part =>
  all(
    spread(skin, -15, -14, -22, 26),
    spread(skin, -4, -18, -7, 31),
    spread(skin, 8, -17, 8, 29),
    spread(skin, 17, -11, 24, 22),
    form(
      skin,
      'M-14 40C-15 20-24 6-22-12C-14-20 12-22 22-10C23-4 24-1 27-1C33-5 37-12 42-15C48-16 50-10 47-5C41 6 33 16 22 22C16 28 16 34 17 40z',
      { ink: 1.8, shade: 'M8-22C16 0 10 20 8 42H50V-20z' },
    ),
    fine(line('#8a5a48', 'M22 0C16 6 12 14 12 22M-16-4C-6-8 6-8 14-4', 1.2)),
  );

/** Laid on something from above: the wrist is at (0, -30), the fingers hang to y = 60. */
export function laid(skin: Shades = skins.fair): Part {
  const hanging = (x: number, y: number, turn: number) =>
    at(x, y, { turn }, finger(skin, 'M-7.500-10C-8 8-8 24-6 33C-4 39 4 39 6 33C8 24 8 6 7.500-10z'));
  return all(
    hanging(-22, 20, 14),
    hanging(-8, 26, 5),
    hanging(6, 27, -3),
    hanging(19, 22, -11),
    form(
      skin,
      'M-15-30C-16-6-31 4-30 16C-27 23-19 22-16 20C-13 27-4 28-1 24C3 29 12 27 13 22C17 25 23 22 25 18C29 24 33 33 38 36C44 38 47 31 44 25C40 14 32 2 24-5C18-10 16-18 15-30z',
      { ink: 1.8, shade: 'M8-14C12 6 16 20 12 34H48V-14z' },
    ),
    fine(line('#8a5a48', 'M-16 20Q-15 14-12 10M-1 24Q0 17 1 12M13 22Q13 16 12 12', 1.2)),
  );
}
