import { piece } from '#art/pieces';
import { space } from '#art/theme';
import { dal } from '#core/dal';
import { PODIUM_PLACES } from '#core/opening/rankHall';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { Column, type Label, Nested, type Node, prefab, Row, whole } from '#engine';
import { ERankType, EWindowType } from '#enums';
import type { GetRankInfoV2, RankV2Entry } from '#protocol/rankV2';
import { ListView } from '#ui/kit/list';
import { Card, EmptyState, RedDot, RowGround, SmallPrimaryButton, Text } from '#ui/kit/look';
import type { RedPointComponent } from '#ui/kit/RedPointComponent';
import { TabPanelComp } from '#ui/kit/tab';
import { WindowKit } from '#ui/kit/WindowKit';
import { RankPages } from '#ui/people/RankPages';
import { type RankRow, type RankWording, rankRow } from '#ui/people/RankRow';
import { rankName, rankWording } from '../rankTexts';
import { Podium, showPodium, type XYBRankThreeAvatar } from './XYBRankThreeAvatar';

function tipOf(type: ERankType): string {
  if (type === ERankType.ROLES) return Locale(`rank_name_${type}_special_1`);
  const hasFrame = dal.tploader.contractRuleTpl.getRankRules(type).length > 0;
  return hasFrame
    ? LocaleFormat('rank_one_get_head', rankName(type))
    : Locale(dal.tploader.rankConfigTpl.getTpl(type).tip());
}

/** Any rank list: a podium, the places from the fourth on, which grow page by page, and the own line. */
export class XYBPowerRankView extends TabPanelComp {
  threeAvatar: XYBRankThreeAvatar[] = [];
  rankList!: ListView<RankV2Entry, RankWording>;
  empty!: Node;
  own!: RankRow;
  tips!: Label;
  prizeNode!: Node;
  redPoint!: RedPointComponent;
  private _type = ERankType.NONE;
  private readonly _pages = new RankPages(this);

  protected override onLoad(): void {
    super.onLoad();
    this.listen(dal.rank.evtRankUpdate, this.onPage);
  }

  /** What is shown stays until the first page of the new list has come. */
  override updateView(type: ERankType): void {
    dal.rank.clearRankData(this._type);
    this._pages.clear();
    this._type = type;
    this.prizeNode.active = dal.tploader.rankRewardTpl.getTplList(type).length > 0;
    this.redPoint.updateTypeList([`xianyuanbang-${type}_reward`]);
    this.tips.text = tipOf(type);
    dal.rank.openRankInfoV2(type);
  }

  onClick_BtnPrize(): void {
    WindowKit.instance.OpenWindow(EWindowType.XIAN_YUAN_REWARD_VIEW, this._type);
  }

  private onPage(type: ERankType, page: number, info: GetRankInfoV2): void {
    // A further page may come when its list was left and opened anew.
    const { count } = this._pages;
    if (type !== this._type || page > count + 1) return;
    const entries = this._pages.join(info);
    // One that comes again is shown with the next further page.
    if (page <= count) return;
    showPodium(this.threeAvatar, type, entries);
    this._pages.show(this.rankList, entries.slice(PODIUM_PLACES), rankWording(type));
    this.empty.active = entries.length === 0;
    this.own.showOwn(info.my, rankWording(type));
  }
}

export const rankPanel = prefab(XYBPowerRankView, f => (
  <Column {...whole} gap={space.tight}>
    <Podium each={f.threeAvatar.each} />
    <Row height={56} gap={space.small} padding={[0, 4, 0, 20]} add={<RowGround path={piece.row.dark} />}>
      <Text bind={f.tips} size="small" tone="light" grow={1} wrap={false} overflow="shrink" />
      <SmallPrimaryButton name="BtnPrize" bindNode={f.prizeNode} text="#rank.reachRewards">
        <RedDot bind={f.redPoint} />
      </SmallPrimaryButton>
    </Row>
    <ListView
      name="Places"
      bind={f.rankList}
      m_CellGameObject={rankRow}
      m_WholeLines={true}
      m_useAnim={true}
      grow={1}
    />
    <Card bindNode={f.empty} active={false} left={0} right={0} top={388} bottom={122}>
      <EmptyState text="#rank.nobody" still="podium" grow={1} />
    </Card>
    <Nested of={rankRow} name="Own" bind={f.own} />
  </Column>
));
