import { ItemIconParamsInfo } from '#config/values';
import { UIRoot } from '#core/UIRoot';
import { Box, Component, Fill, type Node, prefab, tween, type Vec2 } from '#engine';
import { EHeadResType } from '#enums';
import { resItem } from '../counters';
import { BaseItem, pictureOf } from '../icon';
import { counterOf, markedPlace } from './places';

/** These come as a shower of small pictures, in this order. */
const SHOWERS = [EHeadResType.EXP, EHeadResType.COIN];
const DROPS = 9;

// biome-ignore format: a table
const SCATTER = [
  [-52, -56], [3, 66], [-20, -50], [-58, 30], [0, -65],
  [40, -50], [-60, -36], [-3, -33], [48, -17], [80, -40],
  [90, 0], [44, 20], [27, -114], [-44, -90], [0, 0],
].map(([x, y]) => ({ x, y }));

const JUMP = { least: 20, range: 20 };
/** Things swing by this far left of and above where they land. */
const SWING = 100;
/** Counters are at the top: the swing ends at least this far below the edge of the screen. */
const HEADROOM = 40;

/** Carries gains from the middle of the screen to their counters, or to the bag. */
export class FlyGainRewardsView extends Component {
  resContent!: Node;
  goodsContent!: Node;
  /** Where things land on a screen that has no place for them. */
  targetRes!: Node;
  goodsTarget!: Node;

  static show(gains: readonly ItemIconParamsInfo[]): void {
    const view = flyGainRewards.make();
    UIRoot.instance.resAniLayer.addChild(view.node);
    view.node.layoutNow();
    view.fly(gains);
  }

  private async fly(gains: readonly ItemIconParamsInfo[]): Promise<void> {
    const showers = SHOWERS.filter(type => gains.some(gain => gain.type === type));
    const drops = showers.flatMap(type => this.shower(type));
    const cells = gains.filter(({ type }) => !SHOWERS.includes(type)).map((gain, index) => this.carry(gain, index));
    await Promise.all([...drops, ...cells]);
    this.node.destroy();
  }

  private shower(type: EHeadResType): Promise<unknown>[] {
    const thing = new ItemIconParamsInfo(type);
    const own = type === EHeadResType.EXP ? markedPlace('head') : undefined;
    const landing = this.resContent.toLocal((counterOf(thing) ?? own ?? this.targetRes).worldPosition);
    return Array.from({ length: DROPS }, () => this.drop(pictureOf(thing), landing));
  }

  private drop(picture: string, landing: Vec2): Promise<unknown> {
    const index = this.resContent.children.length;
    const drop = resItem.make();
    drop.setResIcon(picture);
    this.resContent.addChild(drop.node);
    const steps = index > 10 ? 8 : index;
    return tween(drop.node)
      .delay(0.1)
      .to(0.2, SCATTER[index % SCATTER.length], 'quadInOut')
      .delay(0.2)
      .to(0.1 * steps, landing)
      .to(0.3, { scale: 0.5 })
      .call(() => drop.node.destroy())
      .start().finished;
  }

  private carry(gain: ItemIconParamsInfo, index: number): Promise<unknown> {
    const { type, itemId, amount, options } = gain;
    const cell = BaseItem.create();
    cell.init(
      new ItemIconParamsInfo(type, itemId, amount, { showName: true, showAmount: true, quality: options?.quality }),
    );
    cell.node.scale = 0.6;
    this.goodsContent.addChild(cell.node);

    const target = counterOf(gain) ?? markedPlace('bag') ?? this.goodsTarget;
    const { x, y } = this.goodsContent.toLocal(target.worldPosition);
    const jump = (JUMP.least + Math.round(Math.random() * JUMP.range)) * (index % 2 === 1 ? 1 : -1);
    const swingY = Math.min(y + SWING, this.node.height / 2 - HEADROOM);
    const seconds = 0.2 * index + 1;
    return tween(cell.node)
      .by(0.2, { x: jump, y: jump }, 'sineIn')
      .delay(0.3)
      .to(seconds, { x: x - SWING, y: swingY, scale: 0.4 })
      .to(seconds, { x, y, scale: 0.3 })
      .call(() => cell.node.destroy())
      .start().finished;
  }
}

export const flyGainRewards = prefab(FlyGainRewardsView, f => (
  <Fill>
    <Box bindNode={f.goodsContent} width={0} height={0} />
    <Box bindNode={f.resContent} width={0} height={0} />
    <Box bindNode={f.targetRes} centerX={0} top={50} />
    <Box bindNode={f.goodsTarget} right={60} bottom={220} />
  </Fill>
));
