import { space } from '#art/theme';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Box, Button, Column, Fill, type Node, prefab, Row, whole } from '#engine';
import { ListView } from '#ui/kit/list';
import { Heading, Inset, Popup, PrimaryButton, Text } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { BuffItems, buffItem } from './BuffItems';
import { buffRoleHead } from './BuffRoleHeadItems';
import { type BuffBagViewInfo, type CommonBuff, type CommonRole, relatedRoles } from './records';

export interface BuffSelectData extends BuffBagViewInfo {
  /** One of an offer is chosen, or the first one is only looked at. */
  readonly type: 'event' | 'bag';
  initCallBack?(view: BuffSelectView): void;
  /** The window stays: whoever opened it closes it once the choice is confirmed. */
  sureCallBack?(buff: CommonBuff, view: BuffSelectView): void;
}

/** Buffs side by side, and the roles that the selected one favours. */
export class BuffSelectView extends UIBaseWindow<BuffSelectData> {
  buffContainer!: Node;
  relevancyNode!: Node;
  relevancyListView!: ListView<CommonRole>;
  chooseTip!: Node;
  selectBtn!: Node;
  touchNode!: Node;
  private _currentBuff: BuffItems | undefined;

  protected override onLoad(): void {
    super.onLoad();
    const { type, buffList, initCallBack } = this.initData;
    UpdateLayoutItemList(this.buffContainer, buffItem, buffList, (node, _buff, index) => {
      const item = node.getComponent(BuffItems)!;
      node.name = `Buff${index}`;
      item.InitCallBackParam({ target: this, OnItemClick: () => this.select(item) });
      item.InitItem(index, buffList);
    });
    this.touchNode.active = type === 'bag';
    if (type === 'bag') this.showRelated(buffList[0]);
    initCallBack?.(this);
  }

  onClick_BtnOperation(): void {
    if (this._currentBuff) this.initData.sureCallBack?.(this._currentBuff.buffInfo, this);
  }

  onClick_BtnAnywhere(): void {
    this.close();
  }

  private select(item: BuffItems): void {
    this._currentBuff?.updateSelectState(false);
    this._currentBuff = item;
    item.updateSelectState(true);
    this.showRelated(item.buffInfo);
    this.selectBtn.active = this.initData.type === 'event';
  }

  private showRelated(buff: CommonBuff): void {
    const roles = relatedRoles(buff, this.initData.roleList);
    this.chooseTip.active = false;
    this.relevancyNode.active = true;
    this.relevancyListView.InitWithNum(roles.length, roles);
  }
}

export default prefab(BuffSelectView, f => (
  <Fill>
    <Popup title="#buffs.title" width={616} gap={space.small} modal={true}>
      <Row name="Buffs" bindNode={f.buffContainer} gap={space.small} justify="center" />
      <Box height={244}>
        <Inset bindNode={f.chooseTip} justify="center" {...whole}>
          <Text text="#buffs.choose" tone="faint" align="center" />
        </Inset>
        <Column bindNode={f.relevancyNode} active={false} gap={space.tight} {...whole}>
          <Heading text="#xuanyuan_tab_3" />
          <Inset grow={1}>
            <ListView
              name="Related"
              bind={f.relevancyListView}
              m_CellGameObject={buffRoleHead}
              m_Row={6}
              m_Empty={<Text name="emptyFlag" text="#xuanyuan_content_3" tone="faint" />}
              grow={1}
            />
          </Inset>
        </Column>
      </Box>
      <Text text="#xuanyuan_buff_view_2" size="small" tone="soft" align="center" />
      <Box height={70}>
        <PrimaryButton name="BtnOperation" bindNode={f.selectBtn} text="#buffs.take" active={false} />
      </Box>
    </Popup>
    <Fill name="BtnAnywhere" bindNode={f.touchNode} add={<Button />} />
  </Fill>
));
