import { color } from '#art/theme';
import { PathConfig } from '#core/PathConfig';
import { Box, Button, Component, Nested, type Node, prefab, Sprite, tween } from '#engine';
import { EGeniusType } from '#enums';
import { CARD_HEIGHT, CARD_WIDTH, type CardFace, cardFace } from '#roles/views';
import { Icon, type ItemIcon, iconOf } from '#ui/items/icon';
import { Slip } from '#ui/items/icon/parts';
import { ESoundType } from '#ui/kit/ESoundType';
import type { SpineKit } from '#ui/kit/effect';
import { playSound } from '#ui/kit/playSound';
import { art } from '../art';
import { Effect, EffectPath } from '../art/Effect';
import type { Card } from './cards';

const DROP = { height: 1136, seconds: 0.2, rest: 0.05, turn: 0.1, settle: 0.15 };
const SHAKE = { angle: 5, rounds: 9, seconds: 0.8, scale: 1.25 };

/** One card of a result: it falls covered, and turns over or bursts. */
export class ResultCard extends Component {
  button!: Button;
  front!: Node;
  aura!: Sprite;
  face!: CardFace;
  gradeIcon!: Sprite;
  item!: ItemIcon;
  newMark!: Node;
  dismissedMark!: Node;
  PanelEffect!: SpineKit;
  burst!: SpineKit;

  /** Fills its front, which stays covered. */
  fill(card: Card): void {
    const { role, grade } = card;
    const record = iconOf(card);
    // The frame that the role will have in all lists; its grade shines behind it and stands on its plate.
    const look = role ? card.quality : record.localQuality;
    // A single card is shown in twice the size.
    this.face.bustScale = 1;
    this.face.updateView(role, look);
    this.aura.node.active = card.isRare;
    if (card.isRare) this.aura.picture = art.aura(grade);
    this.newMark.active = card.isNew;
    this.dismissedMark.active = card.isDismissed;
    if (role) {
      this.gradeIcon.path = PathConfig.Img_geniusIcon.setValues(grade);
    } else {
      this.face.nameLabel.text = record.name;
      this.item.node.active = true;
      this.item.updateView(record);
    }
  }

  showCardConfig(): void {
    this.PanelEffect.node.active = false;
    this.front.active = true;
  }

  /** Falls into its slot. A rare card stays covered, in the light of its grade. */
  drop(card: Card, delay: number, onLanded?: () => void): void {
    const { node } = this;
    Object.assign(node, { y: DROP.height, opacity: 0 });
    this.PanelEffect.animation = 'huaxia';
    tween(node)
      .delay(delay)
      .to(DROP.seconds, { y: 0, opacity: 255 }, 'quadOut')
      .delay(DROP.rest)
      .call(() => {
        if (card.isRare) this.PanelEffect.animation = isGreat(card) ? 'daiji2' : 'daiji';
        node.scaleX = -1;
      })
      .to(DROP.turn / 2, { scaleX: 0 })
      // Seen from behind, its name would be mirrored.
      .call(() => card.isRare || this.showCardConfig())
      .to(DROP.turn / 2, { scaleX: 1 })
      .delay(DROP.settle)
      .call(() => onLanded?.())
      .start();
  }

  /** Shakes, gathers light and bursts. */
  open(card: Card, onOpened: () => void): void {
    const { node, PanelEffect: back } = this;
    const shaking = tween(node)
      .run(SHAKE.seconds, share => {
        node.scale = 1 + (SHAKE.scale - 1) * share;
        node.angle = SHAKE.angle * share * Math.sin(2 * Math.PI * SHAKE.rounds * share);
      })
      .start();
    back.node.active = true;
    back.isLoop = false;
    back.animation = isGreat(card) ? 'baokai2' : 'baokai';
    back.setCompleteCallback(() => {
      shaking.stop();
      playSound(isGreat(card) ? ESoundType.GAINREWARDHIGH : ESoundType.GAINREWARDNORMAL);
      this.showCardConfig();
      this.burst.path = isGreat(card) ? EffectPath.GREAT_BURST : EffectPath.BURST;
      this.burst.animation = 'baokai';
      tween(node)
        .to(SHAKE.seconds / 2, { scale: 1, angle: 0 }, 'backIn')
        .start();
      onOpened();
    });
  }
}

const isGreat = (card: Card) => card.grade >= EGeniusType.CHAO_JIA;

export const resultCard = prefab(ResultCard, f => (
  <Box width={CARD_WIDTH} height={CARD_HEIGHT}>
    <Box name="PanelCard" bindNode={f.front} width={CARD_WIDTH} height={CARD_HEIGHT} active={false}>
      <Sprite bind={f.aura} active={false} />
      <Nested of={cardFace} bind={f.face} />
      <Icon bind={f.item} scale={0.8} y={18} active={false} />
      <Sprite bind={f.gradeIcon} y={-41} height={28} />
      <Slip name="New" bindNode={f.newMark} text="#recruit.new" fill={color.cinnabar} x={50} y={78} angle={-10} />
      <Slip bindNode={f.dismissedMark} text="#recruit.result.dismissed" fill={color.inkSoft} angle={12} />
      <Button name="BtnClick" bind={f.button} width={CARD_WIDTH} height={CARD_HEIGHT} />
    </Box>
    <Effect name="PanelEffect" bind={f.PanelEffect} path={EffectPath.CARD} isLoop={true} />
    <Effect bind={f.burst} />
  </Box>
));
