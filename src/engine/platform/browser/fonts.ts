import type { Font } from '../Platform';
import type { ShippedFont } from './ShippedFont';

/** Known to the page only once the shipped font has been loaded. */
const SHIPPED = '"Noto Sans SC Variable", "Noto Sans TC Variable"';
const FAMILIES = {
  body: `"PingFang SC", "Hiragino Sans GB", "Microsoft YaHei", "Noto Sans CJK SC", "Noto Sans SC", ${SHIPPED}, sans-serif`,
  title: `"Kaiti SC", STKaiti, KaiTi, "Noto Serif CJK SC", "Noto Serif SC", "Songti SC", SimSun, ${SHIPPED}, serif`,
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

/** 一 is one flat stroke; what a device draws for a character that it lacks is a tall box, or nothing. */
function canWriteChinese(): boolean {
  const size = 100;
  const context = document.createElement('canvas').getContext('2d')!;
  context.font = cssFont({ size, face: 'body', bold: false, italic: false });
  const { actualBoundingBoxAscent, actualBoundingBoxDescent } = context.measureText('一');
  const height = actualBoundingBoxAscent + actualBoundingBoxDescent;
  return height > 0 && height < size / 2;
}

/** Brings the game's own font where the device has no Chinese one. Without it the game still starts. */
export async function loadMissingFont(): Promise<ShippedFont | undefined> {
  if (canWriteChinese()) return undefined;
  try {
    const { ShippedFont } = await import('./ShippedFont');
    return await ShippedFont.load();
  } catch (error) {
    console.error('The Chinese font cannot be loaded:', error);
    return undefined;
  }
}
