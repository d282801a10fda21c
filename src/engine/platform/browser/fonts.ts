import type { Font } from '../Platform';

const FAMILIES = {
  body: '"PingFang SC", "Hiragino Sans GB", "Microsoft YaHei", "Noto Sans CJK SC", "Noto Sans SC", sans-serif',
  title: '"Kaiti SC", STKaiti, KaiTi, "Noto Serif CJK SC", "Noto Serif SC", "Songti SC", SimSun, serif',
};

/** A font in the words of CSS, for the canvas and for text fields. */
export const cssFont = ({ size, face, bold, italic }: Font): string =>
  `${italic ? 'italic ' : ''}${bold ? 'bold ' : ''}${size}px ${FAMILIES[face]}`;

/** Widths grow with the size, so that one measurement serves all sizes. */
const MEASURED_SIZE = 100;
const MOST_KEPT = 20_000;

/** Gives the width of a text on one line. */
export function createMeasure(): (text: string, font: Font) => number {
  const context = document.createElement('canvas').getContext('2d')!;
  const widths = new Map<string, number>();
  let current = '';
  return (text, font) => {
    const css = cssFont({ ...font, size: MEASURED_SIZE });
    const key = `${font.face[0]}${font.bold ? 1 : 0}${font.italic ? 1 : 0}${text}`;
    let width = widths.get(key);
    if (width === undefined) {
      if (current !== css) context.font = current = css;
      width = context.measureText(text).width;
      if (widths.size >= MOST_KEPT) widths.clear();
      widths.set(key, width);
    }
    return (width * font.size) / MEASURED_SIZE;
  };
}
