import { UIRoot } from '#core/UIRoot';
import { clamp, engine, type Node, tween, type Vec2 } from '#engine';
import { UIBasePanel } from '#ui/kit/UIBasePanel';

/** From the middle of what was tapped to the card, so that the card does not cover it. */
const DISTANCE = 56;
/** Distance from the screen's edges, which keeps the card clear of notches, too. */
const MARGIN = { x: 12, y: 70 };
const SHRINK_SECONDS = 0.15;

/** A card that floats over the darkened screen, one at a time. Its node fills the screen, and any tap closes it. */
export abstract class FloatingTips extends UIBasePanel {
  panel!: Node;

  protected override onLoad(): void {
    super.onLoad();
    this.node.on('touchEnd', this.close, this);
  }

  /** Puts the filled card near a place of the screen, or into the middle. */
  protected showAt(pos?: Vec2): void {
    const layer = UIRoot.instance.tipsUILayer;
    layer.getComponentInChildren(FloatingTips)?.node.destroy();
    layer.addChild(this.node);
    this.node.layoutNow();
    if (pos) this.panel.position = this.placeFor(this.node.toLocal(pos));
  }

  /** Above the tapped place if there is room, else below it. */
  protected placeFor({ x, y }: Vec2): Vec2 {
    const { node, panel } = this;
    const reachX = (node.width - panel.width) / 2 - MARGIN.x;
    const reachY = (node.height - panel.height) / 2 - MARGIN.y;
    const offset = DISTANCE + panel.height / 2;
    const wanted = y + offset <= reachY ? y + offset : y - offset;
    return { x: clamp(x, -reachX, reachX), y: clamp(wanted, -reachY, reachY) };
  }

  private close(): void {
    this.node.off('touchEnd', this.close, this);
    engine.standstill.noteUncovered();
    tween(this.panel).to(SHRINK_SECONDS, { scale: 0 }, 'quadIn').start();
    tween(this.node)
      .to(SHRINK_SECONDS, { opacity: 0 })
      .call(() => this.node.destroy())
      .start();
  }
}
