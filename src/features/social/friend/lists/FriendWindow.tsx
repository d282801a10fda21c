import { dal } from '#core/dal';
import { Box, type Node, prefab } from '#engine';
import { EHeadResType } from '#enums';
import { Counter } from '#ui/items/counters';
import { FullWindow } from '#ui/kit/look';
import { TabListComp, TabShelf, tabOnDark } from '#ui/kit/tab';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { art } from '../art';
import { friendApplyPanel, friendBlackPanel, friendListPanel } from './panels';

export class FriendMainWindow extends UIBaseWindow {
  tabs!: TabListComp;
  content!: Node;

  protected override onLoad(): void {
    super.onLoad();
    this.tabs.setContentLayer(this.content);
    this.listen(dal.chat.evtOpenChat, () => this.leave());
    dal.friend.GetFriendRequest();
  }
}

const tabs = [
  { key: '1', text: '#friend.tab.list', contentPrefab: friendListPanel, redPointTypeList: ['friend-getAndGive'] },
  { key: '2', text: '#friend.tab.apply', contentPrefab: friendApplyPanel, redPointTypeList: ['friend-apply'] },
  { key: '3', text: '#friend.tab.black', contentPrefab: friendBlackPanel },
].map(tab => ({ ...tab, ...tabOnDark }));

export default prefab(FriendMainWindow, f => (
  <FullWindow
    title="#friend_game_28"
    background={art.roof()}
    corner={<Counter resType={EHeadResType.FRIEND_RECRUIT} />}
  >
    <Box height={170} />
    <TabShelf>
      <TabListComp name="Tabs" bind={f.tabs} isShowContent={true} selectedKey="1" items={tabs} />
    </TabShelf>
    <Box bindNode={f.content} grow={1} />
  </FullWindow>
));
