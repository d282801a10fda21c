import { space } from '#art/theme';
import { CheckGiftOpenControlForId } from '#config/tables/GiftOpenControlUtil';
import { dal } from '#core/dal';
import { Column, Nested, type Node, prefab, Row } from '#engine';
import { EGiftOpenControlSystemType, EquipOperateTabType, ERecommendGiftType, EWashType, EWindowType } from '#enums';
import type { RoleEquipInfo } from '#roles/records';
import { washCost } from '#roles/rules/refining';
import { Costs, type ItemCostList } from '#ui/items/costs/ItemCostList';
import { Badge, Inset, PrimaryButton, SecondaryButton, Text } from '#ui/kit/look';
import { WindowKit } from '#ui/kit/WindowKit';
import { Foot, GiftButton } from '../../shared/parts';
import { EquipTabPanel } from '../forge/EquipTabPanel';
import { FACE_Y, Workbench } from '../forge/Workbench';
import { type EntryGrid, entryGrid } from '../views/EntryGrid';
import { type LargePiece, largePiece } from '../views/LargePiece';
import { showName } from '../views/pieces';

/** The entries of a piece, and the two ways to the window in which they are washed. */
export class EquipWashPanel extends EquipTabPanel {
  itemIcon!: LargePiece;
  recommendIcon!: Node;
  entries!: EntryGrid;
  normalCost!: ItemCostList;
  advanceCost!: ItemCostList;
  washRedPoint!: Node;
  advanceWashRedPoint!: Node;
  protected readonly tab = EquipOperateTabType.WASH;

  protected override onLoad(): void {
    super.onLoad();
    this.recommendIcon.active = CheckGiftOpenControlForId(EGiftOpenControlSystemType.EQUIP_WASH_GIFT);
  }

  onClick_BtnGift(): void {
    WindowKit.instance.OpenWindow<EWindowType>(EWindowType.RECOMMEND__COMMON_GIFT, ERecommendGiftType.EQUIP_WASH);
  }

  onClick_BtnWash(): void {
    this.openWash(EWashType.NORMAL);
  }

  onClick_BtnAdvanceWash(): void {
    this.openWash(EWashType.ADVANCE);
  }

  protected override draw(piece: RoleEquipInfo): void {
    const normal = washCost(piece.toRoleEquipTpl, EWashType.NORMAL);
    const advanced = washCost(piece.toRoleEquipTpl, EWashType.ADVANCE);
    showName(this.nameLabel, piece);
    this.itemIcon.updateView(piece);
    this.entries.updateView(piece);
    this.normalCost.updateView(normal);
    this.advanceCost.updateView(advanced);
    this.washRedPoint.active = dal.user.purse.canPay(...normal);
    this.advanceWashRedPoint.active = dal.user.purse.canPay(...advanced);
  }

  private openWash(type: EWashType): void {
    if (this.piece) WindowKit.instance.OpenWindow(EWindowType.ROLE_EQUIP_WASH, { type, info: this.piece });
  }
}

export const washPanel = prefab(EquipWashPanel, f => (
  <Workbench
    f={f}
    scene={[<Nested of={largePiece} bind={f.itemIcon} y={FACE_Y} />, <GiftButton bindNode={f.recommendIcon} />]}
  >
    <Nested of={entryGrid} bind={f.entries} />
    <Inset padding={space.medium}>
      <Text text="#equip.washHelp" tone="soft" lineHeight={32} />
    </Inset>
    <Foot>
      <Row justify="center" gap={2 * space.large}>
        <Column gap={space.small}>
          <Costs bind={f.normalCost} />
          <SecondaryButton name="BtnWash" text="#equip_wash_normal">
            <Badge name="Dot" bindNode={f.washRedPoint} />
          </SecondaryButton>
        </Column>
        <Column gap={space.small}>
          <Costs bind={f.advanceCost} />
          <PrimaryButton name="BtnAdvanceWash" text="#equip_wash_advance">
            <Badge name="Dot" bindNode={f.advanceWashRedPoint} />
          </PrimaryButton>
        </Column>
      </Row>
    </Foot>
  </Workbench>
));
