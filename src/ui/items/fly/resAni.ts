import { UIRoot } from '#core/UIRoot';
import { type Node, tween, type Vec2 } from '#engine';
import type { EHeadResType } from '#enums';
import { ESoundType } from '#ui/kit/ESoundType';
import { playSound } from '#ui/kit/playSound';
import { resourceSmallIcon } from '../counters';
import { ItemIcon } from '../icon';

export interface FlyingReward {
  readonly type: EHeadResType;
  readonly id: number;
  readonly num: number;
}

const SPREAD = 90;
/** Seconds between the first and the last icon's leaving, however many there are. */
const TRAIL = 0.4;
/** Turning by it from icon to icon spreads any number of them evenly. */
const GOLDEN_ANGLE = Math.PI * (3 - Math.sqrt(5));

function itemIconOf({ type, id, num }: FlyingReward): Node {
  const icon = ItemIcon.create();
  icon.updateViewV2({ type, id, amount: num, opt: { scale: 0.6 } });
  return icon.node;
}

function smallIconOf({ type, id }: FlyingReward): Node {
  const icon = resourceSmallIcon.make();
  icon.showView(type, id);
  return icon.node;
}

/** Lets an icon for each reward burst from the middle of the screen and fly to a place on it. */
export function resAni(rewards: readonly FlyingReward[], target: Vec2, allSmall = false): void {
  if (rewards.length === 0) return;
  const layer = UIRoot.instance.resAniLayer;
  const isItem = ({ id }: FlyingReward) => id !== 0 && !allSmall;
  playSound(rewards.some(isItem) ? ESoundType.FEIRU : ESoundType.HUOBI);
  for (const [index, reward] of rewards.entries()) {
    const node = isItem(reward) ? itemIconOf(reward) : smallIconOf(reward);
    layer.addChild(node);
    const share = index / rewards.length;
    const reach = SPREAD * Math.sqrt(share);
    const angle = index * GOLDEN_ANGLE;
    tween(node)
      .to(0.2, { x: reach * Math.cos(angle), y: reach * Math.sin(angle) }, 'quadOut')
      .delay(0.15 + TRAIL * share)
      .to(0.45, { ...layer.toLocal(target), scale: 0.6 }, 'quadIn')
      .call(() => node.destroy())
      .start();
  }
}
