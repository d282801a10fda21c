import { at, line, type Part } from './marks';

/** Characters as strokes of a brush, 60 wide and 70 high. */
const strokes = {
  走: 'M-13-26H13M0-36V-8M-20-9H20M0-8V18M0 4H16M-10 0C-12 12-18 22-26 28M-16 10C-6 22 10 26 28 26',
  出: 'M0-34V32M-20-22V-2H20V-22M-26 8V32H26V8',
  入: 'M-8-30C0-28 2-22 2-14C0 4-12 20-28 30M2-14C6 6 16 22 30 30',
  平: 'M-20-26H20M-14-16L-8-4M14-16L8-4M-28 4H28M0-26V34',
  安: 'M0-36V-26M-26-14V-24H26V-14M-26 0H28M-6-14C-10 4-16 14-20 18C0 22 12 28 18 34M14 0C8 18-6 30-24 34',
  山: 'M0-32V26M-26-8V28H26V-10',
  六: 'M-2-34L4-24M-28-12H28M-10 0C-12 14-18 24-28 32M10 0C14 14 20 24 28 30',
  八: 'M-8-20C-8 4-16 20-30 30M4-28C8 0 16 20 30 30',
  百: 'M-28-30H28M2-30L-4-14M-18-14H18V32H-18zM-18 8H18',
  喜: 'M-12-34H12M0-40V-22M-9-22H9M-9-15H9V-5H-9zM-14 2H14M-8 10H8V24H-8z',
  大: 'M-26-10H26M0-34C0 0-10 20-28 32M2-8C6 12 16 26 30 32',
  名: 'M-4-36C-8-24-16-14-26-8M-6-26H16C10-6-6 10-28 18M-12-12L0-2M-8 8H20V32H-8z',
};

export const sign = (which: keyof typeof strokes, x: number, y: number, scale = 1, color = '#2a1f26', turn = 0): Part =>
  at(x, y, { turn, scale }, line(color, strokes[which], 7));
