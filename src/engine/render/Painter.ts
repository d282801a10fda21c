import { Sprite as PixiSprite, type Texture } from 'pixi.js';
import type { Picture } from '../assets/Picture';
import type { Engine } from '../Engine';
import type { Component } from '../scene/Component';
import type { Rect } from '../scene/geometry';
import type { Node } from '../scene/Node';
import { Mask } from '../visuals/Mask';
import { Particles } from '../visuals/Particles';
import { Shapes } from '../visuals/Shapes';
import { Sprite } from '../visuals/Sprite';
import { type ColoredQuads, shapeQuads } from '../visuals/shapeQuads';
import { type SpriteShape, spriteQuads } from '../visuals/spriteQuads';
import { TextBox } from '../visuals/text/TextBox';
import { inlineFoot } from '../visuals/text/TextFlow';
import type { Piece } from '../visuals/text/TextStyle';
import type { PlacedTile } from '../visuals/tiled/TileLayer';
import { packColor } from './color';
import { GlyphAtlas } from './GlyphAtlas';
import { NodeView, type Stencil } from './NodeView';
import type { QuadData } from './QuadBatcher';
import { Textures } from './Textures';
import { textQuads } from './textQuads';

const WHITE = 0xffffff;
/** The number of quads for a node's particles is always a multiple of this. */
const STEP = 16;
const WHOLE: SpriteShape = {
  mode: 'simple',
  fillType: 'horizontal',
  fillStart: 0,
  fillRange: 1,
  fillCenter: { x: 0.5, y: 0.5 },
};

const isInline = (piece: Piece) => piece.inline !== undefined;
const piecesOf = (text: TextBox) => text.lines.flatMap(line => line.pieces);
const shown = (node: Node) => node.components.filter(component => component.isOnStage);

/** Turns what a node shows into quads. */
export class Painter {
  readonly atlas = new GlyphAtlas();
  readonly textures: Textures;
  /** Pixels in a unit. */
  scale = 1;

  constructor(private readonly engine: Engine) {
    this.textures = new Textures(engine.platform, engine.pending);
  }

  /** The pictures that a node shows. */
  pictures(node: Node): Set<Picture> {
    const pictures = shown(node).flatMap(component => {
      if (component instanceof Sprite || component instanceof Mask) return component.picture ?? [];
      if (component instanceof Particles) return component.picture ?? [];
      if (component instanceof TextBox) return piecesOf(component).flatMap(piece => piece.inline?.picture ?? []);
      return [];
    });
    return new Set(pictures);
  }

  /** Has a view's pictures loaded, and lets go of those that it no longer shows. */
  hold(view: NodeView, node: Node, pictures: ReadonlySet<Picture>): void {
    for (const picture of pictures) if (!view.pictures.has(picture)) this.textures.use(picture, node);
    for (const picture of view.pictures) if (!pictures.has(picture)) this.textures.release(picture, node);
    view.pictures = pictures;
  }

  quads(node: Node): QuadData[] {
    return shown(node).flatMap(component => this.paint(component));
  }

  plain({ positions, uvs: shares, color, opacity }: ColoredQuads): QuadData {
    const uvs: number[] = [];
    for (let i = 0; i < shares.length; i += 2) {
      const { u, v } = GlyphAtlas.plainPlace(shares[i]);
      uvs.push(u, v);
    }
    return { texture: this.atlas.plain.texture, positions, uvs, color: packColor(color, opacity) };
  }

  /** The shape of a mask; one whose picture has not come yet cuts nothing. */
  stencil({ shape, picture, inverted, node }: Mask): Stencil | undefined {
    const { box } = node;
    if (shape === 'picture') {
      const texture = picture && this.textures.get(picture);
      if (!texture) return undefined;
      const sprite = new PixiSprite({ texture, width: box.width, height: -box.height });
      sprite.position.set(box.x, box.y + box.height);
      return { shape: sprite, isInverted: inverted };
    }
    const view = new NodeView();
    const kind = shape === 'ellipse' ? 'oval' : 'box';
    view.show(shapeQuads({ kind, fill: WHITE }, box, this.scale, 0).map(quads => this.plain(quads)));
    return { shape: view, isInverted: inverted };
  }

