import { Align, Component, type Element, type Node, prefab } from '#engine';
import { OnceAnswered } from '../look/EmptyState';

interface MayBeEmpty extends Component {
  readonly m_Empty: Element | undefined;
}

class Empty extends Component {}

/** What a list shows in place of its entries once it has been filled with none: in its middle, unless it has a place. */
export class WhenEmpty {
  private node: Node | undefined;
  private madeOf: Element | undefined;

  constructor(private readonly list: MayBeEmpty) {}

  /** The height of what it shows now. */
  get height(): number {
    if (!this.node?.active) return 0;
    this.node.layoutNow();
    return this.node.height;
  }

  /** A count that is missing is not known yet. */
  show(count: number | undefined): void {
    const { m_Empty } = this.list;
    if (count === 0 && m_Empty !== this.madeOf) this.make(m_Empty);
    if (this.node) this.node.active = count === 0;
  }

  private make(element: Element | undefined): void {
    this.node?.destroy();
    this.madeOf = element;
    this.node = element && prefab(Empty, () => element).make().node;
    if (!this.node) return;
    // An `EmptyState` brings its own.
    if (!this.node.getComponent(OnceAnswered)) this.node.addComponent(OnceAnswered);
    if (!this.node.getComponent(Align)) Object.assign(this.node.addComponent(Align), { centerX: 0, centerY: 0 });
    this.list.node.addChild(this.node);
  }
}
