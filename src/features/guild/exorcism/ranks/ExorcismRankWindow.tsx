import { mirror } from '#art/dress/lists';
import { dal } from '#core/dal';
import { Nested, type Node, prefab } from '#engine';
import type { ExorcismRankInfo } from '#protocol/exorcism';
import { ListView } from '#ui/kit/list';
import { Divider, Dressed, EmptyState, Popup } from '#ui/kit/look';
import { MemberWindow } from '../../hall/SideWindow';
import { type ExorcismRankItem, exorcismRankItem } from './ExorcismRankItem';

/** The realm's guilds by today's damage. */
export class ExorcismRankWindow extends MemberWindow {
  listView!: ListView<ExorcismRankInfo>;
  emptyTip!: Node;
  selfItem!: ExorcismRankItem;

  protected override onLoad(): void {
    super.onLoad();
    this.listen(dal.exorcism.evtGetGuildRankInfoResp, this.updateView);
    dal.exorcism.GetGuildRankInfoReq();
  }

  private updateView(): void {
    const { infos, myRank } = dal.exorcism.guildRankInfo!;
    this.listView.InitWithNum(infos.length, infos);
    this.emptyTip.active = infos.length === 0;
    this.selfItem.showOwn(myRank);
  }
}

export default prefab(ExorcismRankWindow, f => (
  <Popup add={<Dressed dress={mirror} />} title="#exorcism.rank.title" width={616} height={900}>
    <ListView
      name="Guilds"
      bind={f.listView}
      m_CellGameObject={exorcismRankItem}
      m_Spacing={6}
      m_WholeLines={true}
      grow={1}
    />
    <EmptyState bindNode={f.emptyTip} text="#exorcism.nobody" floating={true} centerX={0} centerY={0} active={false} />
    <Divider />
    <Nested of={exorcismRankItem} name="Own" bind={f.selfItem} active={false} />
  </Popup>
));
