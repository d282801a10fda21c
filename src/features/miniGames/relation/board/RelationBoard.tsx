import { color } from '#art/theme';
import { Locale } from '#core/text/Locale';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import {
  Box,
  Component,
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
import { waysOf } from './lines';
import { PersonLine, personLine } from './PersonLine';
import { RelationHead, relationHead } from './RelationHead';

/** A head that is let go this near to a slot's middle is meant for it. */
const CATCH_DISTANCE = 70;
/** Round the middles of the outermost heads, for their frames and names. */
const MARGIN = { x: 66, y: 76 };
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
  private _reach: Vec2 = MARGIN;

  protected override onLoad(): void {
    this.node.on('sizeChange', this.fit, this);
  }

  /** What the level is about, if anybody has said so. */
  showCaption(stageId: number): void {
    const key = `relation.${stageId}.caption`;
    this.caption.text = Locale(key);
    this.sheet.active = this.caption.text !== key;
  }

  /** Whoever has been found, and knows the one who belongs on a slot, thinks something of an answer. */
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
    this._slots.clear();
    UpdateLayoutItemList(
      this.mainPointContent,
      relationHead,
      points,
      (node, { index, currentPos, main, icon }, place) => {
        const slot = node.getComponent(RelationHead)!;
        node.name = `Seat${index}`;
        node.position = currentPos;
        slot.hang(TILTS[place % TILTS.length]);
        if (main) slot.show(icon);
        else slot.showStranger();
        this._slots.set(index, slot);
      },
    );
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
