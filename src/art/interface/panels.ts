/*
 * Composes six SVG grounds for the interface and offers them by name in one table. Each function
 * stacks path strings from back to front, so shadows and paper come before the lines that lie on
 * them. A fill such as url(#paper) looks for its gradient in the defs of the same document, so the
 * two have to change together. Where a drawing has corner ornaments, the margins given to document
 * at its end enclose them.
 */
import type { Drawing } from '#engine';
import { range } from '../scenes/mountains';
import { corners, plaque, rounded } from '../shapes';
import { css, document, evenly, linear, mix, path } from '../svg';
import { color } from '../theme';

/**
 * Gives attributes and not an element, so a caller can append more, as tips does with
 * stroke-opacity. The fill is none because SVG fills a path with black by default.
 */
const line = (shade: number, width = 1.5): string => `fill="none" stroke="${css(shade)}" stroke-width="${width}"`;

/** A sheet of paper mounted between two rods, as a picture scroll is. */
function popup(): Drawing {
  const [width, height] = [144, 176];
  // The jade bar runs the whole length and the wood from 22 to 122 is laid over it, so that just
  // its round ends, 20 wide, stay visible as knobs. The radius of 11 is half the height of 22.
  const rod = (y: number): string =>
    path(rounded(2, y, width - 4, 22, 11), `fill="url(#knob)" stroke="${css(color.ink)}" stroke-width="1.5"`) +
    path(`M22 ${y}h${width - 44}v22H22z`, `fill="url(#rod)" stroke="${css(color.ink)}" stroke-width="1.5"`) +
    path(`M22 ${y}h7v22h-7zM${width - 29} ${y}h7v22h-7z`, `fill="${css(color.gold)}" stroke="${css(color.ink)}"`) +
    path(`M29 ${y + 5}h${width - 58}`, `stroke="#fff" stroke-opacity=".28" stroke-width="2"`);
  // The rods come last, over the ends of the paper at 14 and 162: they cover 6 to 28 and 148 to
  // 170. The faint brown band from 28 to 38 is the shadow under the upper rod.
  return document(
    width,
    height,
    `<defs>${linear('rod', [0x7a5138, 0x4c2d1f, 0x2b1811])}${linear('knob', [color.jadeLight, color.jade, color.jadeDeep])}` +
      `${linear('paper', [color.paperDeep, color.paper, color.paper, color.paper, color.paperDeep])}</defs>` +
      path(
        `M14 14h${width - 28}v${height - 28}H14z`,
        `fill="url(#paper)" stroke="${css(color.ink)}" stroke-width="2"`,
      ) +
      path(`M20 14h${width - 40}v${height - 28}H20z`, `fill="none" stroke="${css(color.paperEdge)}" stroke-width="6"`) +
      path(`M26 42h${width - 52}v${height - 84}H26z`, line(color.gold)) +
      corners(width, height, 'M31 68V47h21M31 60h8v-5M44 47v8h-5', line(color.gold)) +
      path(`M15 28h${width - 30}v10H15z`, 'fill="#3b2a18" fill-opacity=".16"') +
      rod(6) +
      rod(height - 28),
    { left: 60, right: 60, top: 76, bottom: 76 },
  );
}

/** The ground of a whole window. Its corners keep to the margin, so that they never meet what stands on the paper. */
function window(): Drawing {
  const size = 120;
  return document(
    size,
    size,
    path(`M0 0h${size}v${size}H0z`, `fill="${css(mix(color.paper, color.paperDeep, 0.35))}"`) +
      path(
        `M7 24V7H24M${size - 24} 7h17v17M${size - 7} ${size - 24}v17h-17M24 ${size - 7}H7v-17`,
        line(color.gold, 2),
      ) +
      path(`M7 24h17V7h${size - 48}v17h17v${size - 48}h-17v17H24v-17H7z`, line(color.gold, 2)) +
      corners(size, size, 'M12 19v-7h7v7z', line(color.gold, 1.5)) +
      path(`M12 29h17V12h${size - 58}v17h17v${size - 58}h-17v17H29v-17H12z`, line(color.paperEdge, 1)),
    50,
  );
}

/** Mountains that hardly show at the foot of a window's paper; they leave its corners free. */
function hills(): Drawing {
  const [width, height] = [616, 330];
  const ground = { width, mist: color.paperDeep };
  // The clip cuts a square of 18 by 18 out of both lower corners. The lower range is drawn second,
  // in front, with its foot at 340, which is below the picture's edge at 330.
  return document(
    width,
    height,
    `<defs><clipPath id="free">${path(`M0 0h${width}v${height - 18}h-18v18H18v-18H0z`, '')}</clipPath></defs><g clip-path="url(#free)">` +
      range({ ...ground, seed: 21, foot: height, height: 260, color: color.jade, ink: 0.24, steep: true }) +
      `${range({ ...ground, seed: 4, foot: height + 10, height: 130, color: color.jade, ink: 0.34 })}</g>`,
  );
}

function card(): Drawing {
  const size = 70;
  // The shadow reaches down to 68 and the paper to 66, so a strip of 2 shows beneath. The margin
  // of 24 leaves a middle of 22.
  return document(
    size,
    size,
    `<defs>${linear('paper', evenly(0xfffaee, 0xf4ead4))}</defs>` +
      path(plaque(3, 4, 64, 64, 11), 'fill="#4a3820" fill-opacity=".22"') +
      path(plaque(2, 2, 66, 64, 11), `fill="url(#paper)" stroke="${css(color.goldDeep)}" stroke-width="1.5"`) +
      path(plaque(7, 7, 56, 54, 9), line(color.gold, 1)),
    24,
  );
}

function inset(): Drawing {
  const size = 56;
  return document(
    size,
    size,
    path(
      plaque(1, 1, 54, 54, 9),
      `fill="${css(mix(color.paper, 0x7a6238, 0.13))}" stroke="${css(color.paperEdge)}" stroke-width="1.5"`,
    ),
    18,
  );
}

/** Floats over everything: dark silk with a gold line. */
function tips(): Drawing {
  const size = 88;
  return document(
    size,
    size,
    `<defs>${linear('silk', evenly(0x33474f, color.nightDeep))}</defs>` +
      path(plaque(2, 3, 84, 83, 12), 'fill="#000" fill-opacity=".35"') +
      path(plaque(2, 2, 84, 82, 12), `fill="url(#silk)" stroke="${css(color.gold)}" stroke-width="2"`) +
      path(plaque(8, 8, 72, 70, 10), `${line(color.gold, 1)} stroke-opacity=".55"`) +
      corners(size, size, 'M24 13H17v11M13 24v-7h11', line(color.goldLight, 1.3)),
    34,
  );
}

export const panels: Record<string, () => Drawing> = { popup, window, hills, card, inset, tips };
