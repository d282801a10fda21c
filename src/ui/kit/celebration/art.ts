import { pictures } from '#art/lazy';
import { document, linear, radial } from '#art/svg';
import { color } from '#art/theme';

export const art = pictures('ui/celebration', {
  /** Dusk that falls over the lower part of a place, so that texts can stand there. */
  dusk: () => {
    const shares = [0, 0.8, 0.88, 0.9, 0.9, 0.91, 0.92, 0.93, 0.94, 0.95, 0.95];
    const colors = shares.map(opacity => [color.nightDeep, opacity] as const);
    return document(32, 600, `<defs>${linear('d', colors)}</defs><rect width="32" height="600" fill="url(#d)"/>`);
  },

  halo: (tint: number) =>
    document(
      240,
      240,
      `<defs>${radial('h', [
        [tint, 0.85],
        [tint, 0.4],
        [tint, 0.12],
        [tint, 0],
      ])}</defs><circle cx="120" cy="120" r="120" fill="url(#h)"/>`,
    ),
});
