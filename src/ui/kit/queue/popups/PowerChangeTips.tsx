/*
 * Shows for a few seconds how the player's power has changed: the old total rolls digit by digit
 * into the new one, beside a mark for up or down and the difference. `show` makes the tips, fills
 * them from the message and adds them to the tips layer; `start` then fades them in and out and
 * destroys the node. The message is finished in `onDestroy`, so the queue goes on however the tips
 * disappear.
 */
import { piece } from '#art/pieces';
import { color, space } from '#art/theme';
import { UIRoot } from '#core/UIRoot';
import { Box, Component, type Label, Mask, type Node, prefab, Row, Sprite, tween } from '#engine';
import { ESoundType } from '../../ESoundType';
import { Text, Title } from '../../look';
import { playSound } from '../../playSound';
import type { MessagePowerUp } from '../messages';
import { powerChangeItem } from './PowerChangeItem';

/** Seconds until the digits have rolled and could be read. */
const SHOWN = 2.2;

/** Tells that the player's power has changed. It goes away by itself and takes no touches. */
export class PowerChangeTips extends Component {
  total!: Node;
  digits!: Node;
  change!: Label;
  rise!: Node;
  fall!: Node;
  private _vote: MessagePowerUp | undefined;

  static show(message: MessagePowerUp): void {
    playSound(ESoundType.POWER);
    const tips = powerChangeTips.make();
    tips.init(message);
    UIRoot.instance.tipsUILayer.addChild(tips.node);
  }

  init(message: MessagePowerUp): void {
    this._vote = message;
    const { oldPower, newPower, onlyShowAdd } = message;
    // Equal powers count as a rise: the text is then 0, with the up mark.
    const isRise = newPower >= oldPower;
    this.change.text = String(Math.abs(newPower - oldPower));
    this.change.color = isRise ? color.jadeLight : color.cinnabarLight;
    this.rise.active = isRise;
    this.fall.active = !isRise;
    this.total.active = !onlyShowAdd;
    if (!onlyShowAdd) this.roll(String(oldPower), String(newPower));
  }

  protected override start(): void {
    const { node } = this;
    node.opacity = 0;
    const leave = () => node.destroy();
    // On the screen for 0.2 + 2.2 + 0.3 = 2.7 seconds in all.
    tween(node).to(0.2, { opacity: 255 }).delay(SHOWN).to(0.3, { opacity: 0 }).call(leave).start();
  }

  protected override onDestroy(): void {
    this._vote?.finish();
  }

  /** One strip a digit, the last digits below each other. */
  private roll(from: string, to: string): void {
    const count = Math.max(from.length, to.length);
    // Pads the shorter number on the left, so that equal places share an index: 99 to 100 gives
    // [undefined, 9, 9] and [1, 0, 0].
    const digitsOf = (text: string) => [...new Array<undefined>(count - text.length), ...text];
    const [old, next] = [digitsOf(from), digitsOf(to)];
    // All strips from the first difference on will roll, even over an equal digit: for 1234 to
    // 1254 `stillCount` is 2, and the final 4 rolls round to 4 again. Without a difference nothing
    // rolls.
    const changed = old.findIndex((digit, index) => digit !== next[index]);
    const stillCount = changed < 0 ? count : changed;
    for (const [index, digit] of old.entries()) {
      const strip = powerChangeItem.make();
      const { width } = strip.node;
      // Counted from the right: three strips of width 20 stand at -40, -20 and 0.
      strip.node.x = -width * (count - 1 - index);
      this.digits.addChild(strip.node);
      this.digits.width = width * count;
      strip.updateView(digit, next[index], index, count, stillCount);
    }
  }
}

export const powerChangeTips = prefab(PowerChangeTips, f => (
  <Row
    add={<Sprite path={piece.title.ribbon} />}
    y={150}
    height={72}
    gap={space.small}
    padding={[4, 64, 16, 64]}
    justify="center"
  >
    <Title text="#power_change_title" size="heading" tone="light" />
    <Box bindNode={f.total}>
      <Box bindNode={f.digits} height={32} anchorX={1} anchorY={0} add={<Mask />} />
    </Box>
    <Sprite path={piece.mark.up} bindNode={f.rise} />
    <Sprite path={piece.mark.down} bindNode={f.fall} />
    <Text bind={f.change} size="heading" bold={true} />
  </Row>
));
