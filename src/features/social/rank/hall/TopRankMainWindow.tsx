import { space } from '#art/theme';
import { dal } from '#core/dal';
import { HALL_RANK_TYPES, type RankHallEntry, topRankConfigDatas } from '#core/opening/rankHall';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Column, Grid, Nested, type Node, prefab } from '#engine';
import { ERankType, EWindowType } from '#enums';
import { SmallButton } from '#ui/kit/look';
import { WindowKit } from '#ui/kit/WindowKit';
import { art } from '../art';
import { queueMorningNews } from '../morningNews';
import { HallLayout, HallWindow } from './HallWindow';
import { hallBanner, hallPlaque, TopRankMainItem } from './TopRankMainItem';

const TOWER: RankHallEntry = { title: 'pata.li.bang', openCondition: 0, rankId: ERankType.ENDLESS_TOWER };

/** The rank hall: a banner for each list, with its leader. */
export class TopRankMainWindow extends HallWindow {
  topMain!: TopRankMainItem;
  entries!: Node;

  protected override onLoad(): void {
    super.onLoad();
    this.askForLeaders();
    queueMorningNews();
  }

  override onResume(): void {
    this.askForLeaders();
  }

  onClick_BtnFormation(): void {
    WindowKit.instance.OpenWindow(EWindowType.TOP_RANK_BASE);
  }

  protected override showScene(): void {
    this.topMain.updateView(TOWER);
    UpdateLayoutItemList(this.entries, hallBanner, topRankConfigDatas, (node, entry) =>
      node.getComponent(TopRankMainItem)!.updateView(entry),
    );
  }

  private askForLeaders(): void {
    for (const type of HALL_RANK_TYPES) dal.rank.openRankInfoV2(type);
  }
}

export default prefab(TopRankMainWindow, f => (
  <HallLayout
    f={f}
    title="#rank.hall"
    background={art.hall()}
    button={<SmallButton name="BtnFormation" text="#rank.formation" />}
  >
    <Column left={0} right={0} bottom={0} gap={space.tight} align="center">
      <Nested of={hallPlaque} bind={f.topMain} />
      <Grid bindNode={f.entries} columns={3} gap={8} lineGap={2} />
    </Column>
  </HallLayout>
));
