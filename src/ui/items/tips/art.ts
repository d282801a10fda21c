/*
 * Draws the halo as an SVG picture from a quality: a disc, a ring of rays and a thin gold circle,
 * with the colours taken from the theme.
 */
import { pictures } from '#art/lazy';
import { each } from '#art/shapes';
import { css, document, path, radial } from '#art/svg';
import { color, qualityShades } from '#art/theme';

const HALO = 190;
const RAYS = 16;

/**
 * Each ray starts as a point in the centre and widens outwards. Even ones are 95 long, which is
 * half of HALO, and odd ones 80. Number 3 is thus a short one, turned by 360 * 3 / 16 = 67.5
 * degrees.
 */
const ray = (index: number) =>
  path(index % 2 ? 'M0 0l-6-80h12z' : 'M0 0l-9-95h18z', `transform="rotate(${(360 * index) / RAYS})"`);

export const art = pictures('ui/tips', {
  /** Light behind the thing that a window is about, in the colour of its quality. */
  halo: (quality: number) => {
    const { base } = qualityShades(quality);
    // Measured in the coordinates of the group, whose origin is the middle, so that disc and rays
    // fade together; by default each shape would get a gradient fitted to its own box.
    const fading = radial(
      'h',
      [
        [base, 0.9],
        [base, 0.55],
        [color.goldLight, 0],
      ],
      `gradientUnits="userSpaceOnUse" cx="0" cy="0" r="${HALO / 2}"`,
    );
    return document(
      HALO,
      HALO,
      `<defs>${fading}</defs><g transform="translate(${HALO / 2} ${HALO / 2})" fill="url(#h)">` +
        `<circle r="${HALO / 2}" opacity=".45"/>${each(RAYS, ray)}` +
        `<circle r="69" fill="none" stroke="${css(color.gold)}" stroke-opacity=".6" stroke-width="1.5"/></g>`,
    );
  },
});
