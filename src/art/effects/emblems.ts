import type { Drawing } from '#engine';
import { emboss, materials } from '../emboss';
import { css, document, linear } from '../svg';
import { lettering } from '../text';
import type { Shades } from '../theme';
import { ring } from './lights';
import { brushStroke } from './things';
import { tints } from './tints';

/** Words in metal with a dark edge, leaning forwards, round (0, 0). */
function warCry(text: string, size: number, { light, base, deep }: Shades): string {
  const letters = { x: 0, y: 0, size };
  return (
    `<defs>${linear('cry', [0xffffff, light, base, deep])}</defs><g transform="skewX(-8)">` +
    lettering(text, { ...letters, fill: '#2a0c08', edge: '#2a0c08', edgeWidth: size / 6 }) +
    lettering(text, { ...letters, fill: 'url(#cry)', edge: css(light), edgeWidth: size / 40 }) +
    '</g>'
  );
}

/** Strikes in when a fight begins. */
export const startEmblem = (): Drawing =>
  document(
    480,
    300,
    `<g transform="translate(110 20) scale(1.3)">${ring(tints.gold).svg}</g>` +
      `<g transform="translate(95 5) scale(2.9)">${emboss('crossedSwords', materials.silver, 'x', 3)}</g>` +
      `<g transform="translate(10 96) rotate(-4) scale(1.6 1.9)">${brushStroke(tints.blood).svg}</g>` +
      `<g transform="translate(240 150)">${warCry('开战', 124, tints.gold)}</g>`,
  );

/** The count of a fighter's kills; it grows hotter with them. It lies in front of the killer, below the face. */
export function killCount(count: number): Drawing {
  const text = `${'零首双三四五六七八九'[count] ?? count}杀`;
  const tint = [tints.steel, tints.gold, tints.fire][Math.min(count >> 1, 2)];
  return document(96, 48, `<g transform="translate(48 24)">${warCry(text, 34, tint)}</g>`);
}
