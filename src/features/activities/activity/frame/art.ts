import { pictures } from '#art/lazy';
import { oval } from '#art/shapes';
import { document, path, radial } from '#art/svg';
import { color } from '#art/theme';

const veil = [0.72, 0.6, 0].map(opacity => [color.nightDeep, opacity] as const);

export const art = pictures('ui/activity', {
  /** Lets the banner's texts be read on any scene. */
  dusk: () =>
    document(500, 240, `<defs>${radial('dusk', veil)}</defs>${path(oval(250, 120, 250, 120), 'fill="url(#dusk)"')}`),
});
