import { color, space, textSize } from '#art/theme';
import { elements } from '#config/elements';
import { dal } from '#core/dal';
import { FormatResValue } from '#core/text/FormatCommonNum';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { type Label, type Node, prefab, RichText, Row } from '#engine';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';
import { Heading, Popup, Text, Title } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';

interface OwnRank {
  /** 0 for none. */
  readonly rank: number;
  readonly hurt: number;
  readonly playerId: number | undefined;
  readonly layer: number;
}

/** The own place, how far it is to the next, and what it would bring. */
export class DemonBossRankInfoWindow extends UIBaseWindow<OwnRank> {
  rank!: Label;
  currentHurt!: Label;
  distance!: RichText;
  rewards!: RewardRow;
  noPrize!: Node;

  protected override onLoad(): void {
    super.onLoad();
    const { rank, hurt, layer } = this.initData;
    const prize = rank > 0 ? dal.tploader.demonBossLayerRankTpl.getDemonBossLayerBox(layer, rank) : null;
    this.rank.text = rank > 0 ? `${Locale('base.rank.title')}:${rank}` : Locale('people.unranked');
    this.currentHurt.text = String(hurt);
    this.rewards.show(elements(prize, 'reward'));
    this.noPrize.active = !prize;
    this.showDistance();
  }

  private showDistance(): void {
    const ranks = dal.demonBoss.DemonDataSc?.ranks ?? [];
    const index = ranks.findIndex(entry => entry.playerId === this.initData.playerId);
    this.distance.node.active = index > 0;
    if (index > 0)
      this.distance.text = LocaleFormat('can.get.distance', FormatResValue(ranks[index - 1].hurt - ranks[index].hurt));
  }
}

export default prefab(DemonBossRankInfoWindow, f => (
  <Popup title="#demonBoss.myRank">
    <Title name="Rank" bind={f.rank} tone="gold" align="center" />
    <Row gap={space.small} justify="center">
      <Text text="#demonBoss.total" tone="soft" />
      <Text bind={f.currentHurt} tone="cinnabar" bold={true} />
    </Row>
    <RichText name="Distance" bind={f.distance} fontSize={textSize.small} color={color.inkSoft} align="center" />
    <Heading text="#demonBoss.rankPrize" />
    <Rewards bind={f.rewards} scale={0.7} justify="center" />
    <Text name="NoPrize" bindNode={f.noPrize} text="#demonBoss.noPrize" size="small" tone="faint" align="center" />
  </Popup>
));
