import { color } from '#art/theme';
import { Component, Label, type Picture, prefab, Row, Sprite } from '#engine';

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
  /** How many times its own size the label has when it appears. It shrinks at once. */
  readonly punch?: number;
  /** Seconds until it has gone. */
  readonly lasts?: number;
  /** How far it may be pushed from its place. Beyond that, it disappears. */
  readonly reach?: number;
}

export interface LabelOrigin {
  readonly key: string;
  readonly time: number;
}

/** Units a second. All labels rise alike, so that two which do not touch at first never will. */
const RISE = 34;
/** Seconds that a label lasts, unless its look says otherwise. */
export const LIFE = 0.85;
const [PUNCH, FADE] = [0.12, 0.22];
/** Any further from its place, a label could be taken for a neighbour's. */
const FURTHEST = 120;
/** Maximum width, also while it is still enlarged: it must not reach the labels of the next column. */
const WIDEST = 112;
/** Of a mark that stands alone, and of one before a text. */
const MARK_HEIGHT = { alone: 25, beside: 20 };
const GROUND_MARGIN = { x: 20, y: 3 };
/** Letters leave air above and below them. */
const AIR = 5;
/** The height of a character, as a multiple of its outline's width. */
const OUTLINE = 6;

/** One number or word on its way up. */
export class RisingLabel extends Component {
  ground!: Sprite;
  mark!: Sprite;
  markLabel!: Label;
  label!: Label;
  private _origin: LabelOrigin | undefined;
  private _age = 0;
  private _life = LIFE;
  private _originY = 0;
  private _reach = FURTHEST;
  private _scale = { first: 1, last: 1 };

  /** Whose it is, and when it was asked for. */
  get origin(): LabelOrigin | undefined {
    return this._origin;
  }

  get width(): number {
    return this.node.width * this._scale.last;
  }

  get height(): number {
    return this.node.height * this._scale.last - AIR;
  }

  get isOver(): boolean {
    return this._age >= this._life || this.node.y - this._originY > this._reach;
  }

  begin(look: LabelLook, y: number, origin?: LabelOrigin): void {
    const { node } = this;
    this._origin = origin;
    this.dress(look);
    const most = WIDEST / node.width;
    this._scale = { first: Math.min(look.punch ?? 1, most), last: Math.min(1, most) };
    this._age = 0;
    this._life = look.lasts ?? LIFE;
    this._reach = look.reach ?? FURTHEST;
    this._originY = node.y = y;
    this.advance(0);
  }

  advance(seconds: number): void {
    const { node } = this;
    const { first, last } = this._scale;
    this._age += seconds;
    node.y += RISE * seconds;
    node.scale = first + (last - first) * Math.min(this._age / PUNCH, 1);
    node.opacity = (255 * (this._life - this._age)) / Math.min(FADE, this._life / 3);
  }

  /** The height at which it would stand just above another. */
  placeAbove(other: RisingLabel): number {
    return other.node.y + (this.height + other.height) / 2;
  }

  isCovering(other: RisingLabel): boolean {
    const [apartX, apartY] = [Math.abs(this.node.x - other.node.x), Math.abs(this.node.y - other.node.y)];
    return apartX < (this.width + other.width) / 2 && Math.ceil(apartY) < Math.floor((this.height + other.height) / 2);
  }

  private dress({ text = '', fontSize = 24, italic = false, mark, markText = '', ground, ...colors }: LabelLook): void {
    const { node } = this;
    const { color: fill = color.white, outlineColor = color.ink } = colors;
    const outlineWidth = Math.round(fontSize / OUTLINE);
    Object.assign(this.label, { text, fontSize, italic, color: fill, outlineColor, outlineWidth });
    this.label.node.active = text !== '';
    this.markLabel.text = markText;
    this.mark.picture = mark;
    this.mark.node.active = mark !== undefined;
    const height = text ? MARK_HEIGHT.beside : MARK_HEIGHT.alone;
    if (mark) this.mark.node.setSize((height * mark.width) / mark.height, height);
    node.layoutNow();
    this.ground.picture = ground;
    this.ground.node.active = ground !== undefined;
    this.ground.node.setSize(node.width + 2 * GROUND_MARGIN.x, node.height + 2 * GROUND_MARGIN.y);
  }
}

export const risingLabel = prefab(RisingLabel, f => (
  <Row gap={1}>
    <Sprite bind={f.ground} floating={true} />
    <Sprite bind={f.mark}>
      <Label
        bind={f.markLabel}
        fontSize={15}
        bold={true}
        color={color.white}
        outlineColor={color.ink}
        outlineWidth={2}
      />
    </Sprite>
    <Label bind={f.label} bold={true} wrap={false} />
  </Row>
));
