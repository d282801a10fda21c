import { piece } from '#art/pieces';
import { space } from '#art/theme';
import { ItemIconParamsInfo } from '#config/values';
import { dal } from '#core/dal';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { Column, type EditBox, type Label, type Node, prefab, Row, Sprite } from '#engine';
import { EHeadResType } from '#enums';
import { Costs, type ItemCostList } from '#ui/items/costs';
import { Alert } from '#ui/kit/alert';
import { Answers, InputField, Popup, Tag, Text } from '#ui/kit/look';
import { TabListComp } from '#ui/kit/tab';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { NAME_LENGTH } from '../rules';
import { otherSex, sexName, sexPicture } from '../sex';

const NAME_TAB = '1';
const SEX_TAB = '2';

/** The item where the player has one, else spirit stones. */
function priceOf(itemConstant: string, stonesConstant: string): ItemIconParamsInfo {
  const { constantTpl, itemTpl } = dal.tploader;
  const itemId = constantTpl.getConstantValue(itemConstant);
  const item = itemTpl.getItem(itemId) && new ItemIconParamsInfo(EHeadResType.GOODS, itemId, 1);
  if (item && dal.user.purse.checkCostEnough([item])) return item;
  return new ItemIconParamsInfo(EHeadResType.LING_SHI, 0, constantTpl.getConstantValue(stonesConstant));
}

/** Another name, or the other sex. The first change of each kind is free. */
export class PlayerChangeNameWindow extends UIBaseWindow {
  tabListComp!: TabListComp;
  ChangeNameNode!: Node;
  ChangeSexNode!: Node;
  sexIcon!: Sprite;
  otherSexIcon!: Sprite;
  sexTip!: Label;
  nameEditBox!: EditBox;
  itemCostList!: ItemCostList;
  freeNode!: Node;

  protected override onLoad(): void {
    super.onLoad();
    this.tabListComp.onSelectChangeEvent(() => this.refresh());
    this.listen(dal.user.evtNameUpdateMsg, this.leave);
    this.listen(dal.user.evtSexUpdateMsg, this.leave);
    this.refresh();
  }

  private get isRenaming(): boolean {
    return this.tabListComp.selectedKey === NAME_TAB;
  }

  private refresh(): void {
    const { session, user } = dal;
    const { sex = 0, name = '' } = session.playerInfo ?? {};
    const { isRenaming } = this;
    this.ChangeNameNode.active = isRenaming;
    this.ChangeSexNode.active = !isRenaming;
    this.sexIcon.path = sexPicture(sex);
    this.otherSexIcon.path = sexPicture(otherSex(sex));
    this.sexTip.text = LocaleFormat('playerinfo_1', sexName(sex));
    this.nameEditBox.text = name;

    const isFree = (isRenaming ? user.modifyNameNum : user.modifySexNum) === 0;
    const price = isRenaming
      ? priceOf('Player.ReName.prop', 'Player.Sycee.Rename')
      : priceOf('Player.ReSex.prop', 'Player.Sycee.ReSex');
    this.freeNode.active = isFree;
    this.itemCostList.node.active = !isFree;
    this.itemCostList.updateView(isFree ? [] : [price]);
  }

  onClick_BtnOK(): void {
    if (this.isRenaming) this.rename(this.nameEditBox.text);
    else if (this.itemCostList.checkCostEnough(true))
      dal.user.ModifyUserSex(otherSex(dal.session.playerInfo?.sex ?? 0));
    else Alert.show(Locale('playerinfo_tip2'));
  }

  private rename(name: string): void {
    if (name === '') Alert.show(Locale('faction_tips25'));
    else if (name !== dal.session.playerInfo?.name) dal.user.ModifyUserName(name);
  }
}

export default prefab(PlayerChangeNameWindow, f => (
  <Popup title="#profile.identity">
    <TabListComp
      name="tabs"
      bind={f.tabListComp}
      selectedKey={NAME_TAB}
      items={[
        { key: NAME_TAB, text: '#profile.rename' },
        { key: SEX_TAB, text: '#profile.changeSex' },
      ]}
    />
    <Column bindNode={f.ChangeNameNode} height={130} gap={space.small} align="center" justify="center">
      <InputField name="NameInput" bind={f.nameEditBox} maxLength={NAME_LENGTH} placeholder="#profile.newName" />
      <Text text="#profile.nameRule" size="small" tone="soft" />
    </Column>
    <Column bindNode={f.ChangeSexNode} height={130} gap={space.small} align="center" justify="center">
      <Row gap={space.large}>
        <Sprite bind={f.sexIcon} width={68} height={68} />
        <Sprite path={piece.mark.next} />
        <Sprite bind={f.otherSexIcon} width={68} height={68} />
      </Row>
      <Text bind={f.sexTip} size="small" tone="soft" />
    </Column>
    <Row height={44} justify="center">
      <Tag bindNode={f.freeNode} text="#profile.firstIsFree" />
      <Costs bind={f.itemCostList} look="plain" />
    </Row>
    <Answers />
  </Popup>
));
