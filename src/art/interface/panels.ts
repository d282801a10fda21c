import type { Drawing } from '#engine';
import { corners, plaque, rounded } from '../shapes';
import { css, document, linear, path } from '../svg';
import { color } from '../theme';

/** Two nested hooks of a meander. */
const meander = (inset: number, size: number): string =>
  `M${inset} ${inset + size}v${-size}h${size}M${inset + 5} ${inset + size - 4}v${9 - size}h${size - 9}v6h-5`;

const line = (shade: number, width = 1.5): string => `fill="none" stroke="${css(shade)}" stroke-width="${width}"`;

/** A sheet of paper mounted between two rods, as a picture scroll is. */
function popup(): Drawing {
  const size = 220;
  const rod = (y: number): string =>
    path(rounded(2, y, size - 4, 22, 11), `fill="url(#knob)" stroke="${css(color.ink)}" stroke-width="1.5"`) +
    path(`M22 ${y}h${size - 44}v22H22z`, `fill="url(#rod)" stroke="${css(color.ink)}" stroke-width="1.5"`) +
    path(`M22 ${y}h7v22h-7zM${size - 29} ${y}h7v22h-7z`, `fill="${css(color.gold)}" stroke="${css(color.ink)}"`) +
    path(`M29 ${y + 5}h${size - 58}`, `stroke="#fff" stroke-opacity=".28" stroke-width="2"`);
  return document(
    size,
    size,
    `<defs>${linear('rod', [0x7a5138, 0x4c2d1f, 0x2b1811])}${linear('knob', [color.jadeLight, color.jade, color.jadeDeep])}` +
      `${linear('paper', [color.paperDeep, color.paper, color.paper, color.paper, color.paperDeep])}</defs>` +
      path(`M14 14h${size - 28}v${size - 28}H14z`, `fill="url(#paper)" stroke="${css(color.ink)}" stroke-width="2"`) +
      path(`M20 14h${size - 40}v${size - 28}H20z`, `fill="none" stroke="${css(color.paperEdge)}" stroke-width="6"`) +
      path(`M26 42h${size - 52}v${size - 84}H26z`, line(color.gold)) +
      corners(size, size, 'M31 68V47h21M31 60h8v-5M44 47v8h-5', line(color.gold)) +
      path(`M15 28h${size - 30}v10H15z`, 'fill="#3b2a18" fill-opacity=".16"') +
      rod(6) +
      rod(size - 28),
    { left: 60, right: 60, top: 76, bottom: 76 },
  );
}

/** The ground of a whole window. */
function window(): Drawing {
  const size = 200;
  return document(
    size,
    size,
    `<defs>${linear('paper', [color.paper, 0xf1e7d0, color.paperDeep])}</defs>` +
      path(`M0 0h${size}v${size}H0z`, 'fill="url(#paper)"') +
      path(`M7 7h${size - 14}v${size - 14}H7z`, line(color.gold, 2)) +
      path(`M12 12h${size - 24}v${size - 24}H12z`, line(color.paperEdge, 1)) +
      corners(size, size, meander(17, 30), line(color.gold, 2)),
    60,
  );
}

function card(): Drawing {
  const size = 120;
  return document(
    size,
    size,
    `<defs>${linear('paper', [0xfffaee, 0xf4ead4])}</defs>` +
      path(plaque(3, 4, 114, 114, 11), 'fill="#4a3820" fill-opacity=".22"') +
      path(plaque(2, 2, 116, 114, 11), `fill="url(#paper)" stroke="${css(color.goldDeep)}" stroke-width="1.5"`) +
      path(plaque(7, 7, 106, 104, 9), line(color.gold, 1)),
    24,
  );
}

function inset(): Drawing {
  const size = 80;
  return document(
    size,
    size,
    path(
      plaque(1, 1, 78, 78, 9),
      `fill="#7a6238" fill-opacity=".13" stroke="${css(color.paperEdge)}" stroke-width="1.5"`,
    ),
    18,
  );
}

/** Floats over everything: dark silk with a gold line. */
function tips(): Drawing {
  const size = 140;
  return document(
    size,
    size,
    `<defs>${linear('silk', [0x33474f, color.night, color.nightDeep])}</defs>` +
      path(plaque(2, 3, 136, 135, 12), 'fill="#000" fill-opacity=".35"') +
      path(plaque(2, 2, 136, 134, 12), `fill="url(#silk)" stroke="${css(color.gold)}" stroke-width="2"`) +
      path(plaque(8, 8, 124, 122, 10), `${line(color.gold, 1)} stroke-opacity=".55"`) +
      corners(size, size, 'M24 13H17v11M13 24v-7h11', line(color.goldLight, 1.3)),
    34,
  );
}

export const panels: Record<string, () => Drawing> = { popup, window, card, inset, tips };
