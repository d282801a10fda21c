import simplified from '@fontsource-variable/noto-sans-sc/index.css?inline';
import traditional from '@fontsource-variable/noto-sans-tc/index.css?inline';

/** One file of a face, and the characters that it holds. */
interface Slice {
  readonly family: string;
  readonly unicodeRange: string;
  readonly file: Blob;
}

const WEIGHTS = '100 900';
const LETTERING = /<text\b[^>]*>(.*?)<\/text>/g;

/** The faces that come with the game, for devices without Chinese ones. The second holds what the first one lacks. */
export class ShippedFont {
  private constructor(private readonly slices: readonly Slice[]) {}

  /** Fetches all of it: what players write may need any character, and a text cannot wait while it is measured. */
  static async load(): Promise<ShippedFont> {
    const sheet = new CSSStyleSheet();
    sheet.replaceSync(simplified + traditional);
    const rules = Array.from(sheet.cssRules).filter(rule => rule instanceof CSSFontFaceRule);
    return new ShippedFont(await Promise.all(rules.map(loadSlice)));
  }

  /** A drawing cannot reach the page's fonts, so it takes along the slices for its own characters. */
  async embedIn(svg: string): Promise<string> {
    const characters = Array.from(svg.matchAll(LETTERING), ([, text]) => [...text]).flat();
    const needed = this.slices.filter(slice => characters.some(character => holds(slice, character)));
    if (needed.length === 0) return svg;
    const faces = await Promise.all(needed.map(fontFaceRule));
    const families = [...new Set(needed.map(slice => `"${slice.family}"`))];
    return svg.replace(/<\/svg>\s*$/, `<style>${faces.join('')}text{font-family:${families}}</style></svg>`);
  }
}

async function loadSlice({ style }: CSSFontFaceRule): Promise<Slice> {
  const family = style.getPropertyValue('font-family').replaceAll('"', '');
  const unicodeRange = style.getPropertyValue('unicode-range');
  const [, url] = /url\("(.+?)"\)/.exec(style.getPropertyValue('src'))!;
  const response = await fetch(url);
  if (!response.ok) throw new Error(`${url} answered with status ${response.status}`);
  const file = await response.blob();
  const face = new FontFace(family, await file.arrayBuffer(), { weight: WEIGHTS, unicodeRange });
  document.fonts.add(await face.load());
  return { family, unicodeRange, file };
}

function holds({ unicodeRange }: Slice, character: string): boolean {
  const code = character.codePointAt(0)!;
  return Array.from(unicodeRange.matchAll(/U\+(\w+)(?:-(\w+))?/gi)).some(
    ([, first, last = first]) => code >= Number.parseInt(first, 16) && code <= Number.parseInt(last, 16),
  );
}

async function fontFaceRule({ family, unicodeRange, file }: Slice): Promise<string> {
  const source = await dataUrl(file);
  return `@font-face{font-family:"${family}";font-weight:${WEIGHTS};unicode-range:${unicodeRange};src:url(${source})}`;
}

function dataUrl(file: Blob): Promise<string> {
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(reader.result as string);
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(file);
  });
}
