import type { Vec2 } from '../scene/geometry';

/** The solver works best on things of 0.1 to 10 metres. */
const PIXELS_A_METRE = 50;

export const metres = (pixels: number): number => pixels / PIXELS_A_METRE;
export const inMetres = ({ x, y }: Vec2): Vec2 => ({ x: metres(x), y: metres(y) });
export const inPixels = ({ x, y }: Vec2): Vec2 => ({ x: x * PIXELS_A_METRE, y: y * PIXELS_A_METRE });

export const radians = (angle: number): number => (angle * Math.PI) / 180;
export const degrees = (angle: number): number => (angle * 180) / Math.PI;
