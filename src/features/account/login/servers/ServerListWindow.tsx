import { ServerList } from '#app/http/ServerList';
import { Box, type Node, prefab } from '#engine';
import { FullWindow, Inset } from '#ui/kit/look';
import { TabListComp } from '#ui/kit/tab';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { allServerPanel } from './AllServerPanel';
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

export default prefab(ServerListWindow, f => (
  <FullWindow title="#server_list">
    <TabListComp
      bind={f.tabList}
      isShowContent={true}
      selectedKey="1"
      items={[
        { key: '1', text: '#server.tab.all', contentPrefab: allServerPanel },
        { key: '2', text: '#server.tab.mine', contentPrefab: myselfServerPanel },
      ]}
    />
    <Inset grow={1}>
      <Box bindNode={f.panels} grow={1} />
    </Inset>
  </FullWindow>
));
