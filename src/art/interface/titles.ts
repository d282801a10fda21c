/*
 * Draws the ornaments that carry titles, from the bar of a window to the logo. Silk, where it is
 * used, is the gradient "s", which a drawing has to place in its own defs so that url(#s) can find
 * it. Shapes are painted from back to front, so the order of the path calls decides what covers
 * what. The table at the end gives the names under which the drawings are asked for.
 */
import type { Drawing } from '#engine';
import { curls, puffs } from '../scenes/life';
import { onBothSides, plaque, rounded } from '../shapes';
import { css, document, linear, path } from '../svg';
import { lettering } from '../text';
import { color } from '../theme';
import { cinnabar, night, silk } from './silk';

/** The head of a whole window: silk that ends in a gold seam, with clouds that rise from it on both sides of the title. */
function titleBar(): Drawing {
  // The puffs take the stroke width of 2.4 from the group around them and the curls set 2; the
  // scale of .64 thins both, to about 1.5 and 1.3.
  const cloud = `<g transform="translate(92 44) scale(.64)">${path(puffs, '')}${path(curls, 'stroke-width="2"')}</g>`;
  // The clip ends at 84, where the gold seam begins, so no cloud runs over the seam or the shadow
  // below it, from 87 to 92. Side margins of 318 leave just 4 of the 640 between them.
  return document(
    640,
    92,
    `<defs>${silk(night)}<clipPath id="c">${path('M0 0h640v84H0z', '')}</clipPath></defs>${path('M0 0h640v84H0z', 'fill="url(#s)"')}` +
      `<g clip-path="url(#c)" fill="none" stroke="${css(color.gold)}" stroke-opacity=".3" stroke-width="2.4">${onBothSides(cloud, 640)}</g>` +
      path('M0 79h640', `stroke="${css(color.gold)}" stroke-opacity=".5"`) +
      path('M0 84h640v3H0z', `fill="${css(color.gold)}"`) +
      path('M0 87h640v5H0z', 'fill="#1b130a" fill-opacity=".25"'),
    { left: 318, right: 318, top: 4, bottom: 84 },
  );
}

/** A name board that hangs over the upper rod of a popup. */
const nameBoard = (): Drawing =>
  document(
    200,
    66,
    `<defs>${silk(night)}</defs>${path(plaque(3, 5, 194, 59, 13), 'fill="#000" fill-opacity=".35"')}` +
      path(plaque(3, 2, 194, 59, 13), `fill="url(#s)" stroke="${css(color.gold)}" stroke-width="2.5"`) +
      path(plaque(9, 8, 182, 47, 11), `fill="none" stroke="${css(color.gold)}" stroke-width="1" stroke-opacity=".6"`) +
      `<g fill="${css(color.gold)}">${path('M24 31.5l7-7 7 7-7 7zM162 31.5l7-7 7 7-7 7z', '')}</g>`,
    { left: 50, right: 50, top: 30, bottom: 30 },
  );

/**
 * The tails are drawn first and reach in to 46, so the band, which begins at 30, covers their
 * inner ends. The dark triangles join the band's lower edge at 56 to that of the tails at 64 and
 * read as the folded cloth between them.
 */
const ribbon = (): Drawing =>
  document(
    260,
    72,
    `<defs>${silk(cinnabar)}</defs>` +
      path('M2 20h44v44H2l13-22zM258 20h-44v44h44l-13-22z', `fill="${css(color.cinnabarDeep)}" stroke="#40100a"`) +
      path('M30 4h200v52H30z', `fill="url(#s)" stroke="${css(0x4f130d)}" stroke-width="1.5"`) +
      path('M30 9.5h200M30 50.5h200', `stroke="${css(color.goldLight)}" stroke-width="1.5"`) +
      path('M30 56l16 8v-8zM230 56l-16 8v-8z', 'fill="#40100a"'),
    { left: 60, right: 60, top: 30, bottom: 30 },
  );

