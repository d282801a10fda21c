import { space } from '#art/theme';
import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { LocaleDesc } from '#core/text/Locale';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Box, Column, Component, type Label, type Node, prefab, Sprite } from '#engine';
import { Celebration, Ribbon } from '#roles/breaks/Celebration';
import { Rays } from '#roles/breaks/Rays';
import { Text, Title } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { attributeLines } from './attributeLines';

type Kind = 'upgrade' | 'active';

function campIconOf(row: tpl.ClimbAttrTpl): string {
  const camps = elements(row, 'effectCamp');
  return PathConfig.Img_campIcon.setValues(camps.length > 1 ? 'hx' : camps[0]);
}

/** A level under the seal of its camp, or a talent under its own picture. */
class BuZhouPopupItem extends Component {
  icon!: Sprite;
  campIcon!: Sprite;
  nameLabel!: Label;
  attrLabel!: Label;

  init(row: tpl.ClimbAttrTpl, kind: Kind): void {
    const isLevel = kind === 'upgrade';
    this.icon.path = isLevel ? campIconOf(row) : PathConfig.Img_skillIcon.setValues(row.icon());
    this.campIcon.node.active = !isLevel;
    this.campIcon.path = campIconOf(row);
    this.nameLabel.text = isLevel && row.lv() > 0 ? `${LocaleDesc(row.text())} lv.${row.lv()}` : LocaleDesc(row.text());
    this.attrLabel.text = attributeLines(row, '+').join('\n');
  }
}

const gainItem = prefab(BuZhouPopupItem, f => (
  <Column gap={space.small} align="center">
    <Box width={240} height={240}>
      <Rays scale={0.55} />
      <Sprite bind={f.icon} width={120} height={120}>
        <Sprite bind={f.campIcon} width={44} height={44} left={-10} top={-10} />
      </Sprite>
    </Box>
    <Title bind={f.nameLabel} tone="light" wrap={false} />
    <Text bind={f.attrLabel} size="heading" tone="white" align="center" width={480} />
  </Column>
));

/** The levels and talents that were just taken. It stays of the kind that it was opened with. */
export class BuZhouPopupWindow extends UIBaseWindow<{ type: Kind }> {
  upgradeTitle!: Node;
  activeTitle!: Node;
  content!: Node;

  protected override onLoad(): void {
    super.onLoad();
    this.upgradeTitle.active = this.initData.type === 'upgrade';
    this.activeTitle.active = !this.upgradeTitle.active;
    this.listen(dal.climb.masteries.evtClimbAttrUpdate, this.refresh);
    this.refresh();
  }

  override onClose(): void {
    dal.climb.masteries.attrLevelUpList = [];
  }

  private refresh(): void {
    const rows = dal.climb.masteries.attrLevelUpList.map(({ climbAttrId }) =>
      dal.tploader.climbAttrTpl.getTpl(climbAttrId),
    );
    UpdateLayoutItemList(this.content, gainItem, rows, (node, row) =>
      node.getComponent(BuZhouPopupItem)!.init(row, this.initData.type),
    );
  }
}

export default prefab(BuZhouPopupWindow, f => (
  <Celebration>
    <Column bindNode={f.upgradeTitle}>
      <Ribbon text="#climb.levelGained" />
    </Column>
    <Column bindNode={f.activeTitle}>
      <Ribbon text="#climb.talentGained" />
    </Column>
    <Column bindNode={f.content} gap={space.medium} padding={[20, 0, 80, 0]} />
  </Celebration>
));
