import { color, space, textSize } from '#art/theme';
import { dal } from '#core/dal';
import { emblemOfRank } from '#core/opening/rankHall';
import { Box, Column, type Label, Nested, prefab, RichText, Row, Sprite, whole } from '#engine';
import { ERankType, EWindowType } from '#enums';
import { ListView, ListViewItem } from '#ui/kit/list';
import { CostRow, RedDot, Text, Title } from '#ui/kit/look';
import { isRed, type RedPointComponent } from '#ui/kit/RedPointComponent';
import { TabPanelComp } from '#ui/kit/tab';
import { WindowKit } from '#ui/kit/WindowKit';
import { type PlayerHead, playerHead } from '#ui/people/PlayerHead';
import { art, CARD } from '../art';
import { RankBox } from '../box/TopRankEntryBoxItem';
import { campIconOf, leaderName, rankItemText, rankTitle, XianLingRank } from '../rankTexts';
import { openProgressLists } from './TabType';

const dotOf = (type: ERankType) => `xianyuanbang-${type}`;

/** A list with its leader; a tap opens it. */
class RankCard extends ListViewItem<ERankType> {
  bg!: Sprite;
  emblem!: Sprite;
  title!: Label;
  playerHead!: PlayerHead;
  nickname!: Label;
  progress!: RichText;
  redPoint!: RedPointComponent;
  private _type = ERankType.NONE;

  override OnInitItem(types: readonly ERankType[]): void {
    const type = types[this._index];
    this._type = type;
    this.bg.picture = art.card(type);
    this.emblem.path = campIconOf(type) ?? emblemOfRank(type);
    this.title.text = rankTitle(type);
    this.redPoint.updateTypeList([dotOf(type)]);
    this.showLeader();
    dal.rank.openRankInfoV2(type);
  }

  override _onBind(): void {
    dal.rank.evtRankUpdate.attach(this.onPage, this);
  }

  override _offBind(): void {
    dal.rank.evtRankUpdate.detach(this.onPage, this);
  }

  override handleTouchEnd(): void {
    WindowKit.instance.OpenWindow(EWindowType.XIAN_YUAN_DETAIL_VIEW, this._type);
  }

  /** Reacts only to the first page of its own list: the window above forgets the pages of the lists that it leaves. */
  private onPage(type: ERankType, page: number): void {
    if (type === this._type && page === 1) this.showLeader();
  }

  private showLeader(): void {
    const leader = dal.rank.getLeader(this._type);
    const player = leader?.info?.player;
    if (player) this.playerHead.updateView(player);
    else this.playerHead.hide();
    this.nickname.text = leaderName(this._type);
    this.progress.text = leader ? rankItemText(this._type, leader.value, leader.info) : '';
  }
}

const rankCard = prefab(RankCard, f => (
  <Row {...CARD} gap={space.small} padding={[0, 20, 0, 22]} add={<Sprite bind={f.bg} />}>
    <Column grow={1} align="start" gap={space.tight}>
      <Sprite bind={f.emblem} width={64} height={64} />
      <Title bind={f.title} tone="white" outlineColor={color.nightDeep} outlineWidth={5} wrap={false} />
    </Column>
    <Nested of={playerHead} bind={f.playerHead} />
    <Column width={170} gap={2}>
      <Text text="#rank.leader" size="tiny" tone="light" />
      <Text bind={f.nickname} tone="white" bold={true} height={30} wrap={false} overflow="shrink" />
      <RichText
        bind={f.progress}
        fontSize={textSize.heading}
        color={color.goldLight}
        bold={true}
        height={34}
        wrap={false}
        overflow="shrink"
      />
    </Column>
    <RedDot bind={f.redPoint} right={0} top={0} />
  </Row>
));

/** The cards of the lists of progress whose features are open. */
class XYBXiuXingRank extends TabPanelComp {
  itemsContainer!: ListView<ERankType>;

  override updateView(): void {
    const types = openProgressLists();
    this.itemsContainer.InitWithNum(types.length, types);
  }
}

export const progressCards = prefab(XYBXiuXingRank, f => (
  <Column {...whole}>
    <ListView
      name="Cards"
      bind={f.itemsContainer}
      m_CellGameObject={rankCard}
      m_Spacing={space.small}
      m_useAnim={true}
      grow={1}
    />
  </Column>
));

/** The cards of the role lists, below the box of the list of all camps. */
class XYBXianLingRankVIew extends TabPanelComp {
  itemsListView!: ListView<ERankType>;

  protected override start(): void {
    this.itemsListView.InitWithNum(XianLingRank.length, XianLingRank);
    this.itemsListView.openAt(XianLingRank.findIndex(type => isRed(dotOf(type))));
  }
}

export const roleCards = prefab(XYBXianLingRankVIew, f => (
  <Column {...whole} gap={space.small}>
    <Row gap={space.medium}>
      <Box grow={1} height={110}>
        <CostRow left={0} right={0} centerY={0} padding={[0, 12, 0, 12]}>
          <Text
            text="#rank.rolePointsRule"
            size="small"
            tone="light"
            grow={1}
            height={28}
            wrap={false}
            overflow="shrink"
          />
        </CostRow>
      </Box>
      <RankBox rankType={ERankType.ROLES} />
    </Row>
    <ListView
      name="Cards"
      bind={f.itemsListView}
      m_CellGameObject={rankCard}
      m_Spacing={space.small}
      m_useAnim={true}
      grow={1}
    />
  </Column>
));
