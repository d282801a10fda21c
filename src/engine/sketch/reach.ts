import { apply, around, type Rect, type Size, type Vec2 } from '../scene/geometry';
import { pathPoints } from './pathPoints';
import { type Group, type Mark, MITER_LIMIT, type Sketch } from './Sketch';

/** Pixels for smoothed edges, and for what a curve reaches between two of its points. */
const MARGIN = 4;
/** In standard deviations. */
const BLUR_REACH = 3;

/** The whole pixels of a picture that some steps may touch, counted from its top left corner. */
export function reach(steps: Sketch, picture: Size): Rect {
  const box = around(cornersOf(steps));
  const x = Math.max(Math.floor(box.x) - MARGIN, 0);
  const y = Math.max(Math.floor(box.y) - MARGIN, 0);
  const right = Math.min(Math.ceil(box.x + box.width) + MARGIN, picture.width);
  const bottom = Math.min(Math.ceil(box.y + box.height) + MARGIN, picture.height);
  return { x, y, width: right - x, height: bottom - y };
}

const cornersOf = (steps: Sketch): Vec2[] =>
  steps.flatMap(step => ('steps' in step ? groupCorners(step) : markCorners(step)));

const groupCorners = ({ steps, mask, blur = 0 }: Group) => cornersAround(cornersOf(mask ?? steps), blur * BLUR_REACH);

const markCorners = ({ outline, pen }: Mark) =>
  cornersAround(pathPoints(outline.path), ((pen?.width ?? 0) * MITER_LIMIT) / 2).map(corner =>
    apply(outline.matrix, corner),
  );

function cornersAround(points: readonly Vec2[], edge: number): Vec2[] {
  if (points.length === 0) return [];
  const { x, y, width, height } = around(points);
  return [x - edge, x + width + edge].flatMap(across =>
    [y - edge, y + height + edge].map(down => ({ x: across, y: down })),
  );
}
