/*
 * Draws one lucky card and turns it over. It starts with its back showing and stays that way until
 * flip is called with the event, which sets off the glow and the turn together. The face is filled
 * in halfway through the turn, and the caller learns of the end from the glow's animation, not
 * from the turn. Taps are left to the owner, which sets the handler on the button.
 */
import { Locale } from '#core/text/Locale';
import { Box, Button, Column, Component, type Label, type Node, prefab, Sprite, tween } from '#engine';
import type { EActHuaDengStreetRandomEventType as Card } from '#enums';
import { SpineKit } from '#ui/kit/effect/SpineKit';
import { Text, Title } from '#ui/kit/look';
import { art } from '../art';
import { CARD } from '../art/cards';
import { GLOW_PUPPET } from '../art/puppets';

/** Seconds for each half of the turn. */
const FLIP_TIME = 0.2;

/** A lucky card, face down until it is told what it is. */
export class HuaDengStreetLuckyCardItems extends Component {
  button!: Button;
  spine!: SpineKit;
  /**
   * Holds both the back and the face and is the part that turns. The glow and the button lie
   * outside it, so they are not squeezed along with it.
   */
  paper!: Node;
  emptyFlag!: Node;
  showView!: Sprite;
  title!: Label;
  desc!: Label;

  /** `onRevealed` is called once the burst has played. */
  flip(card: Card, onRevealed: () => void): void {
    this.spine.node.active = true;
    this.spine.animationList = ['baokai', 'xunhuan'];
    this.spine.setCompleteCallback(onRevealed);
    // The paper narrows to nothing, changes its picture while it has no width, and widens again,
    // 0.4 seconds in all. Swapping at any other moment would show the change.
    tween(this.paper)
      .to(FLIP_TIME, { scaleX: 0 })
      .call(() => this.showFace(card))
      .to(FLIP_TIME, { scaleX: 1 })
      .start();
  }

  private showFace(card: Card): void {
    this.emptyFlag.active = false;
    // The title and the text are children of the face, so they appear together with it and need no
    // switch of their own.
    this.showView.node.active = true;
    this.showView.picture = art.cardFace(card);
    this.title.text = Locale(`hua.deng.street.random.title.${card}`);
    this.desc.text = Locale(`hua.deng.street.random.desc.${card}`);
  }
}

export const luckyCard = prefab(HuaDengStreetLuckyCardItems, f => (
  <Box {...CARD} add={<Button bind={f.button} />}>
    <SpineKit bind={f.spine} path={GLOW_PUPPET} isLoop={true} scale={1.5} active={false} />
    <Box bindNode={f.paper} {...CARD}>
      <Sprite name="Back" bindNode={f.emptyFlag} picture={art.cardBack()} />
      <Sprite name="Face" bind={f.showView} {...CARD} active={false}>
        <Column left={18} right={18} top={142} gap={4}>
          <Title name="Title" bind={f.title} size="heading" tone="cinnabar" align="center" />
          <Text bind={f.desc} size="tiny" align="center" wrap={true} />
        </Column>
      </Sprite>
    </Box>
  </Box>
));
