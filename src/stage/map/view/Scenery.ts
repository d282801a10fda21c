import { mapArt } from '#art/maps';
import type { LandName } from '#art/maps/lands';
import { footOf } from '#art/maps/sheets';
import { isThing, type Motion, motionOf, type ThingName } from '#art/maps/things';
import { Component, type MapObject, Node, Sprite, type TiledMap } from '#engine';
import type { DiamondMap } from '../grid/DiamondMap';
import { OBJECT_LAYER } from '../objects/MapCreatureGroup';

interface Stirring {
  readonly node: Node;
  readonly motion: Motion;
  readonly restX: number;
  readonly restY: number;
  readonly phase: number;
}

/** Each moves a node by a wave between -1 and 1, of so many radians a second. */
const motions: Record<Motion, { readonly pace: number; move(thing: Stirring, wave: number): void }> = {
  sway: { pace: 1.1, move: ({ node }, wave) => (node.angle = 1.3 * wave) },
  drift: { pace: 0.25, move: ({ node, restX }, wave) => (node.x = restX + 46 * wave) },
  bob: { pace: 1.2, move: ({ node, restY }, wave) => (node.y = restY + 3 * wave) },
  shimmer: { pace: 1.3, move: ({ node }, wave) => (node.opacity = 130 + 125 * wave) },
  glow: { pace: 2.2, move: ({ node }, wave) => (node.opacity = 215 + 40 * wave) },
};

/** The trees, houses, clouds and ripples of a map. What stands in its layer "object" is sorted with the figures. */
export class Scenery extends Component {
  private _nodes: Node[] = [];
  private _stirring: Stirring[] = [];
  private _flames: Node[] = [];
  private _time = 0;

  override get isOrnament(): boolean {
    return true;
  }

  /** Whether the map's lamp burns. */
  set isLit(value: boolean) {
    for (const flame of this._flames) flame.active = value;
  }

  show(shown: TiledMap, map: DiamondMap, land: LandName): void {
    this.clear();
    for (const layer of shown.layers) {
      const nodes = layer.objects.flatMap(object => this.make(object, map, land) ?? []);
      (layer.node.name === OBJECT_LAYER ? this.node : layer.node).addChildren(nodes);
      this._nodes.push(...nodes);
    }
  }

  clear(): void {
    for (const node of this._nodes) node.destroy();
    this._nodes = [];
    this._stirring = [];
    this._flames = [];
  }

  protected override update(seconds: number): void {
    this._time += seconds;
    for (const thing of this._stirring) {
      const { pace, move } = motions[thing.motion];
      move(thing, Math.sin(this._time * pace + thing.phase));
    }
  }

  private make(object: MapObject, map: DiamondMap, land: LandName): Node | undefined {
    const { thing, variant = 0, scale = 1 } = object.properties;
    if (!isThing(thing)) return undefined;
    const node = this.thingNode(land, thing, Number(variant), map.placeOf(object));
    node.scale = Number(scale);
    if (thing === 'lamp') {
      const flame = this.thingNode(land, 'lampLight', 0, { x: 0, y: 0 });
      flame.active = false;
      node.addChild(flame);
      this._flames.push(flame);
    }
    return node;
  }

  private thingNode(land: LandName, thing: ThingName, variant: number, { x, y }: Node['position']): Node {
    const node = new Node(thing);
    const picture = mapArt.thing(land, thing, variant);
    node.addComponent(Sprite).picture = picture;
    node.setSize(picture.width, picture.height);
    node.setAnchor(0.5, footOf(picture.width) / picture.height);
    node.position = { x, y };
    const motion = motionOf(thing);
    // A gust runs over the map instead of shaking everything at once.
    if (motion) this._stirring.push({ node, motion, restX: x, restY: y, phase: (x + 2 * y) / 170 });
    return node;
  }
}
