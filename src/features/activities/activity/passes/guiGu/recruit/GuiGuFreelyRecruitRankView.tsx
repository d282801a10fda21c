import { mapPiece } from '#art/dress/activities';
import { space } from '#art/theme';
import { elements } from '#config/elements';
import { dal } from '#core/dal';
import { LocaleFormat } from '#core/text/Locale';
import { Column, type Label, Nested, prefab, type Sprite } from '#engine';
import { EActivityType, ERankType } from '#enums';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';
import { Dressed, ListRow, Popup, Text } from '#ui/kit/look';
import { type PlaceMark, placeMark } from '#ui/people/PlaceMark';
import { groundOfPlace } from '#ui/people/RankRow';
import { RecordWindow } from '../../../frame';
import { type RankTiers, rankTiers } from '../../../lists';
import type { GuiGuActivityInfo } from '../../../records';

/** The rewards for the places by draws, and the player's own place. */
export class GuiGuFreelyRecruitRankView extends RecordWindow<GuiGuActivityInfo, undefined> {
  tiers!: RankTiers;
  ownGround!: Sprite;
  ownPlace!: PlaceMark;
  ownDraws!: Label;
  ownRewards!: RewardRow;

  protected get record(): GuiGuActivityInfo | undefined {
    return dal.activity.recordOf(EActivityType.GUI_GU_FREELY);
  }

  protected override showRecord({ actId, activityBaseInfo }: GuiGuActivityInfo): void {
    this.tiers.show(actId, activityBaseInfo.endTime);
    this.showOwnPlace(actId);
  }

  private showOwnPlace(actId: number): void {
    const page = dal.rank.getRankInfo(ERankType.GUI_GU_RECRUITS);
    const { rank = 0, value = 0 } = page?.my ?? {};
    const tiers = dal.tploader.wishRankTpl.getAllListTpl(actId);
    const tier = tiers.find(row => row.beginRank() <= rank && rank <= row.endRank());
    this.ownGround.path = groundOfPlace(rank, true);
    this.ownPlace.show(rank, page ? '-' : '');
    this.ownDraws.text = page ? LocaleFormat('guiGu.ownDraws', value) : '';
    this.ownRewards.show(tier ? elements(tier, 'rewards') : []);
  }
}

export default prefab(GuiGuFreelyRecruitRankView, f => (
  <Popup add={<Dressed dress={mapPiece} />} title="#guiGu.rankTitle" gap={space.small}>
    <Nested of={rankTiers} bind={f.tiers} />
    <ListRow name="Own" bindGround={f.ownGround} width={480} gap={space.small}>
      <Nested of={placeMark} name="Place" bind={f.ownPlace} />
      <Column grow={1}>
        <Text text="#guiGu.ownPlace" bold={true} />
        <Text name="Draws" bind={f.ownDraws} size="small" tone="soft" />
      </Column>
      <Rewards name="Prize" bind={f.ownRewards} />
    </ListRow>
  </Popup>
));
