import { type ServerEntry, ServerList } from '#app/http/ServerList';
import { Fill, type Node, prefab, Row, ToggleGroup, whole } from '#engine';
import { ListView } from '#ui/kit/list';
import { TabPanelComp } from '#ui/kit/tab';
import { allServerListItem } from './AllServerListItem';
import { allServerTabMenu, type ZoneOwner } from './AllServerTabMenu';

/** All servers by zone. */
export class AllServerPanel extends TabPanelComp {
  serverGroupListView!: ListView<number, ZoneOwner>;
  serverListView!: ListView<ServerEntry>;
  chosenZone = 0;

  override updateView(): void {
    const zoneIds = ServerList.instance.getServerGroupList();
    this.chosenZone = zoneIds[0];
    this.serverGroupListView.InitCallBackParam({ target: this, OnItemClick: this.onZoneClick });
    this.serverGroupListView.InitWithNum(zoneIds.length, zoneIds, this);
    this.showZone();
  }

  private onZoneClick(_node: Node, index: number): void {
    this.chosenZone = ServerList.instance.getServerGroupList()[index];
    this.showZone();
  }

  private showZone(): void {
    const servers = ServerList.instance.getServerListByGroupId(this.chosenZone);
    this.serverListView.InitWithNum(servers.length, servers);
  }
}

export const allServerPanel = prefab(AllServerPanel, f => (
  <Fill>
    <Row {...whole} gap={14} align="stretch">
      <ListView
        bind={f.serverGroupListView}
        m_CellGameObject={allServerTabMenu}
        m_Spacing={8}
        width={150}
        add={<ToggleGroup />}
      />
      <ListView bind={f.serverListView} m_CellGameObject={allServerListItem} m_Spacing={8} grow={1} />
    </Row>
  </Fill>
));
