import type { Drawing } from '#engine';
import { plaque } from '../shapes';
import { css, document, linear, path } from '../svg';
import { lettering } from '../text';
import { color } from '../theme';
import { cinnabar, night, silk } from './silk';

/** The head of a whole window: silk that ends in a gold seam and a row of clouds. */
function titleBar(): Drawing {
  const cloud = 'M0 0c4-9 14-9 17-2 2-5 9-5 11 0 4-2 9 0 9 5';
  const clouds = [0, 1, 2, 3, 4].map(index => path(cloud, `transform="translate(${8 + index * 37} 76)"`)).join('');
  return document(
    200,
    92,
    `<defs>${silk('s', night)}</defs>${path('M0 0h200v84H0z', 'fill="url(#s)"')}` +
      `<g fill="none" stroke="${css(color.gold)}" stroke-opacity=".35" stroke-width="1.4">${clouds}</g>` +
      path('M0 84h200v3H0z', `fill="${css(color.gold)}"`) +
      path('M0 87h200v5H0z', 'fill="#1b130a" fill-opacity=".25"'),
    { left: 8, right: 8, top: 40, bottom: 34 },
  );
}

/** A name board that hangs over the upper rod of a popup. */
const nameBoard = (): Drawing =>
  document(
    200,
    66,
    `<defs>${silk('s', night)}</defs>${path(plaque(3, 5, 194, 59, 13), 'fill="#000" fill-opacity=".35"')}` +
      path(plaque(3, 2, 194, 59, 13), `fill="url(#s)" stroke="${css(color.gold)}" stroke-width="2.5"`) +
      path(plaque(9, 8, 182, 47, 11), `fill="none" stroke="${css(color.gold)}" stroke-width="1" stroke-opacity=".6"`) +
      `<g fill="${css(color.gold)}">${path('M24 31.5l7-7 7 7-7 7zM162 31.5l7-7 7 7-7 7z', '')}</g>`,
    { left: 50, right: 50, top: 30, bottom: 30 },
  );

const ribbon = (): Drawing =>
  document(
    260,
    72,
    `<defs>${silk('s', cinnabar)}</defs>` +
      path('M2 20h44v44H2l13-22zM258 20h-44v44h44l-13-22z', `fill="${css(color.cinnabarDeep)}" stroke="#40100a"`) +
      path('M30 4h200v52H30z', `fill="url(#s)" stroke="${css(0x4f130d)}" stroke-width="1.5"`) +
      path('M30 9.5h200M30 50.5h200', `stroke="${css(color.goldLight)}" stroke-width="1.5"`) +
      path('M30 56l16 8v-8zM230 56l-16 8v-8z', 'fill="#40100a"'),
    { left: 60, right: 60, top: 30, bottom: 30 },
  );

/** A dry brush stroke under a heading. */
const stroke = (): Drawing =>
  document(
    240,
    44,
    path(
      'M4 25c8-9 30-14 62-15 60-3 120-5 168 3 4 3 0 6-6 7 4 2 3 5-4 6-46 7-110 7-160 8-22 1-42 3-54-1 6-2 4-4-2-5-5 0-6-2-4-3z',
      `fill="${css(color.ink)}" fill-opacity=".86"`,
    ) +
      path(
        'M150 15c30-2 52-1 72 2-24-1-48 0-72 2zM170 29c20 0 34-1 46-3-12 4-28 5-46 5zM20 27c20-4 44-5 70-5-24 2-48 4-70 7z',
        `fill="${css(color.paper)}" fill-opacity=".35"`,
      ),
    { left: 60, right: 70, top: 20, bottom: 20 },
  );

/** The name of the game, brushed large, with the seal of its maker. */
const logo = (): Drawing =>
  document(
    430,
    230,
    `<defs>${linear('l', [0x4a5a5e, 0x1c2a2e, 0x0c1518])}${silk('s', cinnabar)}</defs>` +
      path(
        'M20 150C60 120 120 132 190 128C270 122 350 112 410 132C380 150 330 148 300 160C230 176 120 168 70 176C40 178 14 166 20 150z',
        'fill="#fffaf0" fill-opacity=".55"',
      ) +
      lettering('仙', { x: 120, y: 110, size: 180, fill: 'url(#l)', edge: '#fffaf0', edgeWidth: 10 }) +
      lettering('途', { x: 282, y: 124, size: 160, fill: 'url(#l)', edge: '#fffaf0', edgeWidth: 10 }) +
      path(plaque(372, 60, 42, 84, 6), `fill="url(#s)" stroke="${css(color.goldLight)}" stroke-width="1.5"`) +
      lettering('问', { x: 393, y: 82, size: 30, fill: '#fff3dc' }) +
      lettering('道', { x: 393, y: 120, size: 30, fill: '#fff3dc' }),
  );

export const titles: Record<string, () => Drawing> = { bar: titleBar, board: nameBoard, ribbon, stroke, logo };
