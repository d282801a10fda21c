import { color } from '#art/theme';
import { Locale } from '#core/text/Locale';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import {
  Box,
  Component,
  clamp,
  distance,
  inRect,
  type Label,
  type Node,
  prefab,
  Row,
  Shapes,
  Sprite,
  type Vec2,
} from '#engine';
import { Title } from '#ui/kit/look';
import { art } from '../art';
import type { RelationLineConfig, RelationPoint } from '../level';
import { type RelationLineWay, waysOf } from './lines';
import { PersonLine, personLine } from './PersonLine';
import { RelationHead, relationHead } from './RelationHead';

/** A head that is let go this near to a slot's middle is meant for it. */
const CATCH_DISTANCE = 70;
/** Round the middles of the outermost heads, for their frames and names. */
const MARGIN = { x: 66, y: 76 };
/** A high wall is made use of up to here. */
const MOST_SPREAD = 1.6;
/** Degrees, by the heads' places. */
const TILTS = [2, -3, 3, -2, 4];

/** A wall with the heads of a level, and threads between them. A level that is too large for it is shown smaller. */
export class RelationBoard extends Component {
  sheet!: Node;
  caption!: Label;
  graph!: Node;
  lineContent!: Node;
  mainPointContent!: Node;
  private readonly _slots = new Map<number, RelationHead>();
  private _points: readonly RelationPoint[] = [];
  private _ways: readonly RelationLineWay[] = [];
  /** How much further from each other the heads hang than the level has them, from above to below. */
  private _spread = 1;

  protected override onLoad(): void {
    this.node.on('sizeChange', this.fit, this);
  }

  /** What the level is about, if anybody has said so. */
  showCaption(stageId: number): void {
    const key = `relation.${stageId}.caption`;
    this.caption.text = Locale(key);
    this.sheet.active = this.caption.text !== key;
  }

  /** Shows how heads feel about an answer: those that have been found, and know the one who belongs on the slot. */
  react(points: readonly RelationPoint[], answered: number, isRight: boolean): void {
    const friends = points.find(({ index }) => index === answered)?.linePoint ?? [];
    for (const { index, main, linePoint } of points) {
      const cares = index === answered || linePoint.includes(answered) || friends.includes(index);
      if (main && cares) this.slot(index).react(isRight);
    }
  }

  slot(index: number): RelationHead {
    return this._slots.get(index)!;
  }

  showSlots(points: readonly RelationPoint[]): void {
    this._points = points;
    this._slots.clear();
    UpdateLayoutItemList(this.mainPointContent, relationHead, points, (node, { index, main, icon }, place) => {
      const slot = node.getComponent(RelationHead)!;
      node.name = `Seat${index}`;
      slot.hang(TILTS[place % TILTS.length]);
      if (main) slot.show(icon);
      else slot.showStranger();
      this._slots.set(index, slot);
    });
    this.fit();
  }

  showLines(points: readonly RelationPoint[], texts: readonly RelationLineConfig[]): void {
    this._ways = waysOf(points, texts);
    this.drawLines();
  }

  /** The index of the slot that a drop at this point of the world is meant for. */
  slotAt(point: Vec2): number | undefined {
    if (!inRect(this.node.worldBox, point)) return undefined;
    const drop = this.mainPointContent.toLocal(point);
    const slots = Array.from(this._slots, ([index, { node }]) => ({ index, gap: distance(node.position, drop) }));
    const inReach = slots.filter(({ gap }) => gap <= CATCH_DISTANCE);
    return inReach.sort((one, other) => one.gap - other.gap).at(0)?.index;
  }

  private drawLines(): void {
    UpdateLayoutItemList(this.lineContent, personLine, this._ways, (node, way) => {
      const [startPoint, endPoint] = [this.hung(way.startPoint), this.hung(way.endPoint)];
      node.getComponent(PersonLine)!.setLineStyle({ ...way, startPoint, endPoint }, Locale(way.tips));
    });
  }

  private hung({ x, y }: Vec2): Vec2 {
    return { x, y: y * this._spread };
  }

  private fit(): void {
    const { width, height } = this.node;
    const farthest = (axis: keyof Vec2) =>
      Math.max(1, ...this._points.map(({ currentPos }) => Math.abs(currentPos[axis])));
    this._spread = clamp((height / 2 - MARGIN.y) / farthest('y'), 1, MOST_SPREAD);
    const reach = { x: farthest('x') + MARGIN.x, y: farthest('y') * this._spread + MARGIN.y };
    this.graph.scale = Math.min(1, width / 2 / reach.x, height / 2 / reach.y);
    for (const { index, currentPos } of this._points) this.slot(index).node.position = this.hung(currentPos);
    this.drawLines();
  }
}

const wall = [{ kind: 'box', radius: 10, fill: 0xe6cba0, stroke: 0x7a4f30, strokeWidth: 10 }] as const;
const sheet = [{ kind: 'box', radius: 3, fill: 0xfffdf4, stroke: color.paperEdge, strokeWidth: 2 }] as const;

export const relationBoard = prefab(RelationBoard, f => (
  <Box add={<Shapes shapes={wall} />}>
    <Sprite picture={art.bricks()} right={8} centerY={10} />
    <Sprite picture={art.scribble()} left={30} centerY={0} />
    <Row bindNode={f.sheet} add={<Shapes shapes={sheet} />} padding={[6, 18, 8, 18]} centerX={0} top={20} angle={-1.5}>
      <Title name="Caption" bind={f.caption} size="heading" tone="cinnabar" wrap={false} />
      <Sprite picture={art.pin()} centerX={0} top={-10} />
    </Row>
    <Box bindNode={f.graph} width={0} height={0}>
      <Box bindNode={f.lineContent} width={0} height={0} />
      <Box bindNode={f.mainPointContent} width={0} height={0} />
    </Box>
  </Box>
));
