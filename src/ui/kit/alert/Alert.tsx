import { piece } from '#art/pieces';
import { space, textOn, textSize } from '#art/theme';
import { UIRoot } from '#core/UIRoot';
import { Column, Component, Label, prefab, Sprite, tween } from '#engine';
import { ESoundType } from '../ESoundType';
import { playSound } from '../playSound';

/** A toast: a short text that rises over everything and fades. */
export class Alert extends Component {
  msgLabel!: Label;

  /** `callback` is called at once; it does not wait for the toast. */
  static show(text: string, callback?: () => unknown): void {
    playSound(ESoundType.ERROR);
    const toast = alertPre.make();
    toast.msgLabel.text = text;
    UIRoot.instance.tipsUILayer.addChild(toast.node);
    callback?.();
  }

  protected override start(): void {
    const { node } = this;
    tween(node).delay(1.2).to(0.5, { opacity: 0 }).start();
    const end = () => node.destroy();
    tween(node).to(0.2, { x: 0, y: 20 }).delay(1).to(0.5, { x: 0, y: 100 }).call(end).start();
  }
}

export const alertPre = prefab(Alert, f => (
  // Stays above the guide's dimming, even if that comes later.
  <Column priority={1} add={<Sprite path={piece.title.stroke} />} padding={[space.medium, 80, space.medium, 70]}>
    <Label bind={f.msgLabel} fontSize={textSize.body} color={textOn.dark} align="center" maxWidth={460} />
  </Column>
));
