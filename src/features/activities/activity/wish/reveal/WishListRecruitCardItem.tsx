import { BundleDefine } from '#core/assets/BundleDefine';
import type { RewardItem } from '#core/text/rewards';
import { Box, Component, type Label, type Node, prefab, Sprite, tween } from '#engine';
import { Icon, type ItemIcon, iconOf } from '#ui/items/icon';
import type { SpineKit } from '#ui/kit/effect';
import { outlined, Text } from '#ui/kit/look';
import { art } from '../art';
import { Effect } from '../art/Effect';
import { Puppet } from '../art/puppets';

const SCALE = 0.9;
const TURN = 0.18;
const STREAK = { plain: 0xffffff, great: 0xd637dd };

const GREAT_FRAME = {
  bundle: BundleDefine.RES_BUNDLE,
  path: 'spine/ui/common/ui_pinzhikuang_yellow',
  animation: 'yellow',
};

/** One wish: it falls from the tree as a shining slip, and turns into what it has brought. */
export class WishListRecruitCardItem extends Component {
  point!: SpineKit;
  slip!: Node;
  streak!: Sprite;
  front!: Node;
  icon!: ItemIcon;
  nameText!: Label;
  greatAni!: Node;
  appearAni!: Node;
  isGreat = false;

  get isOpen(): boolean {
    return this.front.active;
  }

  init(reward: RewardItem, isGreat: boolean): void {
    const record = iconOf(reward, { scale: SCALE, canTouch: true, effectInfo: isGreat ? GREAT_FRAME : undefined });
    this.isGreat = isGreat;
    this.point.animation = isGreat ? 'daiji_zi' : 'daiji_lan';
    this.streak.picture = art.streak(isGreat ? STREAK.great : STREAK.plain);
    this.icon.updateView(record);
    this.nameText.text = record.name;
  }

  /** From a point to where it stands. The streak lies along the way and ends with it. */
  fallFrom(start: { x: number; y: number }, delay: number, seconds: number): void {
    const { node, streak } = this;
    const { x, y } = node;
    Object.assign(node, start, { scale: 0 });
    streak.node.angle = (Math.atan2(y - start.y, x - start.x) * 180) / Math.PI;
    tween(node).delay(delay).to(seconds, { x, y, scale: 1 }, 'quadOut').start();
    tween(streak.node).delay(delay).to(seconds, { scaleX: 0 }, 'cubicIn').start();
  }

  playGreatAni(): void {
    this.greatAni.active = true;
    this.point.node.active = false;
  }

  playFlashAni(): void {
    for (const node of [this.point.node, this.slip, this.streak.node]) node.active = false;
    this.appearAni.active = true;
    Object.assign(this.front, { active: true, scaleX: 0 });
    tween(this.front).to(TURN, { scaleX: 1 }, 'quadOut').start();
  }
}

export const cardItem = prefab(WishListRecruitCardItem, f => (
  <Box width={0} height={0}>
    <Sprite bind={f.streak} width={200} height={20} anchorX={1} />
    <Effect bind={f.point} path={Puppet.STAR} isLoop={true} />
    <Effect bindNode={f.greatAni} path={Puppet.LIGHT} animation="hecheng" active={false} />
    <Sprite name="Slip" bindNode={f.slip} picture={art.writtenSlip()} />
    <Box name="Front" bindNode={f.front} width={0} height={0} active={false}>
      <Icon bind={f.icon} scale={SCALE} />
      <Text
        bind={f.nameText}
        size="tiny"
        tone="white"
        {...outlined}
        width={132}
        height={26}
        y={-68}
        align="center"
        overflow="shrink"
      />
    </Box>
    <Effect bindNode={f.appearAni} path={Puppet.LIGHT} animation="huode" active={false} />
  </Box>
));
