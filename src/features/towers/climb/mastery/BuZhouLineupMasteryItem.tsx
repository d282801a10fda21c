import { piece } from '#art/pieces';
import { space } from '#art/theme';
import type { tpl } from '#config/schema';
import { ALL_CAMPS, EMasteryKind } from '#config/tables/climb';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { LocaleDesc, LocaleFormat } from '#core/text/Locale';
import { Box, Column, type Label, type Node, prefab, Sprite } from '#engine';
import type { MeskButton } from '#ui/kit/button/MeskButton';
import { ListViewItem } from '#ui/kit/list';
import { ListRow, Progress, SmallPrimaryButton, Text, Title } from '#ui/kit/look';
import type { ProgressBarComp } from '#ui/kit/widgets/ProgressBarComp';
import { attributeLines } from './attributeLines';

/** The layer that a mountain's masteries go by, or that of all camps together. */
export const masteryLayer = (type: number): number =>
  type === ALL_CAMPS ? dal.climb.getAverageLayer() : dal.climb.getLayer(type);

/** A talent. Those of all camps together are in force as soon as they are reached. */
export class BuZhouLineupMasteryItem extends ListViewItem<tpl.ClimbAttrTpl> {
  skillSpIcon!: Sprite;
  lockNode!: Node;
  titleLabel!: Label;
  attrLabel!: Label;
  lockedPart!: Node;
  unlockLabel!: Label;
  bar!: ProgressBarComp;
  btnActive!: MeskButton;
  activeMark!: Node;

  override OnInitItem(rows: readonly tpl.ClimbAttrTpl[]): void {
    const row = rows[this._index];
    const type = row.type();
    const layer = masteryLayer(type);
    const isReached = layer >= row.layer();
    const isTaken = type === ALL_CAMPS || Boolean(dal.climb.getClimbInfoByType(type)?.talentIds.includes(row.id()));
    this.skillSpIcon.path = PathConfig.Img_skillIcon.setValues(row.icon());
    this.titleLabel.text = LocaleDesc(row.text());
    this.attrLabel.text = attributeLines(row, '：').join('\n');
    this.lockNode.active = !isReached && type !== ALL_CAMPS;
    this.lockedPart.active = !isReached;
    this.unlockLabel.text = LocaleFormat('climb.unlockAt', row.layer());
    this.bar.showCount(layer, row.layer());
    this.activeMark.active = isReached && isTaken;
    this.btnActive.node.active = isReached && !isTaken;
    this.btnActive.button.onClick = () => dal.climb.masteries.ClimbAttrLevelUpReq(EMasteryKind.TALENT, row.id());
  }
}

export const talentItem = prefab(BuZhouLineupMasteryItem, f => (
  <ListRow width={516} height={104} gap={space.small}>
    <Sprite bind={f.skillSpIcon} width={72} height={72}>
      <Sprite bindNode={f.lockNode} path={piece.mark.lock_gold} width={30} right={-4} bottom={-4} />
    </Sprite>
    <Column grow={1}>
      <Title bind={f.titleLabel} size="body" />
      <Text bind={f.attrLabel} size="small" tone="jade" />
    </Column>
    <Box width={150} height={60}>
      <Column bindNode={f.lockedPart} gap={space.tight} align="center">
        <Text bind={f.unlockLabel} size="small" tone="soft" wrap={false} />
        <Progress bind={f.bar} width={140} text="own" />
      </Column>
      <SmallPrimaryButton name="BtnActive" bind={f.btnActive} text="#buzhou_active" />
      <Text name="InForce" bindNode={f.activeMark} text="#climb.inForce" tone="jade" bold={true} />
    </Box>
  </ListRow>
));
