import { css } from './svg';
import { color } from './theme';

/** The faces that systems have for brushed and printed characters. */
const faces = "'Kaiti SC',STKaiti,KaiTi,'Noto Serif CJK SC','Songti SC',SimSun,serif";

export interface Lettering {
  readonly x: number;
  /** The middle of the characters. */
  readonly y: number;
  readonly size: number;
  readonly fill?: string;
  readonly edge?: string;
  readonly edgeWidth?: number;
  readonly spacing?: number;
}

const escaped: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;' };

export const lettering = (
  text: string,
  { x, y, size, fill = css(color.ink), edge, edgeWidth = size / 7, spacing = 0 }: Lettering,
): string =>
  `<text x="${x + spacing / 2}" y="${Math.round((y + size * 0.36) * 10) / 10}" font-family="${faces}" font-weight="700" font-size="${size}" text-anchor="middle" fill="${fill}"` +
  (edge
    ? ` stroke="${edge}" stroke-width="${Math.round(edgeWidth * 10) / 10}" stroke-linejoin="round" paint-order="stroke"`
    : '') +
  (spacing ? ` letter-spacing="${spacing}"` : '') +
  `>${text.replace(/[&<>]/g, sign => escaped[sign])}</text>`;
