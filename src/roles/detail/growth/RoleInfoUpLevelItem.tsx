import type { AttrInfo } from '#config/values';
import { Component, Label, prefab, stopTweens, tween } from '#engine';
import { IconText } from '#ui/items/icon/parts';

/** Seconds from one line to the next. */
export const STAGGER = 0.25;
const SECONDS = 1.2;
const HEIGHT = 200;

/** A gain that floats up from the figure. */
export class RoleInfoUpLevelItem extends Component {
  updateView(gain: AttrInfo, index: number, onEnd: () => void): void {
    const { node } = this;
    this.getComponent(Label)!.text = `${gain.name} +${gain.valueStr} `;
    stopTweens(node);
    node.y = 0;
    node.opacity = 0;
    tween(node)
      .delay(STAGGER * index)
      .run(SECONDS, share => {
        node.y = HEIGHT * share;
        node.opacity = 255 * (1 - share ** 2);
        // The newest lies on top.
        node.priority = -node.y;
      })
      .call(onEnd)
      .start();
  }
}

export const upLevelItem = prefab(RoleInfoUpLevelItem, () => (
  <IconText fontSize={28} color={0xb6ffc4} outlineColor={0x0d4a34} outlineWidth={5} />
));
