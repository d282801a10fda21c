import { glyphPicture } from '#art/glyphPicture';
import { color, space } from '#art/theme';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { LocaleFormat } from '#core/text/Locale';
import { getRoleQualityName } from '#core/text/roleNames';
import { Column, type Label, type Node, prefab, Row } from '#engine';
import { EQualityType } from '#enums';
import { Icon, type ItemIcon, iconOf, shineOf } from '#ui/items/icon';
import { Slip } from '#ui/items/icon/parts';
import { SmallPrimaryButton, Text, Title } from '#ui/kit/look';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import type { RoleInfo } from '../../records';
import { SealButton } from '../parts';

/** For a role of the codex: the next gift of its story, and a look at how it fights. */
export class StoryGift extends UIBasePanel {
  giftBox!: Node;
  itemIcon!: ItemIcon;
  giftLabel!: Label;
  claimBtn!: Node;
  inactiveMark!: Node;
  previewBtn!: Node;
  private _roleId = 0;

  updateView(role: RoleInfo): void {
    const { id, storyGiftList: gifts, qualityMax } = role;
    this._roleId = id;
    const isActive = (dal.role.codex.getRoleBookInfoById(id)?.level ?? 0) > 0;
    // The preview is a battle of its own, and would take the place of the one whose line-up is being made.
    this.previewBtn.active = dal.battle.current?.state !== 'arranging';
    this.inactiveMark.active = dal.tploader.roleBooksTpl.isRoleBookExist(id) && !isActive;
    const gift = gifts.find(one => !this.isClaimed(one) || one.quality() === qualityMax) ?? gifts.at(-1);
    this.giftBox.active = gift !== undefined;
    if (gift) this.showGift(role, gift);
  }

  onClick_BtnStoryGift(): void {
    dal.role.codex.GetRoleBookAwardReq(this._roleId);
  }

  onClick_BtnPreview(): void {
    dal.battle.openBattleSkillPreview(this._roleId);
  }

  private isClaimed(gift: tpl.RoleStoryGiftInfo): boolean {
    const status = dal.role.codex.getRoleBookAwardInfo(this._roleId)?.status ?? [];
    return status.some(({ v1: quality, v2: isClaimed }) => quality === gift.quality() && isClaimed);
  }

  private showGift(role: RoleInfo, gift: tpl.RoleStoryGiftInfo): void {
    const book = dal.role.codex.getRoleBookInfoById(role.id);
    const hadDraw = this.isClaimed(gift);
    const canDraw = !hadDraw && book !== undefined && Math.max(1, book.number) >= gift.quality();
    const icon = iconOf(gift.reward()!, { canTouch: true, iconStatus: { canDraw, hadDraw } });
    this.itemIcon.updateView(canDraw ? iconOf(icon, { effectInfo: shineOf(icon) }) : icon);
    this.itemIcon.node.grayscale = !canDraw && !hadDraw;
    this.claimBtn.active = canDraw;
    // The first gift is for meeting the role, at whatever quality it starts.
    const quality = gift.quality() === EQualityType.FANTI ? role.qualityBase : gift.quality();
    this.giftLabel.text = LocaleFormat('roleInfo.storyGift.unlock', getRoleQualityName(quality));
  }
}

export const storyGift = prefab(StoryGift, f => (
  <Row width={572} height={124} gap={space.medium} justify="end" padding={[0, space.small, 0, 0]}>
    <Row bindNode={f.giftBox} gap={space.medium} grow={1}>
      <Icon bind={f.itemIcon} scale={0.85} />
      <Column grow={1} gap={2} align="start">
        <Title text="#roleInfo.storyGift" size="heading" tone="gold" />
        <Text bind={f.giftLabel} size="small" tone="soft" wrap={false} />
        <Slip bindNode={f.inactiveMark} text="#roleInfo.bookInactive" fill={color.inkFaint} />
      </Column>
      <SmallPrimaryButton name="BtnStoryGift" bindNode={f.claimBtn} text="#roleInfo.storyGift.claim" />
    </Row>
    <SealButton
      name="BtnPreview"
      bindNode={f.previewBtn}
      icon={glyphPicture('crossedSwords')}
      text="#roleInfo.preview"
    />
  </Row>
));
