import { ServerList } from '#app/http/ServerList';
import { Box, type Node, prefab, Sprite } from '#engine';
import { FullWindow } from '#ui/kit/look';
import { OnGround } from '#ui/kit/look/OnGround';
import { TabListComp, tabOnDark } from '#ui/kit/tab';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { allServerPanel } from './AllServerPanel';
import { art } from './art';
import { myselfServerPanel } from './MyselfServerPanel';

export interface ServerListData {
  /** The player looks for another server than the one that is played on. */
  readonly inGame: boolean;
}

/** Lets the player choose a server. */
export class ServerListWindow extends UIBaseWindow<ServerListData> {
  tabList!: TabListComp;
  panels!: Node;

  protected override onLoad(): void {
    super.onLoad();
    this.tabList.setContentLayer(this.panels);
    this.tabList.onSelectChangeEvent((_, panel) => panel?.updateView());
    ServerList.instance.isInGame = this.initData.inGame;
  }

  protected override onDestroy(): void {
    super.onDestroy();
    ServerList.instance.isInGame = false;
  }
}

/** The ground in front of the gates goes on behind the system's bars. */
const GROUND_BELOW = 120;

export default prefab(ServerListWindow, f => (
  <FullWindow title="#server_list" background={art.evening()}>
    <Sprite picture={art.gates()} centerX={0} bottom={-GROUND_BELOW} add={<OnGround />} />
    <TabListComp
      bind={f.tabList}
      isShowContent={true}
      selectedKey="1"
      items={[
        { key: '1', text: '#server.tab.all', contentPrefab: allServerPanel, ...tabOnDark },
        { key: '2', text: '#server.tab.mine', contentPrefab: myselfServerPanel, ...tabOnDark },
      ]}
    />
    <Box bindNode={f.panels} grow={1} />
  </FullWindow>
));
