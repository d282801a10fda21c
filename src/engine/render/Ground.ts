import { Container, RenderTexture, type WebGLRenderer } from 'pixi.js';
import {
  apply,
  applyInverse,
  around,
  contains,
  cornersOf,
  type Matrix,
  type Rect,
  type Size,
  type Vec2,
} from '../scene/geometry';
import type { Node } from '../scene/Node';
import type { TileLayer } from '../visuals/tiled/TileLayer';
import { packColor } from './color';
import { largestTexture } from './largestTexture';
import { NodeView } from './NodeView';
import type { Painter } from './Painter';

/** Pixels beyond each edge of the screen that are drawn as well, so that a drag does not ask for a new one at once. */
const MARGIN = 96;
/** While the player zooms, the old pixels are stretched as far as this before new ones are drawn. */
const STRETCH = 1.25;

const NOWHERE: Rect = { x: 0, y: 0, width: 0, height: 0 };

/** The part of a node's space that holds a rectangle of the space round it. */
const placeIn = (matrix: Matrix, rect: Rect) => around(cornersOf(rect).map(corner => applyInverse(matrix, corner)));

const flat = ({ x, y }: Vec2) => [x, y];

/**
 * Layers of tiles that lie directly on each other. They are drawn once, on a surface that reaches a little beyond the
 * screen, and shown from there until the screen leaves it.
 */
export class Ground {
  /** Shows the surface, in the space of the layers' parent. */
  readonly view = new NodeView();
  /** Shows only the opaque pixels of the surface, in the world's space. Drawn before all that they hide. */
  readonly front = new NodeView();
  /** Whether the surface has to be drawn again. */
  isStale = true;
  private readonly sheet = new Container();
  private surface: RenderTexture | undefined;
  private region = NOWHERE;
  /** Pixels in a unit: of the surface, of the screen that it was drawn for, and of the one last looked at. */
  private scale = 0;
  private drawnFor = 0;
  private lastScale = 0;
  private place: readonly Vec2[] = [];

  constructor(
    private readonly map: Node,
    readonly layers: readonly TileLayer[],
    private readonly painter: Painter,
  ) {
    this.sheet.addChild(...layers.map(layer => new NodeView(layer.node)));
  }

  /** Draws the surface if necessary. Returns whether the screen has to be drawn again. */
  update(pixi: WebGLRenderer, screen: Size): boolean {
    if (!this.view.isShown) {
      this.free();
      return false;
    }
    const matrix = this.map.worldMatrix;
    const scale = Math.hypot(matrix.a, matrix.b) * this.painter.scale;
    if (scale === 0) return false;
    const isZoomed = scale !== this.lastScale;
    this.lastScale = scale;
    const seen = placeIn(matrix, { x: 0, y: 0, ...screen });
    const { drawnFor } = this;
    const isSharp = scale === drawnFor || (isZoomed && Math.abs(Math.log(scale / drawnFor)) < Math.log(STRETCH));
    const isOld = this.isStale || !isSharp || !contains(this.region, seen);
    if (isOld) this.draw(pixi, seen, scale);
    return this.lay(matrix, screen) || isOld;
  }

  /** Gives the surface back, until the map is seen again. */
  free(): void {
    this.surface?.destroy(true);
    this.surface = undefined;
    this.isStale = true;
    // A frame that failed may have left half a list of what to draw.
    if (this.sheet.renderGroup) this.sheet.renderGroup.structureDidChange = true;
  }

  destroy(): void {
    this.free();
    for (const view of this.sheet.children as NodeView[]) this.painter.hold(view, view.node!, new Set());
    this.sheet.destroy({ children: true });
    this.view.destroy();
    this.front.destroy();
  }

  private draw(pixi: WebGLRenderer, seen: Rect, screenScale: number): void {
    const room = largestTexture(pixi) - 2 * MARGIN - 1;
    const scale = Math.min(screenScale, room / Math.max(seen.width, seen.height));
    const width = Math.ceil(seen.width * scale) + 2 * MARGIN;
    const height = Math.ceil(seen.height * scale) + 2 * MARGIN;
    if (this.surface?.width !== width || this.surface.height !== height) {
      this.surface?.destroy(true);
      this.surface = RenderTexture.create({ width, height, resolution: 1 });
    }
    const x = seen.x - MARGIN / scale;
    const y = seen.y - MARGIN / scale;
    this.region = { x, y, width: width / scale, height: height / scale };
    this.scale = scale;
    this.drawnFor = screenScale;
    this.isStale = false;
    this.place = [];
    for (const [i, layer] of this.layers.entries()) this.paint(this.sheet.children[i] as NodeView, layer);
    // Whoever waits for the map also waits for its tiles. The layers' views hold them.
    this.view.pictures = new Set((this.sheet.children as NodeView[]).flatMap(({ pictures }) => [...pictures]));
    this.sheet.scale.set(scale, -scale);
    this.sheet.position.set(-x * scale, height + y * scale);
    pixi.render({ container: this.sheet, target: this.surface, clearColor: [0, 0, 0, 0] });
  }

  private paint(view: NodeView, layer: TileLayer): void {
    const { active, matrix, opacity } = layer.node;
    const tiles = layer.tilesIn(layer.squares(placeIn(matrix, this.region)));
    this.painter.hold(view, layer.node, new Set(tiles.map(({ tile }) => tile.picture)));
    view.visible = active;
    view.alpha = opacity / 255;
    view.show(this.painter.tiles(tiles));
    view.move();
  }

  /** Shows the surface where its region lies, pixel on pixel unless it is stretched; tells whether it has moved. */
  private lay(matrix: Matrix, { height: top }: Size): boolean {
    const { surface, region, scale } = this;
    const density = this.painter.scale;
    const isWhole = scale === this.lastScale && matrix.b === 0 && surface !== undefined;
    let corners = cornersOf(region).map(corner => apply(matrix, corner));
    if (isWhole) {
      const x = Math.round(corners[0].x * density) / density;
      const y = top - Math.round((top - corners[0].y) * density) / density;
      corners = cornersOf({ x, y, width: surface.width / density, height: surface.height / density });
    }
    if (corners.every(({ x, y }, i) => x === this.place[i]?.x && y === this.place[i].y)) return false;
    this.place = corners;
    const inTurn = [corners[0], corners[1], corners[3], corners[2]];
    const quad = { texture: surface!, uvs: [0, 1, 1, 1, 1, 0, 0, 0], color: packColor(0xffffff), isSharp: isWhole };
    this.view.show([{ ...quad, positions: inTurn.flatMap(corner => flat(applyInverse(matrix, corner))) }]);
    this.front.show([{ ...quad, positions: inTurn.flatMap(flat), isSolid: true }]);
    return true;
  }
}
