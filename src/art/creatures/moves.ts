import type { Joints } from '../figures/motions';

// How bodies that are no person's follow the poses.

/** For what is too broad to fall on its back. */
export const broad = (share = 0.35): Joints => ({
  'hip.angle': ({ lean }) => lean * share,
  'hip.y': ({ y }) => (y < 0 ? y * 0.3 : y),
});

/** Something long that stands upright: it tips back a little, then far forwards. */
export const lashed = (blade: number, far = 1): number => blade * (blade > 0 ? far : 0.3);

/** From 0 to 1, for whoever does not fall, but melts or comes apart. */
export const fallen = (lean: number): number => Math.min(Math.max((-lean - 40) / 44, 0), 1);
