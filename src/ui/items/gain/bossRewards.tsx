import { space } from '#art/theme';
import { PathConfig } from '#core/PathConfig';
import { FormatResValue } from '#core/text/FormatCommonNum';
import { parseRewardItemList } from '#core/text/rewards';
import { type Label, prefab, type Ref, Row, Sprite } from '#engine';
import { Text, Title } from '#ui/kit/look';
import type { MessageDemonAllBossDamage, MessageDemonBossRankDamage } from '#ui/kit/queue/messages';
import { GainPopup, GainScene } from './GainPopup';

const MEDALS = 3;

const Damage = ({ bind }: { bind: Ref<Label> }) => (
  <Row gap={space.small}>
    <Text text="#gain.damage" tone="white" />
    <Title name="val" bind={bind} tone="light" />
  </Row>
);

/** The prize for all the damage that the player did to the demon. */
export class GainDemonHarmRewardWindow extends GainPopup {
  val!: Label;
  protected override twoRowsY = 135;

  static show(message: MessageDemonAllBossDamage): void {
    const { hurt, rewards } = message.result;
    const popup = gainDemonAllPre.make();
    popup.val.text = String(hurt);
    popup.present('gain.damageTitle', message);
    popup.showThings(parseRewardItemList(rewards));
  }
}

export const gainDemonAllPre = prefab(GainDemonHarmRewardWindow, f => (
  <GainScene f={f} foot={<Damage bind={f.val} />} />
));

/** The prize for the player's place among those who fought the demon. */
export class GainRewardDemonBossWindow extends GainPopup {
  val!: Label;
  rankSp!: Sprite;
  rankIdx!: Label;

  static show(message: MessageDemonBossRankDamage): void {
    const { rank, hurt, rewards } = message.result;
    const popup = gainDemonRankPre.make();
    popup.showPlace(rank);
    popup.val.text = FormatResValue(hurt);
    popup.present('gain.rankTitle', message);
    popup.showThings(parseRewardItemList(rewards));
  }

  protected override close(): void {
    this.node.destroy();
  }

  private showPlace(place: number): void {
    const hasMedal = place >= 1 && place <= MEDALS;
    this.rankSp.node.active = hasMedal;
    this.rankIdx.node.active = !hasMedal;
    this.rankIdx.text = String(place);
    if (hasMedal) this.rankSp.path = PathConfig.Img_Rank.setValues(place);
  }
}

export const gainDemonRankPre = prefab(GainRewardDemonBossWindow, f => (
  <GainScene
    f={f}
    foot={
      <Row gap={2 * space.large}>
        <Row gap={space.small}>
          <Text text="#gain.place" tone="white" />
          <Sprite name="rankSp" bind={f.rankSp} height={72} />
          <Title name="rankIdx" bind={f.rankIdx} tone="light" />
        </Row>
        <Damage bind={f.val} />
      </Row>
    }
  />
));
