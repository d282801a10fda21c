import { Component, clamp, engine, type Vec2 } from '#engine';
import { NodePoolComp } from '#ui/kit/pool/NodePoolComp';
import { type LabelLook, type LabelOrigin, RisingLabel, risingLabel } from './RisingLabel';

export interface Stagger {
  /** Labels of one key come one after the other. */
  readonly key: string;
  /** Seconds until the next one may come. */
  readonly gap: number;
  /** Whether a new label removes those that came for its key at an earlier moment. */
  readonly isLatestOnly?: boolean;
}

/**
 * Numbers and words that rise and fade. None covers another: a new one pushes those in its way upwards. Its node
 * is as wide as the room that they have.
 */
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
    const origin = stagger?.isLatestOnly ? { key: stagger.key, time: now } : undefined;
    if (due > now) this._waiting.push({ due, show: () => this.add(look, position, origin) });
    else this.add(look, position, origin);
  }

  /** Lets the next label of a key come in `seconds` at the earliest. */
  reserve(key: string, seconds: number): void {
    this._freeAt.set(key, Math.max(this._freeAt.get(key) ?? 0, engine.clock.now + seconds));
  }

  clear(): void {
    this._waiting = [];
    this._freeAt.clear();
    this.retire(() => true);
  }

  protected override update(dt: number): void {
    for (const label of this._shown) label.advance(dt * this.speed);
    this.retire(label => label.isOver);
    const due = this._waiting.filter(({ due }) => due <= engine.clock.now);
    if (due.length > 0) this._waiting = this._waiting.filter(one => !due.includes(one));
    for (const { show } of due) show();
  }

  private get pool(): NodePoolComp {
    return this.getComponent(NodePoolComp)!;
  }

  private add(look: LabelLook, { x, y }: Vec2, origin?: LabelOrigin): void {
    if (origin) this.retire(({ origin: other }) => other?.key === origin.key && other.time < origin.time);
    const label = this.pool.getItem()?.getComponent(RisingLabel) ?? risingLabel.make();
    this.node.addChild(label.node);
    label.begin(look, y, origin);
    const reach = Math.max((this.node.width - label.width) / 2, 0);
    label.node.x = clamp(x, -reach, reach);
    this.makeRoom(label);
    this._shown.push(label);
    this.retire(other => other.isOver);
  }

  /** From the lowest up, each goes above whatever has its place already. */
  private makeRoom(newcomer: RisingLabel): void {
    const placed = [newcomer];
    for (const label of this._shown.toSorted((a, b) => a.node.y - b.node.y)) {
      const inTheWay = () => placed.find(other => label.isCovering(other));
      for (let other = inTheWay(); other; other = inTheWay()) label.node.y = label.placeAbove(other);
      placed.push(label);
    }
  }

  private retire(isOver: (label: RisingLabel) => boolean): void {
    const over = this._shown.filter(isOver);
    if (over.length === 0) return;
    this._shown = this._shown.filter(label => !over.includes(label));
    for (const { node } of over) this.pool.putItem(node);
  }
}
