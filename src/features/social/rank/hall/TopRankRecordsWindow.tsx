import { bronze } from '#art/dress/lists';
import { space } from '#art/theme';
import { dal } from '#core/dal';
import { emblemOfRank } from '#core/opening/rankHall';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Column, Component, type Label, Nested, type Node, prefab, Sprite } from '#engine';
import { ERankType } from '#enums';
import type { RankValInfo } from '#protocol/rankV2';
import { Dressed, ListRow, Popup, Text, Title } from '#ui/kit/look';
import type { MessageTopRank } from '#ui/kit/queue/messages';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { type PlaceMark, placeMark } from '#ui/people/PlaceMark';
import { groundOfPlace } from '#ui/people/RankRow';
import { markRecordsSeen } from '../morningNews';
import { checkRankFunctionOpenState } from '../Rank';
import { getRankTopText, hallItemText, rankTitle } from '../rankTexts';

class TopRankRecordsCell extends Component {
  ground!: Sprite;
  emblem!: Sprite;
  title!: Label;
  value!: Label;
  mark!: PlaceMark;

  updateListItemData({ rankType, rank, value }: RankValInfo): void {
    this.ground.path = groundOfPlace(rank, false);
    this.emblem.path = emblemOfRank(rankType);
    this.title.text = rankTitle(rankType);
    this.value.text = `${getRankTopText(rankType)} ${hallItemText(rankType, value)}`;
    this.mark.show(rank);
  }
}

const recordsCell = prefab(TopRankRecordsCell, f => (
  <ListRow bindGround={f.ground} width={480} height={100} gap={space.small}>
    <Sprite bind={f.emblem} width={68} height={68} />
    <Column grow={1}>
      <Title bind={f.title} size="heading" />
      <Text bind={f.value} size="small" tone="soft" />
    </Column>
    <Nested of={placeMark} bind={f.mark} />
  </ListRow>
));

/** The player's places after the morning's settlement, from the highest number down. */
export class TopRankRecordsWindow extends UIBaseWindow<{ readonly data: MessageTopRank }> {
  content!: Node;

  protected override onLoad(): void {
    super.onLoad();
    markRecordsSeen();
  }

  protected override onEnable(): void {
    const standings = dal.rank
      .getAllRankVals()
      .filter(({ rankType, playerInfo }) => playerInfo && rankType !== ERankType.ENDLESS_TOWER)
      .filter(({ rankType }) => checkRankFunctionOpenState(rankType))
      .sort((a, b) => b.rank - a.rank);
    UpdateLayoutItemList(this.content, recordsCell, standings, (node, standing) =>
      node.getComponent(TopRankRecordsCell)!.updateListItemData(standing),
    );
  }

  protected override onDestroy(): void {
    super.onDestroy();
    this.initData.data.finish();
  }
}

export default prefab(TopRankRecordsWindow, f => (
  <Popup add={<Dressed dress={bronze} />} title="#rank.records" gap={space.small}>
    <Text text="#rank.recordsLine" size="small" tone="soft" align="center" />
    <Column name="Records" bindNode={f.content} />
  </Popup>
));
