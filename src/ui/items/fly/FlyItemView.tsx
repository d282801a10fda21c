import { dal } from '#core/dal';
import { UIRoot } from '#core/UIRoot';
import { Box, Component, Fill, Nested, type Node, prefab, tween } from '#engine';
import { type PlayerHead, playerHead } from '#ui/people/PlayerHead';
import { markedPlace } from './places';

/** Carries a gained frame to the player's head. */
export class FlyItemView extends Component {
  icon!: PlayerHead;
  /** Where it lands on a screen without the head. */
  target!: Node;

  static show({ id }: { readonly id: number }): void {
    const view = flyItem.make();
    view.icon.showOnlyFrame(id);
    UIRoot.instance.resAniLayer.addChild(view.node);
    view.node.layoutNow();
    view.fly();
  }

  private fly(): void {
    const landing = this.node.toLocal((markedPlace('head') ?? this.target).worldPosition);
    tween(this.icon.node)
      .delay(0.1)
      .to(0.5, landing, 'cubicOut')
      .call(() => {
        this.node.destroy();
        dal.rank.evtRankFlyOver.trigger();
      })
      .start();
  }
}

export const flyItem = prefab(FlyItemView, f => (
  <Fill>
    <Nested of={playerHead} bind={f.icon} />
    <Box bindNode={f.target} left={70} top={70} />
  </Fill>
));
