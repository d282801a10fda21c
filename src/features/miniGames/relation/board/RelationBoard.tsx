import { Locale } from '#core/text/Locale';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Box, Component, distance, inRect, type Node, prefab, type Vec2 } from '#engine';
import type { RelationLineConfig, RelationPoint } from '../level';
import { waysOf } from './lines';
import { PersonLine, personLine } from './PersonLine';
import { RelationHead, relationHead } from './RelationHead';

/** A head that is let go this near to a slot's middle is meant for it. */
const CATCH_DISTANCE = 70;
/** Round the middles of the outermost heads, for their frames and names. */
const MARGIN = { x: 60, y: 70 };

/** The slots of a level and the lines between them. A level that is too large for it is shown smaller. */
export class RelationBoard extends Component {
  graph!: Node;
  lineContent!: Node;
  mainPointContent!: Node;
  private readonly _slots = new Map<number, RelationHead>();
  private _reach: Vec2 = MARGIN;

  protected override onLoad(): void {
    this.node.on('sizeChange', this.fit, this);
  }

  slot(index: number): RelationHead {
    return this._slots.get(index)!;
  }

  showSlots(points: readonly RelationPoint[]): void {
    this._slots.clear();
    UpdateLayoutItemList(this.mainPointContent, relationHead, points, (node, { index, currentPos, main, icon }) => {
      const slot = node.getComponent(RelationHead)!;
      node.name = `Seat${index}`;
      node.position = currentPos;
      if (main) slot.show(icon);
      else slot.showStranger();
      this._slots.set(index, slot);
    });
    const reach = (axis: keyof Vec2) => Math.max(0, ...points.map(({ currentPos }) => Math.abs(currentPos[axis])));
    this._reach = { x: reach('x') + MARGIN.x, y: reach('y') + MARGIN.y };
    this.fit();
  }

  showLines(points: readonly RelationPoint[], texts: readonly RelationLineConfig[]): void {
    UpdateLayoutItemList(this.lineContent, personLine, waysOf(points, texts), (node, way) =>
      node.getComponent(PersonLine)!.setLineStyle(way, Locale(way.tips)),
    );
  }

  /** The index of the slot that a drop at this point of the world is meant for. */
  slotAt(point: Vec2): number | undefined {
    if (!inRect(this.node.worldBox, point)) return undefined;
    const drop = this.mainPointContent.toLocal(point);
    const slots = Array.from(this._slots, ([index, { node }]) => ({ index, gap: distance(node.position, drop) }));
    const inReach = slots.filter(({ gap }) => gap <= CATCH_DISTANCE);
    return inReach.sort((one, other) => one.gap - other.gap).at(0)?.index;
  }

  private fit(): void {
    const { width, height } = this.node;
    this.graph.scale = Math.min(1, width / 2 / this._reach.x, height / 2 / this._reach.y);
  }
}

export const relationBoard = prefab(RelationBoard, f => (
  <Box>
    <Box bindNode={f.graph} width={0} height={0}>
      <Box bindNode={f.lineContent} width={0} height={0} />
      <Box bindNode={f.mainPointContent} width={0} height={0} />
    </Box>
  </Box>
));
