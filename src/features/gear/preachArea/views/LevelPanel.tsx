import { space } from '#art/theme';
import { dal } from '#core/dal';
import { LocaleFormat } from '#core/text/Locale';
import { type Label, type Node, prefab, Row } from '#engine';
import { Costs, type ItemCostList } from '#ui/items/costs';
import { iconOf } from '#ui/items/icon';
import { Alert } from '#ui/kit/alert';
import { Rapid } from '#ui/kit/button';
import { Inset, SmallPrimaryButton, Text, Title } from '#ui/kit/look';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { areaLevelCosts } from '../rules';

const nextCosts = () => areaLevelCosts(dal.tploader, dal.preachArea.chuanDaoPingData);

/** The platform's own level, which it has after its breach. */
export class LevelPanel extends UIBasePanel {
  LabelLv!: Label;
  PanelConsume!: ItemCostList;
  BtnLevelUp!: Node;
  ImgMaxLv!: Node;

  updateView(): void {
    const { breach, areaLevel } = dal.preachArea.chuanDaoPingData;
    const costs = nextCosts();
    this.node.active = breach !== 0;
    this.LabelLv.text = `LV${areaLevel}/${dal.preachArea.getRealMaxLevel()}`;
    this.BtnLevelUp.active = this.PanelConsume.node.active = costs !== undefined;
    this.ImgMaxLv.active = !costs;
    this.PanelConsume.updateView(costs ?? []);
  }

  onClick_BtnLevelUp(): void {
    const costs = (nextCosts() ?? []).map(cost => iconOf(cost));
    const missing = costs.find(cost => !dal.user.purse.checkCostEnough([cost]));
    if (missing) Alert.show(LocaleFormat('ChuanDaoPing_material_not_enough', missing.name));
    else dal.preachArea.areaLevelUpRequest();
  }
}

export const levelPanel = prefab(LevelPanel, f => (
  <Inset gap={space.tight}>
    <Row gap={space.small} height={52}>
      <Text text="#chuandaoping_game_10" bold={true} wrap={false} />
      <Title name="LabelLv" bind={f.LabelLv} size="heading" tone="cinnabar" grow={1} />
      <SmallPrimaryButton
        name="BtnLevelUp"
        bindNode={f.BtnLevelUp}
        text="#preach.levelUp"
        add={<Rapid taps="choice" />}
      />
      <Title name="ImgMaxLv" bindNode={f.ImgMaxLv} text="#preach.maxLevel" size="heading" tone="gold" wrap={false} />
    </Row>
    <Costs bind={f.PanelConsume} look="paper" />
  </Inset>
));
