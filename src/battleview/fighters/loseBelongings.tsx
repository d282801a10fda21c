import { CHEST } from '#art/effects/layers';
import { type Node, prefab, Sprite, tween } from '#engine';
import { speedNum } from '../scene/Waits';
import type { BattleRoleItem } from './BattleRoleItem';
import { belongingsArt, belongingsOf } from './belongings';
import { DEADLY } from './blows';
import { BOSS } from './bosses';

/** Seconds: through the air, a hop, on the ground, and until it has gone. */
const TIMES = { flight: 0.5, hop: 0.16, lies: 0.35, goes: 0.2 };
/** Where they come to lie, from the feet: the first one in the lane, where it can be seen. */
const SPOTS = [
  { x: 62, y: 12 },
  { x: -66, y: -4 },
  { x: 108, y: -18 },
  { x: 4, y: -30 },
];
/** How high it is thrown, and hops; and how far it has turned when it lies. */
const [PEAK, HOP, TUMBLE] = [110, 14, 360];

const belonging = prefab(Sprite, () => <Sprite floating={true} opacity={0} />);

/** Thrown up, and down again. */
const arc = (height: number, share: number) => 4 * height * share * (1 - share);

/** The deadly blow sends flying what somebody had along: it tumbles, hops once and lies there for a moment. */
export function loseBelongings({ node: owner, roleInfo }: BattleRoleItem, layer: Node): void {
  const { image, isBoss, isSelf } = roleInfo;
  const { x, y } = owner;
  const size = isBoss ? BOSS.scale : 1;
  for (const [index, name] of belongingsOf(image, isBoss).entries()) {
    const reach = (isSelf ? 1 : -1) * SPOTS[index].x;
    const ground = y + SPOTS[index].y;
    const thing = belonging.make();
    const { node } = thing;
    thing.picture = belongingsArt.thing(name);
    node.position = { x, y: y + size * CHEST };
    layer.addChild(node);
    tween(node)
      .delay(DEADLY.hold / speedNum())
      .call(() => Object.assign(node, { opacity: 255 }))
      .run(TIMES.flight / speedNum(), share => {
        node.x = x + reach * share;
        node.y = (y + size * CHEST) * (1 - share) + ground * share + arc(PEAK, share);
        node.angle = -Math.sign(reach) * TUMBLE * share;
      })
      .run(TIMES.hop / speedNum(), share => {
        node.position = { x: x + reach * (1 + 0.2 * share), y: ground + arc(HOP, share) };
      })
      .delay(TIMES.lies / speedNum())
      .to(TIMES.goes / speedNum(), { opacity: 0 })
      .call(() => node.destroy())
      .start();
  }
}
