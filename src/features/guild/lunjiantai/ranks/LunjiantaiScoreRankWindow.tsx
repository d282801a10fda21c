import { dal } from '#core/dal';
import { type Node, prefab } from '#engine';
import { ListView } from '#ui/kit/list';
import { EmptyState, FullWindow } from '#ui/kit/look';
import { MemberWindow } from '../../hall/SideWindow';
import { art } from '../art';
import { ELjtState } from '../rules';
import { type ScorePair, scorePairs, scoreRankItem } from './LunjiantaiScoreRankItem';

/** Who has scored with which line-up, while the battle is on. */
export class LunjiantaiScoreRankWindow extends MemberWindow {
  listView!: ListView<ScorePair, number>;
  emptyNode!: Node;

  protected override onLoad(): void {
    super.onLoad();
    this.listen(dal.lunjiantai.evtGetLjtPRankResp, this.updateView);
    dal.lunjiantai.GetLjtPRankReq();
  }

  private updateView(): void {
    const { ljtInfo, pointRank } = dal.lunjiantai;
    if (ljtInfo?.state !== ELjtState.BATTLE) return;
    const pairs = scorePairs(pointRank!);
    this.listView.InitWithNum(pairs.length, pairs, dal.lunjiantai.getMaxScore());
    this.emptyNode.active = pairs.length === 0;
  }
}

export default prefab(LunjiantaiScoreRankWindow, f => (
  <FullWindow title="#lunjiantai.rank.score" background={art.gorge()}>
    <ListView name="Members" bind={f.listView} m_CellGameObject={scoreRankItem} m_Spacing={4} grow={1} />
    <EmptyState
      name="Empty"
      bindNode={f.emptyNode}
      text="#lunjiantai.rank.idle"
      size="large"
      tone="light"
      floating={true}
      y={-60}
    />
  </FullWindow>
));
