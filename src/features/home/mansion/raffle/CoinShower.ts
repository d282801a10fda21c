import type { RewardItem } from '#core/text/rewards';
import { Component, stopTweens, tween } from '#engine';
import { type ResourceSmallIcon, resourceSmallIcon } from '#ui/items/counters';

const COINS = 10;
const SECONDS = 1;
const TRAIL = 0.01;
/** Coins end this far below their source: beyond the foot of the longest screen. */
const DEPTH = 900;

const between = (from: number, to: number) => from + Math.random() * (to - from);

/** A cubic curve whose two inner points are one. */
const curve = (from: number, over: number, to: number, t: number) =>
  (1 - t) ** 3 * from + 3 * t * (1 - t) * over + t ** 3 * to;

/** Throws up a prize's pictures, which fall off the screen. The same ones serve each time. */
export class CoinShower extends Component {
  private readonly _coins: ResourceSmallIcon[] = [];

  play({ type, itemId, number }: RewardItem): void {
    if (number <= 1) return;
    while (this._coins.length < COINS) {
      const coin = resourceSmallIcon.make();
      this._coins.push(coin);
      this.node.addChild(coin.node);
    }
    for (const [index, coin] of this._coins.entries()) {
      coin.showView(type, itemId);
      this.toss(coin, TRAIL * index);
    }
  }

  private toss({ node }: ResourceSmallIcon, delay: number): void {
    const from = { x: between(-100, 100), y: between(0, 100) };
    const over = { x: from.x + between(-200, 200), y: from.y + between(0, 300) };
    const angle = between(-45, 45);
    const fly = (t: number) =>
      Object.assign(node, {
        active: t < 1,
        x: curve(from.x, over.x, over.x, t),
        y: curve(from.y, over.y, -DEPTH, t),
        angle: angle * t,
      });
    stopTweens(node);
    node.active = false;
    tween(node).delay(delay).run(SECONDS, fly).start();
  }
}