  tiles(tiles: readonly PlacedTile[]): QuadData[] {
    const runs: { texture: Texture; positions: number[]; uvs: number[]; color: number }[] = [];
    for (const placed of tiles) {
      const texture = this.textures.get(placed.tile.picture);
      if (!texture) continue;
      let run = runs.at(-1);
      if (run?.texture !== texture) runs.push((run = { texture, positions: [], uvs: [], color: packColor(WHITE) }));
      const { x, y } = placed;
      const { width, height } = placed.tile.part;
      run.positions.push(x, y, x + width, y, x + width, y + height, x, y + height);
      run.uvs.push(...tileUvs(placed));
    }
    return runs;
  }

  private paint(component: Component): QuadData[] {
    if (component instanceof Sprite) {
      const { picture, tint, grayscale, node } = component;
      return picture ? this.picture(picture, node.box, component, packColor(tint), grayscale) : [];
    }
    if (component instanceof TextBox) return this.text(component);
    if (component instanceof Shapes) {
      const { box } = component.node;
      return component.shapes.flatMap(shape => shapeQuads(shape, box, this.scale).map(quads => this.plain(quads)));
    }
    if (component instanceof Particles) return this.particles(component);
    return [];
  }

  private particles({ picture, color, glow, flying }: Particles): QuadData[] {
    const texture = picture ? this.textures.get(picture) : this.atlas.plain.texture;
    if (!texture) return [];
    const positions: number[] = [];
    const uvs: number[] = [];
    const colors: number[] = [];
    const plain = GlyphAtlas.plainPlace(1);
    for (const { x, y, angle, size, opacity } of flying) {
      const radians = (angle * Math.PI) / 180;
      const cos = (Math.cos(radians) * size) / 2;
      const sin = (Math.sin(radians) * size) / 2;
      positions.push(x - cos + sin, y - sin - cos, x + cos + sin, y + sin - cos);
      positions.push(x + cos - sin, y + sin + cos, x - cos - sin, y - sin + cos);
      if (picture) uvs.push(0, 1, 1, 1, 1, 0, 0, 0);
      else for (let i = 0; i < 4; i++) uvs.push(plain.u, plain.v);
      colors.push(packColor(color, opacity));
    }
    // Another number of quads has all batches built anew, so quads without a size fill up to the next multiple.
    for (let i = flying.length; i % STEP !== 0; i++) {
      for (let corner = 0; corner < 4; corner++) {
        positions.push(0, 0);
        uvs.push(0, 0);
      }
      colors.push(0);
    }
    return [{ texture, positions, uvs, color: colors, isGlowing: glow }];
  }

  private picture(picture: Picture, box: Rect, shape: SpriteShape, color: number, isGrey = false): QuadData[] {
    const texture = shape.mode === 'tiled' ? this.textures.getTiles(picture) : this.textures.get(picture);
    if (!texture) return [];
    const { positions, uvs } = spriteQuads(box, picture, shape);
    return [{ texture, positions, uvs, color, isGrey }];
  }

  private text(text: TextBox): QuadData[] {
    const pieces = piecesOf(text);
    const characters = textQuads(pieces, this.atlas, this.engine.characterWidths, this.scale * enlargement(text.node));
    const pictures = pieces.filter(isInline).flatMap(piece => {
      const { picture, width, height } = piece.inline!;
      const box = { x: piece.x, y: piece.y + inlineFoot(piece), width, height };
      return this.picture(picture, box, WHOLE, packColor(WHITE, piece.style.opacity));
    });
    return [...characters, ...pictures];
  }
}

/** Returns by how much layouts enlarge a node. Characters are drawn for that size, since stretched ones are soft. */
function enlargement(node: Node): number {
  let scale = 1;
  for (let outer: Node | undefined = node; outer; outer = outer.parent) scale *= outer.layoutScale;
  return Math.max(scale, 1);
}

/** The corners of a tile in its picture, half a pixel further in, so that its neighbours do not shine through. */
function tileUvs({ tile, isMirroredX, isMirroredY, isTurned }: PlacedTile): number[] {
  const { picture, part } = tile;
  const u = [(part.x + 0.5) / picture.width, (part.x + part.width - 0.5) / picture.width];
  const v = [(part.y + part.height - 0.5) / picture.height, (part.y + 0.5) / picture.height];
  const corners = [
    [0, 0],
    [1, 0],
    [1, 1],
    [0, 1],
  ];
  return corners.flatMap(([right, up]) => {
    const [x, y] = [isMirroredX ? 1 - right : right, isMirroredY ? 1 - up : up];
    // A turned tile is mirrored at the line from its top left to its bottom right corner.
    return isTurned ? [u[1 - y], v[1 - x]] : [u[x], v[y]];
  });
}
