import { space } from '#art/theme';
import { elements } from '#config/elements';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Locale } from '#core/text/Locale';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Box, Column, type Label, type Node, prefab, Row, Sprite } from '#engine';
import { Celebration, Ribbon } from '#roles/breaks/Celebration';
import { fadeIn } from '#roles/breaks/fadeIn';
import { Rays } from '#roles/breaks/Rays';
import { breakAttrItem, RISEN, RoleInfoBreakAttrItem } from '#roles/breaks/RoleInfoBreakAttrItem';
import type { RoleEquipInfo } from '#roles/records';
import { equipRowOf } from '#roles/rules/equipment';
import { Icon, type ItemIcon } from '#ui/items/icon/index';
import { Text, Title } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import type { BeforeUpgrade } from '../forge/EquipForge';
import { attrOf, campText, inOneLine, pieceIcon, resonanceText, showName } from '../views/pieces';

export interface UpgradeResult {
  readonly oldData: BeforeUpgrade;
  readonly newEquipInfo: RoleEquipInfo;
  readonly closeCallBack: () => void;
}

/** The piece after its upgrade, with what the step has brought. */
export class EquipUpgradeSuccessWindow extends UIBaseWindow<UpgradeResult> {
  itemIcon!: ItemIcon;
  nameLabel!: Label;
  attrs!: Node;
  bonusNode!: Node;
  bonunsTitle!: Label;
  campIcon!: Sprite;
  bonusLabel!: Label;

  protected override onLoad(): void {
    super.onLoad();
    const { newEquipInfo: piece } = this.initData;
    this.itemIcon.updateView(pieceIcon(piece));
    showName(this.nameLabel, piece);
    this.showAttributes();
    this.showBonus();
  }

  override onClose(): void {
    this.initData.closeCallBack();
  }

  private showAttributes(): void {
    const { oldData, newEquipInfo } = this.initData;
    const before = elements(equipRowOf(dal.tploader, oldData[0]), 'baseAttribute').map(attrOf);
    const after = elements(newEquipInfo.toRoleEquipTpl, 'baseAttribute').map(attrOf);
    UpdateLayoutItemList(this.attrs, breakAttrItem, after, (node, newInfo, index) => {
      node.getComponent(RoleInfoBreakAttrItem)!.updateView({ oldInfo: before[index], newInfo });
      fadeIn(node, index + 1);
    });
  }

  private showBonus(): void {
    const [, oldResonateId, oldCamp] = this.initData.oldData;
    const { resonateId, camp, quality } = this.initData.newEquipInfo;
    const isResonance = resonateId !== oldResonateId;
    this.bonusNode.active = isResonance || camp !== oldCamp;
    if (!this.bonusNode.active) return;
    this.bonunsTitle.text = Locale(isResonance ? 'equip_tip2' : 'equip_upgrade1');
    this.bonusLabel.text = inOneLine(isResonance ? resonanceText(resonateId) : campText(camp, quality));
    this.campIcon.node.active = !isResonance;
    if (!isResonance) this.campIcon.path = PathConfig.Img_campIcon.setValues(camp);
    fadeIn(this.bonusNode, this.attrs.children.length + 1);
  }
}

export default prefab(EquipUpgradeSuccessWindow, f => (
  <Celebration>
    <Ribbon text="#equip.upgraded" />
    <Box width={300} height={280}>
      <Rays scale={0.6} />
      <Icon bind={f.itemIcon} scale={1.3} />
    </Box>
    <Title bind={f.nameLabel} />
    <Column bindNode={f.attrs} gap={space.small} padding={[space.small, 0, space.medium, 0]} />
    <Column name="Bonus" bindNode={f.bonusNode} gap={space.small} align="center" padding={[0, 0, space.large, 0]}>
      <Title bind={f.bonunsTitle} size="heading" tone="light" />
      <Row gap={space.small}>
        <Sprite bind={f.campIcon} width={42} height={42} />
        <Text bind={f.bonusLabel} color={RISEN} wrap={false} />
      </Row>
    </Column>
  </Celebration>
));
