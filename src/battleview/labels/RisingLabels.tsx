import { color } from '#art/theme';
import { Component, engine, Label, type Node, type Picture, prefab, Row, Sprite, type Vec2 } from '#engine';
import { NodePoolComp } from '#ui/kit/pool/NodePoolComp';

/** A text, a picture, or a text after a picture. */
export interface LabelLook {
  readonly text?: string;
  readonly fontSize?: number;
  readonly color?: number;
  readonly outlineColor?: number;
  readonly italic?: boolean;
  /** Before the text. */
  readonly mark?: Picture;
  /** Written on the mark. */
  readonly markText?: string;
  /** Behind all of it. */
  readonly ground?: Picture;
  /** It strikes in from so many times its size. */
  readonly punch?: number;
}

export interface Stagger {
  /** Labels of one key come one after the other. */
  readonly key: string;
  /** Seconds until the next one may come. */
  readonly gap: number;
}

/** All rise alike, so that those which do not touch when they come never will. */
const RISE = 34;
/** Seconds. */
const [LIFE, PUNCH, FADE] = [0.85, 0.12, 0.22];
/** Pushed further than this from its place, a label could be taken for a neighbour's, and goes. */
const FURTHEST = 120;
const MARK_HEIGHT = 25;
const GROUND_MARGIN = 22;
/** Letters leave air above and below them. */
const AIR = 5;

export class RisingLabel extends Component {
  ground!: Sprite;
  mark!: Sprite;
  markLabel!: Label;
  label!: Label;
  age = 0;
  originY = 0;
  punch = 1;

  dress({ text = '', fontSize = 24, italic = false, mark, markText = '', ground, punch = 1, ...colors }: LabelLook): void {
    const { color: fill = color.white, outlineColor = color.ink } = colors;
    Object.assign(this.label, { text, fontSize, italic, color: fill, outlineColor });
    this.label.node.active = text !== '';
    this.markLabel.text = markText;
    this.mark.picture = mark;
    this.mark.node.active = mark !== undefined;
    if (mark) this.mark.node.setSize((MARK_HEIGHT * mark.width) / mark.height, MARK_HEIGHT);
    this.node.layoutNow();
    this.ground.picture = ground;
    this.ground.node.active = ground !== undefined;
    this.ground.node.setSize(this.node.width + 2 * GROUND_MARGIN, this.node.height + (punch > 1 ? GROUND_MARGIN / 2 : 0));
    this.punch = punch;
    this.age = 0;
  }

  advance(seconds: number): void {
    const { node } = this;
    this.age += seconds;
    node.y += RISE * seconds;
    node.scale = 1 + (this.punch - 1) * Math.max(1 - this.age / PUNCH, 0);
    node.opacity = (255 * (LIFE - this.age)) / FADE;
  }
}

const risingLabel = prefab(RisingLabel, f => (
  <Row gap={1}>
    <Sprite bind={f.ground} floating={true} />
    <Sprite bind={f.mark}>
      <Label bind={f.markLabel} fontSize={15} bold={true} color={color.white} outlineColor={color.ink} outlineWidth={2} />
    </Sprite>
    <Label bind={f.label} bold={true} outlineWidth={3} wrap={false} />
  </Row>
));

const clearance = (a: Node, b: Node) => (a.height + b.height) / 2 - AIR;

export const isCovering = (a: Node, b: Node): boolean =>
  Math.abs(a.x - b.x) < (a.width + b.width) / 2 && Math.abs(a.y - b.y) < clearance(a, b) - 0.01;

/** Numbers and words that rise and fade. None covers another: a new one pushes those in its way upwards. */
export class RisingLabels extends Component {
  static override readonly needs = [NodePoolComp];

  /** How fast they rise and go. */
  speed = 1;
  private _shown: RisingLabel[] = [];
  private _waiting: { readonly due: number; readonly show: () => void }[] = [];
  private readonly _freeAt = new Map<string, number>();

  get shown(): readonly RisingLabel[] {
    return this._shown;
  }

  /** `at` is a point of the world. */
  show(look: LabelLook, at: Vec2, stagger?: Stagger): void {
    const { now } = engine.clock;
    const due = Math.max(now, (stagger && this._freeAt.get(stagger.key)) ?? now);
    if (stagger) this._freeAt.set(stagger.key, due + stagger.gap);
    const position = this.node.toLocal(at);
    if (due > now) this._waiting.push({ due, show: () => this.add(look, position) });
    else this.add(look, position);
  }

  clear(): void {
    this._waiting = [];
    this._freeAt.clear();
    this.retire(() => true);
  }

  protected override update(dt: number): void {
    for (const label of this._shown) label.advance(dt * this.speed);
    this.retire(({ age }) => age >= LIFE);
    const due = this._waiting.filter(({ due }) => due <= engine.clock.now);
    if (due.length > 0) this._waiting = this._waiting.filter(one => !due.includes(one));
    for (const { show } of due) show();
  }

  private get pool(): NodePoolComp {
    return this.getComponent(NodePoolComp)!;
  }

  private add(look: LabelLook, { x, y }: Vec2): void {
    const label = this.pool.getItem()?.getComponent(RisingLabel) ?? risingLabel.make();
    const { node } = label;
    this.node.addChild(node);
    label.dress(look);
    const reach = Math.max((this.node.width - label.ground.node.width) / 2 + GROUND_MARGIN / 2, 0);
    node.position = { x: Math.min(Math.max(x, -reach), reach), y };
    label.originY = y;
    label.advance(0);
    this.makeRoom(node);
    this._shown.push(label);
    this.retire(other => other.node.y - other.originY > FURTHEST);
  }

  /** From the lowest up, each goes above whatever has its place already. */
  private makeRoom(newcomer: Node): void {
    const placed = [newcomer];
    for (const { node } of this._shown.toSorted((a, b) => a.node.y - b.node.y)) {
      const inTheWay = () => placed.find(other => isCovering(node, other));
      for (let other = inTheWay(); other; other = inTheWay()) node.y = other.y + clearance(node, other);
      placed.push(node);
    }
  }

  private retire(isOver: (label: RisingLabel) => boolean): void {
    const over = this._shown.filter(isOver);
    if (over.length === 0) return;
    this._shown = this._shown.filter(label => !over.includes(label));
    for (const { node } of over) this.pool.putItem(node);
  }
}
