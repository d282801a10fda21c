import { dal } from '#core/dal';
import { UIRoot } from '#core/UIRoot';
import { Box, Component, Fill, type Node, prefab, tween } from '#engine';
import { EWindowType } from '#enums';
import { playOnce } from '#ui/kit/effect';
import { TouchWall } from '#ui/kit/look/TouchWall';
import { WindowKit } from '#ui/kit/WindowKit';
import { HomeEffect } from '../art/effects';

const LANDING = 2;
const FLIGHT = 1;

/** The light that leads to a raided home. It takes all taps meanwhile, so that one plunder opens once. */
export class SYDTPlunderAnimationView extends Component {
  animationNode!: Node;

  static play(): void {
    UIRoot.instance.tipsUILayer.addChild(plunderAnimation.make().node);
  }

  protected override start(): void {
    playOnce(this.animationNode, HomeEffect.ARRIVAL, 'down_blue');
    this.after(LANDING, this.enter);
  }

  private async enter(): Promise<void> {
    const isWaiting = dal.home.getCacheRaffleInfo() !== undefined;
    const home = isWaiting ? await WindowKit.instance.OpenWindow(EWindowType.DONG_FU_PLUNDER_HOME) : undefined;
    if (!this.isValid) return;
    const goal = home ? this.node.toLocal(home.plunderPar.worldPosition) : {};
    tween(this.animationNode)
      .to(FLIGHT, { ...goal, scale: 0.3 }, 'quadIn')
      .call(() => this.node.destroy())
      .start();
    // The plunder was lost with the connection. It comes again with the next state.
    if (!home) dal.home.eventManager.evtAutoRaffle.trigger();
  }
}

const plunderAnimation = prefab(SYDTPlunderAnimationView, f => (
  <Fill add={<TouchWall />}>
    <Box bindNode={f.animationNode} />
  </Fill>
));
