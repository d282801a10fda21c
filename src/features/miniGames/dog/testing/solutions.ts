import { engine, type Vec2 } from '#engine';
import { find } from '#testing/hands';

/** The corners of a line in the playing area, as x and y in turn. */
export type Line = readonly number[];

/** A roof from one foot to the other. */
const roof = (left: number, right: number, ground: number): Line => {
  const [foot, top] = [ground + 8, ground + 135];
  return [left, foot, left, top, right, top, right, foot];
};

/** A winning line for each level, from the first. */
export const solutions: readonly Line[] = [
  roof(210, 390, 400),
  [140, 530, 460, 530],
  [220, 408, 220, 535, 380, 535, 380, 400],
  [110, 475, 375, 475, 375, 630, 225, 630, 225, 475, 490, 475],
  roof(60, 540, 350),
  roof(220, 380, 350),
  [80, 475, 375, 475, 375, 630, 225, 630, 225, 475, 520, 475],
  [75, 558, 75, 680, 240, 680, 440, 520, 440, 400],
  [220, 408, 220, 535, 380, 535, 380, 400],
  [25, 358, 25, 480, 175, 480, 175, 360, 425, 360, 425, 480, 575, 480, 575, 350],
  [220, 608, 220, 735, 380, 735, 380, 600],
  roof(310, 475, 350),
  [25, 658, 25, 780, 175, 780, 575, 480, 575, 350],
  roof(220, 380, 350),
];

/** It uses up all the ink, and still wins the last level. */
// biome-ignore format: corners
export const longestLine: Line = [220, 358, 220, 485, 380, 485, 380, 360, 395, 360, 395, 500, 205, 500, 205, 515, 395, 515, 395, 530, 205, 530, 205, 545, 395, 545];

const FINGER = 900;
const STEP = 4;

/** Draws with a finger on the game's or the editor's area. */
export function drawLine(line: Line): void {
  const area = find('Area');
  const corners: Vec2[] = [];
  for (let i = 0; i < line.length; i += 2) corners.push(area.toWorld({ x: line[i], y: line[i + 1] }));
  engine.input.touchStart(FINGER, corners[0].x, corners[0].y);
  for (const [i, to] of corners.slice(1).entries()) {
    const from = corners[i];
    const steps = Math.ceil(Math.hypot(to.x - from.x, to.y - from.y) / STEP);
    for (let step = 1; step <= steps; step++)
      engine.input.touchMove(
        FINGER,
        from.x + ((to.x - from.x) * step) / steps,
        from.y + ((to.y - from.y) * step) / steps,
      );
  }
  engine.input.touchEnd(FINGER);
}
