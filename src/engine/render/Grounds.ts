import { Container, type WebGLRenderer } from 'pixi.js';
import type { Size } from '../scene/geometry';
import type { Node } from '../scene/Node';
import { TileLayer } from '../visuals/tiled/TileLayer';
import { Ground } from './Ground';
import type { NodeView } from './NodeView';
import type { Painter } from './Painter';

/** The grounds of all maps that have been seen. */
export class Grounds {
  /**
   * The shown map's grounds from the topmost down, drawn before everything else: what they hide is not filled. Each
   * marks its pixels with a depth of its own.
   */
  readonly front = new Container();
  private readonly known = new Map<Node, readonly Ground[]>();
  private leading: readonly Ground[] = [];

  constructor(private readonly painter: Painter) {}

  /** Finds out which layers of a map lie directly on each other. Each ground belongs below its first layer. */
  arrange(map: Node): ReadonlyMap<Node, Ground> {
    const before = this.known.get(map) ?? [];
    const now = runs(map).map(layers => before.find(ground => isSame(ground.layers, layers)) ?? this.make(map, layers));
    for (const ground of before) if (!now.includes(ground)) ground.destroy();
    this.known.set(map, now);
    return new Map(now.map(ground => [ground.layers[0].node, ground]));
  }

  remove(map: Node): void {
    for (const ground of this.known.get(map) ?? []) ground.destroy();
    this.known.delete(map);
  }

  /** Draws the surfaces that have changed. Returns whether the screen has to be drawn again. */
  update(pixi: WebGLRenderer, screen: Size): boolean {
    const changed = [...this.known.values()].flat().filter(ground => ground.update(pixi, screen));
    const leading = [...this.known.values()].find(grounds => grounds.length > 0 && grounds.every(isOpaque)) ?? [];
    if (isSame(leading, this.leading)) return changed.length > 0;
    this.lead(leading);
    return true;
  }

  /** The surfaces have lost what was on them. */
  forget(): void {
    for (const ground of [...this.known.values()].flat()) ground.free();
  }

  private lead(grounds: readonly Ground[]): void {
    for (const { view } of this.leading) view.depthAfter = undefined;
    this.leading = grounds;
    this.front.removeChildren();
    grounds.forEach(({ view, front }, i) => {
      const at = 1 - (i + 1) / (grounds.length + 1);
      // Each ground itself is drawn at the depth of the one below it. Its opaque pixels are there already and hide it:
      // it only adds those that can be seen through.
      view.depthAfter = { at, isOver: i === grounds.length - 1 };
      front.depthBefore = { at, marks: true };
      front.depthAfter = i === 0 ? { at: 1 } : undefined;
      this.front.addChildAt(front, 0);
    });
  }

  private make(map: Node, layers: readonly TileLayer[]): Ground {
    const ground = new Ground(map, layers, this.painter);
    for (const { node } of layers) (node.view as NodeView).ground = ground;
    return ground;
  }
}

/** Groups the layers that lie directly on each other. Anything else in the map, or in one of its layers, parts them. */
function runs(map: Node): TileLayer[][] {
  const found: TileLayer[][] = [];
  let isOpen = false;
  for (const node of map.drawOrder) {
    const layer = node.getComponent(TileLayer);
    if (layer && node.view && hasTiles(layer)) {
      if (isOpen) found.at(-1)!.push(layer);
      else found.push([layer]);
      isOpen = true;
    }
    if (!layer || node.children.length > 0) isOpen = false;
  }
  return found;
}

const hasTiles = ({ tiles, objects }: TileLayer) => tiles.length > 0 || objects.some(({ tile }) => tile > 0);

/** Whether a ground is seen just as it was drawn: not faded, grey or cut. */
function isOpaque({ view }: Ground): boolean {
  if (!view.isShown || view.isGrey || view.clip > 0) return false;
  for (let outer: NodeView | undefined = view; outer; outer = outer.outer) {
    if (outer.alpha < 1 || outer.stencil) return false;
  }
  return true;
}

const isSame = <T>(a: readonly T[], b: readonly T[]) => a.length === b.length && a.every((one, i) => one === b[i]);
