import type { Picture, Sprite } from '#engine';

/** A picture, or the path of one. */
export type Frame = Picture | string;

export function setFrame(sprite: Sprite | undefined, frame: Frame | undefined): void {
  if (!sprite || !frame) return;
  if (typeof frame === 'string') sprite.path = frame;
  else sprite.picture = frame;
}
