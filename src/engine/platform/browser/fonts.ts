import type { Font } from '../Platform';

const FAMILIES = {
  body: '"PingFang SC", "Hiragino Sans GB", "Microsoft YaHei", "Noto Sans CJK SC", "Noto Sans SC", sans-serif',
  title: '"Kaiti SC", STKaiti, KaiTi, "Noto Serif CJK SC", "Noto Serif SC", "Songti SC", SimSun, serif',
};

/** A font in the words of CSS, for the canvas and for text fields. */
export const cssFont = ({ size, face, bold, italic }: Font): string =>
  `${italic ? 'italic ' : ''}${bold ? 'bold ' : ''}${size}px ${FAMILIES[face]}`;

/** Gives the width of a text on one line. */
export function createMeasure(): (text: string, font: Font) => number {
  const context = document.createElement('canvas').getContext('2d')!;
  return (text, font) => {
    context.font = cssFont(font);
    return context.measureText(text).width;
  };
}
