import { space } from '#art/theme';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Nested, type Node, prefab, Row } from '#engine';
import { ListView, ListViewItem } from '#ui/kit/list';
import { ListRow, Popup, Text } from '#ui/kit/look';
import { TabListComp } from '#ui/kit/tab';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { createIRoleInfo, RoleInfo } from '../../records';
import { RoleUpQualityCostItem, roleUpQualityCostItem } from '../altar/RoleUpQualityCostItem';
import { getTalentCostByConfig } from '../materials';
import { type RiseStep, riseStep } from '../RiseStep';

/** So many rises of a plain role lead up to where a rare one starts. */
const PLAIN_STEPS = 2;

/** A whole ladder is pieced together from two roles, and shown with the face of the rare one. */
function ladderOf(tab: number): { rows: tpl.RoleTalentTpl[]; shownId: number } {
  const { constantTpl, roleTalentTpl } = dal.tploader;
  const [plainId, rareId] = constantTpl.getConstantPairs('roleUpQuality.help.roles')[tab] ?? [0, 0];
  const all = roleTalentTpl.getRoleTalentList();
  const plain = all.filter(row => row.roleId() === plainId && row.qualityLevel() <= PLAIN_STEPS);
  return { rows: [...plain, ...all.filter(row => row.roleId() === rareId)], shownId: rareId };
}

/** One rise and its price; told the id of the role whose face it shows. */
export class RoleUpQualityHelpInfoItem extends ListViewItem<tpl.RoleTalentTpl, number> {
  step!: RiseStep;
  slots!: Node;

  override OnInitItem(rows: readonly tpl.RoleTalentTpl[], shownId: number): void {
    const row = rows[this._index];
    const quality = (dal.tploader.roleTpl.getRoleTpl(row.roleId())?.quality() ?? 0) + row.qualityLevel() - 1;
    const role = new RoleInfo(createIRoleInfo({ id: shownId, quality }));
    this.step.updateView(role);
    UpdateLayoutItemList(this.slots, roleUpQualityCostItem, getTalentCostByConfig(row), (node, cost) =>
      node.getComponent(RoleUpQualityCostItem)!.updateViewOneKey(role, cost),
    );
  }
}

const helpItem = prefab(RoleUpQualityHelpInfoItem, f => (
  <ListRow width={500} height={126} gap={space.small}>
    <Nested of={riseStep} bind={f.step} />
    <Text text="#rise.spends" size="tiny" tone="soft" width={18} />
    <Row bindNode={f.slots} gap={space.small} grow={1} />
  </ListRow>
));

/** Worked examples: every rise of a role, and what each takes. */
export class RoleUpQualityHelpInfoWindow extends UIBaseWindow {
  tabs!: TabListComp;
  listView!: ListView<tpl.RoleTalentTpl, number>;

  protected override onLoad(): void {
    super.onLoad();
    this.tabs.onSelectChangeEvent(key => {
      const { rows, shownId } = ladderOf(Number(key));
      this.listView.InitWithNum(rows.length, rows, shownId);
    });
  }
}

export default prefab(RoleUpQualityHelpInfoWindow, f => (
  <Popup title="#rise.help" width={600} height={940} gap={space.small}>
    <Text text="#rise.helpRule" size="small" tone="soft" />
    <TabListComp
      name="Tabs"
      bind={f.tabs}
      selectedKey="0"
      items={[
        { key: '0', text: '#rise.example.0' },
        { key: '1', text: '#rise.example.1' },
      ]}
    />
    <ListView name="Steps" bind={f.listView} m_CellGameObject={helpItem} m_Spacing={4} grow={1} />
  </Popup>
));
