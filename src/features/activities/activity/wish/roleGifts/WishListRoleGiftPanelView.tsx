import { glyphPicture } from '#art/glyphPicture';
import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Locale, LocaleDesc, LocaleFormat } from '#core/text/Locale';
import { getRoleQualityName } from '#core/text/roleNames';
import { Box, Button, Column, type Label, type Node, prefab, Row, Sprite, whole } from '#engine';
import { EWindowType } from '#enums';
import { roleIcon } from '#roles/views';
import { type GiftOffer, giftCell } from '#ui/items/gifts';
import { Icon, type ItemIcon } from '#ui/items/icon';
import { ConfirmWindow } from '#ui/kit/alert';
import { ListView } from '#ui/kit/list';
import { Card, SmallPrimaryButton, Text, Title } from '#ui/kit/look';
import { WindowKit } from '#ui/kit/WindowKit';
import { ActivityPanel } from '../../frame';
import type { WishActivityInfo } from '../../records';
import { bestQualityOf, roleOffers } from './offers';

const ICON_SCALE = 0.85;

/** The packs of one role, which the player confirms once a run. */
export class WishListRoleGiftPanelView extends ActivityPanel<WishActivityInfo> {
  changeRole!: ItemIcon;
  nameText!: Label;
  ownedText!: Label;
  /** What shows until a role is confirmed. */
  openNodes: Node[] = [];
  listView!: ListView<GiftOffer>;
  private _pick = 0;
  private _question: ConfirmWindow | undefined;

  private get roleId(): number {
    const { actId, exGiftInfo } = this._record;
    return exGiftInfo.heroId || this._pick || dal.tploader.actChooseRoleTpl.getGiftDefault(actId);
  }

  onClick_BtnRole(): void {
    if (this._record.exGiftInfo.heroId !== 0) return;
    const callBack = (roleId: number) => {
      this._pick = roleId;
      this.drawAnew();
    };
    WindowKit.instance.OpenWindow(EWindowType.WISH_CHANGE_ROLE, { info: this._record, default: this.roleId, callBack });
  }

  onClick_BtnChangeRole(): void {
    const { roleId } = this;
    this._question = ConfirmWindow.open({
      content: Locale('wish.list.sure.change.hero'),
      onOK: () => dal.activity.onExclusiveGiftSureReq(this._record.actId, roleId),
    });
  }

  /** The question ends with the run. */
  protected override onDestroy(): void {
    super.onDestroy();
    if (this._question?.isValid) this._question.onClick_BtnClose();
  }

  protected override show(record: WishActivityInfo): void {
    const { roleId } = this;
    const offers = roleOffers(record, roleId);
    this.listView.InitWithNum(offers.length, offers);
    for (const node of this.openNodes) node.active = record.exGiftInfo.heroId === 0;
    this.showRole(roleId);
  }

  private showRole(roleId: number): void {
    const best = bestQualityOf(roleId);
    this.changeRole.updateView(roleIcon(roleId, { scale: ICON_SCALE, roleOptions: { campShowAll: true } }));
    this.nameText.text = LocaleDesc(dal.tploader.roleTpl.getRoleTpl(roleId)?.name());
    this.ownedText.text =
      best === undefined ? Locale('wish.role.notOwned') : LocaleFormat('wish.role.owned', getRoleQualityName(best));
  }
}

export const roleGiftPanel = prefab(WishListRoleGiftPanelView, f => (
  <Column {...whole} gap={space.tight}>
    <Card padding={[14, 22, 18, 22]}>
      <Row gap={space.medium}>
        <Box width={96} height={96}>
          <Icon bind={f.changeRole} scale={ICON_SCALE} />
          <Sprite bindNode={f.openNodes.each} picture={glyphPicture('cycle')} width={40} height={40} x={36} y={-34} />
          <Button name="BtnRole" width={96} height={96} />
        </Box>
        <Column grow={1} gap={2}>
          <Title name="GiftRole" bind={f.nameText} size="heading" wrap={false} />
          <Text name="Owned" bind={f.ownedText} size="small" />
          <Text bindNode={f.openNodes.each} text="#wish.role.changeable" size="small" tone="soft" />
        </Column>
        <SmallPrimaryButton name="BtnChangeRole" bindNode={f.openNodes.each} text="#wish.role.confirm" />
      </Row>
    </Card>
    <ListView name="RoleGifts" bind={f.listView} m_CellGameObject={giftCell} m_Spacing={4} grow={1} />
  </Column>
));
