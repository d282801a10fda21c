import type { Drawing } from '#engine';
import { hash, pick } from '../chance';
import { plaque, rounded } from '../shapes';
import { css, document, linear, mix, path, radial } from '../svg';
import { lettering } from '../text';
import { color, type Shades } from '../theme';
import type { WordStyle } from '../words';

/** Brushed gold letters that can be read on silk as well as on paper: their own edge fattens the fine strokes. */
function heading(text: string): Drawing {
  const size = 36;
  const spacing = 4;
  const width = text.length * (size + spacing) + 16;
  const place = { x: width / 2, y: 26, size, spacing };
  const shade = '#3a2412';
  return document(
    width,
    52,
    `<defs>${linear('g', [0xfffdf0, 0xfbe6ae, 0xecb653])}</defs>` +
      lettering(text, { ...place, fill: shade, edge: shade, edgeWidth: 7 }) +
      lettering(text, { ...place, fill: 'url(#g)', edge: 'url(#g)', edgeWidth: 1 }),
  );
}

/** Pressed in cinnabar, a little askew. */
function seal(text: string): Drawing {
  const width = text.length * 26 + 26;
  return document(
    width + 12,
    62,
    `<g transform="rotate(-8 ${width / 2 + 6} 31)">${path(plaque(8, 12, width - 4, 38, 7), `fill="#f8e6d4" fill-opacity=".8" stroke="${css(color.cinnabar)}" stroke-width="3"`)}` +
      path(plaque(12.5, 16.5, width - 13, 29, 5), `fill="none" stroke="${css(color.cinnabar)}" stroke-width="1"`) +
      `${lettering(text, { x: width / 2 + 6, y: 31, size: 24, fill: css(color.cinnabar), spacing: 1 })}</g>`,
  );
}

const tagColors = [color.cinnabar, color.jadeDeep, 0x35658a, 0x9a6a24, 0x6b4791];

function tag(text: string): Drawing {
  const width = text.length * 19 + 20;
  const base = pick(tagColors, hash(text));
  return document(
    width,
    30,
    `<defs>${linear('t', [mix(base, 0xffffff, 0.25), base])}</defs>${path(`M1 1h${width - 2}l-6 14 6 14H1z`, `fill="url(#t)" stroke="${css(mix(base, 0, 0.45))}" stroke-width="1.5"`)}` +
      lettering(text, { x: width / 2 - 2, y: 15, size: 18, fill: '#fff6e0' }),
  );
}

/** How a fight ended, as one great character. */
function outcome(text: string): Drawing {
  const [light, base, deep] =
    text === '胜'
      ? [0xfff3c4, 0xe0a33c, 0x8c2f1a]
      : text === '败'
        ? [0xe6e9ec, 0x8f9aa3, 0x37424b]
        : [0xe2f1e6, 0x7bb09a, 0x2f5f54];
  return document(
    72,
    72,
    `<defs>${radial('o', [mix(deep, light, 0.25), deep])}${linear('l', [light, base])}</defs>` +
      path(
        'M36 3C54 1 70 16 69 35C70 55 55 70 36 69C17 70 2 55 3 36C2 17 17 2 36 3z',
        `fill="url(#o)" stroke="${css(base)}" stroke-width="2.5"`,
      ) +
      path(
        'M12 20C20 8 38 4 52 10M60 52C54 62 42 66 30 64',
        `fill="none" stroke="${css(light)}" stroke-opacity=".5" stroke-width="2" stroke-linecap="round"`,
      ) +
      lettering(text, { x: 36, y: 36, size: 42, fill: 'url(#l)', edge: css(mix(deep, 0, 0.5)), edgeWidth: 4 }),
  );
}

const styles: Record<WordStyle, (text: string) => Drawing> = { heading, seal, tag, outcome };

export const written = (style: WordStyle, text: string): Drawing => styles[style](text);

/** A small plate in the colours given, with a text on it. */
export function plate(text: string, { light, base, deep }: Shades, width = text.length * 20 + 18): Drawing {
  return document(
    width,
    32,
    `<defs>${linear('p', [mix(base, light, 0.4), base, mix(base, deep, 0.6)])}</defs>` +
      path(
        plaque(1.5, 1.5, width - 3, 29, 6),
        `fill="url(#p)" stroke="${css(mix(deep, 0, 0.35))}" stroke-width="1.8"`,
      ) +
      path(
        plaque(4.5, 4.5, width - 9, 23, 4.5),
        `fill="none" stroke="${css(light)}" stroke-width="1" stroke-opacity=".8"`,
      ) +
      lettering(text, { x: width / 2, y: 16, size: 19, fill: '#fffaf0', edge: css(mix(deep, 0, 0.3)), edgeWidth: 3 }),
  );
}

/** A round seal with one character. */
export function roundSeal(sign: string, { light, base, deep }: Shades, size = 44): Drawing {
  return document(
    size,
    size,
    `<svg viewBox="0 0 44 44"><defs>${radial('s', [mix(base, light, 0.45), base, deep], 'cy=".35"')}</defs>` +
      `<circle cx="22" cy="22" r="20.5" fill="url(#s)" stroke="${css(mix(deep, 0, 0.3))}" stroke-width="2"/>` +
      `<circle cx="22" cy="22" r="17.5" fill="none" stroke="${css(light)}" stroke-width="1.4" stroke-opacity=".85"/>` +
      `${lettering(sign, { x: 22, y: 22, size: 23, fill: '#fffaf0', edge: css(mix(deep, 0, 0.25)), edgeWidth: 3 })}</svg>`,
  );
}

/** A badge that names a title: a board between two wings of cloud. */
export function titleBadge(text: string, { light, base, deep }: Shades, scale: number): Drawing {
  const wing = 'M46 14C34 4 18 6 12 16C4 14 0 24 8 28C2 34 10 42 18 38C24 44 38 42 46 36z';
  return document(
    Math.round(160 * scale),
    Math.round(50 * scale),
    `<svg viewBox="0 0 160 50"><defs>${linear('b', [mix(base, light, 0.5), base, deep])}${linear('w', [0xfff3c8, 0xd9a03f, 0x8f5f1e])}</defs>` +
      `<g fill="url(#w)" stroke="#4a2d0c" stroke-width="1.2">${path(wing, '')}${path(wing, 'transform="matrix(-1 0 0 1 160 0)"')}</g>` +
      path(rounded(34, 6, 92, 38, 8), `fill="url(#b)" stroke="${css(color.goldLight)}" stroke-width="2"`) +
      `${lettering(text, { x: 80, y: 25, size: 27, fill: '#fff8e4', edge: css(mix(deep, 0, 0.4)), edgeWidth: 4, spacing: 3 })}</svg>`,
  );
}
