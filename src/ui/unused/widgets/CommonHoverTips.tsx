import { piece } from '#art/pieces';
import { space } from '#art/theme';
import { ItemIconParamsInfo } from '#config/values';
import type { RewardItem } from '#core/text/rewards';
import { UIRoot } from '#core/UIRoot';
import { Component, clamp, engine, Fill, type Node, prefab, Row, type Size, Sprite, type Vec2 } from '#engine';
import { Dimming } from '#ui/kit/look/Sheet';
import { addItemIcons } from '#ui/kit/widgets/addItemIcons';

/** How far the bubble sinks towards what it belongs to. */
const OVERLAP = 30;

/** A bubble with the icons of some rewards. A tap anywhere closes it. */
export class CommonHoverTips extends Component {
  static readonly BASE_SIZE: Size = { width: 640, height: 1136 };

  content!: Node;

  /** `position` is counted from the middle of the screen. */
  static async open(rewards: readonly RewardItem[], position: Vec2): Promise<void> {
    const tips = hoverTips.make();
    await tips.updateView(rewards, position);
    UIRoot.instance.tipsUILayer.addChild(tips.node);
  }

  async updateView(rewards: readonly RewardItem[], position: Vec2): Promise<void> {
    const { content } = this;
    const items = rewards.map(({ type, itemId, number }) => new ItemIconParamsInfo(type, itemId, number));
    await addItemIcons(content, items);
    content.layoutNow();
    const reach = (CommonHoverTips.BASE_SIZE.width - content.width) / 2;
    content.position = { x: clamp(position.x, -reach, reach), y: position.y + content.height - OVERLAP };
  }

  closeWindow(): void {
    engine.standstill.noteUncovered();
    this.node.destroy();
  }

  protected override onLoad(): void {
    this.node.on('touchEnd', this.closeWindow, this);
  }
}

export const hoverTips = prefab(CommonHoverTips, f => (
  <Fill>
    <Dimming />
    <Row bindNode={f.content} add={<Sprite path={piece.panel.tips} />} gap={space.small} padding={24} />
  </Fill>
));