/** A broad stroke of the brush: it is dry where it begins and ends, and even between. */
const stroke = (): Drawing =>
  document(
    240,
    72,
    `<defs>${linear('ink', [0x3a4a50, color.nightDeep], 'x2="1" y2="0"')}</defs>` +
      path(
        'M16 17C28 9 44 8 62 8H168C194 7 214 8 234 13L222 17L238 21L226 26L232 30V42L220 47L231 53L212 58C198 62 184 64 168 64H62C44 65 26 64 8 59L20 54L3 48L14 42V30L5 25L19 22z',
        'fill="url(#ink)" fill-opacity=".92"',
      ) +
      path(
        'M8 55h40M24 60h26M176 13h44M186 18h26M190 57h22M12 27h16M214 44h12',
        `stroke="${css(color.paper)}" stroke-opacity=".28" stroke-width="1.6" stroke-linecap="round"`,
      ),
    { left: 62, right: 72, top: 30, bottom: 30 },
  );

/** A hand scroll, drawn open between its two rods. */
function handscroll(): Drawing {
  const [width, height] = [200, 84];
  // The left end alone, which onBothSides repeats on the right. The knob is 78 high and the rod
  // 58: because the rod is painted over it, 10 of jade show above and 10 below.
  const end =
    path('M20 12h15v60H20z', `fill="url(#s)" stroke="${css(color.ink)}" stroke-width="1.5"`) +
    path('M31.5 13v58', `stroke="${css(color.goldLight)}" stroke-width="1.5"`) +
    path(rounded(8, 3, 14, 78, 6), `fill="url(#knob)" stroke="${css(color.ink)}" stroke-width="1.5"`) +
    path('M7 13h16v58H7z', `fill="url(#rod)" stroke="${css(color.ink)}" stroke-width="1.5"`) +
    path('M7 13h16v5H7zM7 66h16v5H7z', `fill="${css(color.gold)}" stroke="${css(color.ink)}"`);
  return document(
    width,
    height,
    `<defs>${silk(cinnabar)}${linear('paper', [color.paperDeep, 0xfffaee, 0xfffaee, color.paperDeep])}` +
      `${linear('rod', [0x7a5138, 0x4c2d1f, 0x2b1811], 'x2="1" y2="0"')}${linear('knob', [color.jadeLight, color.jade, color.jadeDeep])}</defs>` +
      path('M14 20h172v60H14z', 'fill="#000" fill-opacity=".3"') +
      path('M20 12h160v60H20z', `fill="url(#paper)" stroke="${css(color.ink)}" stroke-width="2"`) +
      path('M36 17.5h128M36 66.5h128', `stroke="${css(color.gold)}" stroke-width="1.5"`) +
      onBothSides(end, width),
    { left: 60, right: 60, top: 40, bottom: 40 },
  );
}

/** The name of the game, brushed large, with the seal of its maker. */
const logo = (): Drawing =>
  document(
    430,
    230,
    `<defs>${linear('l', [0x4a5a5e, 0x1c2a2e, 0x0c1518])}${silk(cinnabar)}</defs>` +
      lettering('仙', { x: 120, y: 110, size: 180, fill: 'url(#l)', edge: '#fffaf0', edgeWidth: 10 }) +
      lettering('途', { x: 282, y: 124, size: 160, fill: 'url(#l)', edge: '#fffaf0', edgeWidth: 10 }) +
      path(plaque(372, 60, 42, 84, 6), `fill="url(#s)" stroke="${css(color.goldLight)}" stroke-width="1.5"`) +
      lettering('问', { x: 393, y: 82, size: 30, fill: '#fff3dc' }) +
      lettering('道', { x: 393, y: 120, size: 30, fill: '#fff3dc' }),
  );

/**
 * All but the logo give margins to document. Those of the stroke are uneven, 62 and 72, because
 * its even part runs from 62 to 168 in a width of 240.
 */
export const titles: Record<string, () => Drawing> = {
  bar: titleBar,
  board: nameBoard,
  ribbon,
  stroke,
  handscroll,
  logo,
};
