import { ServerList } from '#app/http/ServerList';
import { Fill, prefab, whole } from '#engine';
import { EmptyState } from '#ui/kit/look';
import { SuperScrollView } from '#ui/kit/scroll';
import { TabPanelComp } from '#ui/kit/tab';
import { chooseOwnServer } from './chooseServer';
import { MyselfServerItem, myselfServerItem } from './MyselfServerItem';

/** The servers where the account has a role. */
export class MyselfServerPanel extends TabPanelComp {
  listView!: SuperScrollView;

  override updateView(): void {
    const servers = ServerList.instance.getMyselfServerList();
    this.listView.onItemRender = (index, node) => node.getComponent(MyselfServerItem)?.updateItemData(servers[index]);
    this.listView.onItemClicked = index => !this.listView.scrollView.isScrolling && chooseOwnServer(servers[index]);
    this.listView.itemCount = servers.length;
  }
}

export const myselfServerPanel = prefab(MyselfServerPanel, f => (
  <Fill>
    <SuperScrollView
      bind={f.listView}
      itemPrefab={myselfServerItem}
      spacing={{ x: 0, y: 8 }}
      m_Empty={<EmptyState text="#server.noRole" still="seat" tone="white" centerX={0} top={40} />}
      {...whole}
    />
  </Fill>
));
