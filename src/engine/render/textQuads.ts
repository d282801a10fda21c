import type { CharacterWidths } from '../visuals/text/CharacterWidths';
import { clusters } from '../visuals/text/clusters';
import type { Piece } from '../visuals/text/TextStyle';
import { packColor } from './color';
import { type Glyph, GlyphAtlas, PAGE, type Page } from './GlyphAtlas';
import type { QuadData } from './QuadBatcher';

const WHITE = 0xffffff;

interface Layer {
  readonly positions: number[];
  readonly uvs: number[];
  readonly color: number[];
}

const layerOf = (layers: Map<Page, Layer>, page: Page): Layer => {
  let layer = layers.get(page);
  if (!layer) layers.set(page, (layer = { positions: [], uvs: [], color: [] }));
  return layer;
};

/** The quads of a text; all outlines lie below all characters. `scale` is the number of pixels in a unit. */
export function textQuads(
  pieces: readonly Piece[],
  atlas: GlyphAtlas,
  widths: CharacterWidths,
  scale: number,
): QuadData[] {
  const outlines = new Map<Page, Layer>();
  const characters = new Map<Page, Layer>();
  for (const piece of pieces) {
    const { style } = piece;
    if (style.outlineWidth > 0) write(outlines, piece, true);
    write(characters, piece, false);
    if (style.underline) underline(layerOf(characters, atlas.plain), piece, scale);
  }
  return [...outlines, ...characters].map(([{ texture }, layer]) => ({ texture, ...layer, isSharp: true }));

  function write(layers: Map<Page, Layer>, { text, style, x, y }: Piece, isOutline: boolean): void {
    const glyphOf = atlas.font(style, scale, isOutline);
    const widthOf = widths.of(style);
    const color = isOutline
      ? packColor(style.outlineColor, style.outlineOpacity)
      : packColor(style.color, style.opacity);
    const base = Math.round(y * scale);
    let pen = x;
    for (const character of clusters(text)) {
      if (character.trim()) {
        const glyph = glyphOf(character);
        const own = glyph.isColored && !isOutline ? packColor(WHITE, style.opacity) : color;
        addGlyph(layerOf(layers, glyph.page), glyph, Math.round(pen * scale), base, scale, own);
      }
      pen += widthOf(character) * style.size;
    }
  }
}

/** `x` and `y` are whole pixels, so that all characters of a text move together. */
function addGlyph(layer: Layer, glyph: Glyph, x: number, y: number, scale: number, color: number): void {
  const left = (x - glyph.left) / scale;
  const top = (y + glyph.top) / scale;
  const right = left + glyph.width / scale;
  const bottom = top - glyph.height / scale;
  layer.positions.push(left, top, right, top, right, bottom, left, bottom);
  const u = glyph.x / PAGE;
  const v = glyph.y / PAGE;
  const farU = u + glyph.width / PAGE;
  const farV = v + glyph.height / PAGE;
  layer.uvs.push(u, v, farU, v, farU, farV, u, farV);
  layer.color.push(color);
}

function underline(layer: Layer, { x, y, width, style }: Piece, scale: number): void {
  const thickness = Math.max(1, Math.round((style.size * scale) / 16)) / scale;
  const top = Math.round((y - style.size * 0.1) * scale) / scale;
  layer.positions.push(x, top, x + width, top, x + width, top - thickness, x, top - thickness);
  const { u, v } = GlyphAtlas.plainPlace(1);
  layer.uvs.push(u, v, u, v, u, v, u, v);
  layer.color.push(packColor(style.color, style.opacity));
}
