import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Column, Component, prefab } from '#engine';
import { ListView } from '#ui/kit/list';
import { TimeLeft, type TimeLeftComp } from '#ui/kit/widgets/TimeLeft';
import { type PlacePrize, placePrizeItem } from '#ui/people/PlacePrizeItem';

/** The rewards for the places in an activity's ranking, and the time until the places are final. For a popup. */
export class RankTiers extends Component {
  listView!: ListView<PlacePrize>;
  time!: TimeLeftComp;

  /** `tiersOf` is the `activityId` of the tiers' rows. */
  show(tiersOf: number, endTime: number): void {
    const tiers = dal.tploader.wishRankTpl.getAllListTpl(tiersOf);
    this.listView.InitWithNum(tiers.length, tiers);
    this.time.node.active = true;
    this.time.until(endTime, () => {
      this.time.node.active = false;
    });
  }
}

export const rankTiers = prefab(RankTiers, f => (
  <Column gap={space.small} align="center">
    <TimeLeft bind={f.time} wording="activity" tone="soft" />
    <ListView name="Tiers" bind={f.listView} m_CellGameObject={placePrizeItem} m_Spacing={4} width={490} height={520} />
  </Column>
));
