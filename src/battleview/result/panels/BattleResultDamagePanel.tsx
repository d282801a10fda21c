import { space } from '#art/theme';
import { EFightRoleType } from '#battle/sim/wireEnums';
import { FormatPower } from '#core/text/FormatCommonNum';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Box, Column, type Label, type Node, prefab, Row } from '#engine';
import type { FightResultMsg } from '#protocol/fight';
import { Text, Title } from '#ui/kit/look';
import { TabListComp } from '#ui/kit/tab';
import type { ShownResult } from '../ShownResult';
import { sidesOf, totalOf } from '../sides';
import { sideTab } from '../tabs';
import { BattleResultDamageItem, damageItem, MEASURE_WIDTH } from './BattleResultDamageItem';
import { ResultPanel } from './ResultPanel';

const OWN = '1';

/** What each fighter of a side has dealt, taken and healed. */
export class BattleResultDamagePanel extends ResultPanel {
  teamTabListComp!: TabListComp;
  damageLabel!: Label;
  damageLayout!: Node;

  updateView({ resultMsg }: ShownResult): void {
    this.teamTabListComp.onSelectChangeEvent(() => this.draw(resultMsg));
    this.draw(resultMsg);
  }

  private draw(resultMsg: FightResultMsg): void {
    const { own, enemy } = sidesOf(resultMsg.hurtInfo.filter(({ typeid }) => typeid !== EFightRoleType.XYT));
    const side = this.teamTabListComp.selectedKey === OWN ? own : enemy;
    this.damageLabel.text = FormatPower(totalOf(side, 'attack'));
    UpdateLayoutItemList(this.damageLayout, damageItem, side, (node, entry) =>
      node.getComponent(BattleResultDamageItem)!.updateView(entry, side, resultMsg),
    );
  }
}

export const damagePanel = prefab(BattleResultDamagePanel, f => (
  <Column gap={space.tight}>
    <Row>
      <TabListComp
        name="Sides"
        bind={f.teamTabListComp}
        tabPre={sideTab}
        selectedKey={OWN}
        isInitNotCall={true}
        items={[
          { key: OWN, text: '#battle_result_selfTeam' },
          { key: '2', text: '#battle_result_emeryTeam' },
        ]}
        width={212}
        height={52}
      />
      <Box grow={1} height={0} />
      <Text text="#battle_result_totalDamage" tone="white" />
      <Title bind={f.damageLabel} tone="light" wrap={false} />
    </Row>
    <Row gap={space.small} justify="end" padding={[0, 12, 0, 0]}>
      {['#battle_damage', '#result.taken', '#battle_cure'].map(text => (
        <Text text={text} size="small" tone="light" width={MEASURE_WIDTH} />
      ))}
    </Row>
    <Column bindNode={f.damageLayout} gap={4} />
  </Column>
));
