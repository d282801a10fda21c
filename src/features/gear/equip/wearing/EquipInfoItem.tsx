import { space } from '#art/theme';
import { LocaleFormat } from '#core/text/Locale';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Box, Column, Component, type Label, Nested, type Node, prefab } from '#engine';
import type { RoleEquipInfo } from '#roles/records';
import { showAttributes } from '#ui/items/tips/equip/attributeLines';
import { EquipBaseHardeningAttrItem, equipBaseHardeningAttrItem } from '#ui/items/tips/equip/hardeningLines';
import { Divider, Text, TipsCard, Title } from '#ui/kit/look';
import { type LargePiece, largePiece } from '../views/LargePiece';
import { showName } from '../views/pieces';

/** A piece on a card, to be held against another. */
export class EquipInfoItem extends Component {
  equipIcon!: LargePiece;
  equipName!: Label;
  powerLabel!: Label;
  baseAttrsNode!: Node;
  hardeningAttrsNode!: Node;

  updateView(piece: RoleEquipInfo): void {
    showName(this.equipName, piece);
    this.equipIcon.updateView(piece, { showHead: true });
    this.powerLabel.text = LocaleFormat('equip.power', piece.power);
    showAttributes(this.baseAttrsNode, [...piece.equipAttr.values()]);
    const slots = piece.getEquipIntensifyAttrDefalut();
    UpdateLayoutItemList(this.hardeningAttrsNode, equipBaseHardeningAttrItem, slots, (node, level, slot) => {
      const entryId = piece.entryIds.at(slot);
      node.getComponent(EquipBaseHardeningAttrItem)!.updateView(entryId ?? level, piece, entryId === undefined);
    });
  }
}

export const equipInfoItem = prefab(EquipInfoItem, f => (
  <TipsCard width={256} height={456} gap={space.tight} padding={20}>
    <Box height={150}>
      <Nested of={largePiece} bind={f.equipIcon} y={-62} scale={0.54} />
    </Box>
    <Title bind={f.equipName} size="body" align="center" wrap={false} overflow="shrink" />
    <Text bind={f.powerLabel} size="small" tone="light" align="center" height={24} />
    <Column bindNode={f.baseAttrsNode} />
    <Divider />
    <Column bindNode={f.hardeningAttrsNode} gap={2} />
  </TipsCard>
));
