import { space } from '#art/theme';
import { LocaleFormat } from '#core/text/Locale';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Column, Component, Fill, type Label, type Node, prefab, Row } from '#engine';
import { outlined, SignButton, Title } from '#ui/kit/look';
import { TabPanelComp } from '#ui/kit/tab';
import { drawNumber } from '../placeholders';
import { seasonPage } from './seasonPage';
import { VacantPodium } from './VacantPodium';

const PAGE_SIZE = 3;

class EternalPinnacleHistoryItems extends Component {
  season!: Label;

  updateSeasonView(season: number): void {
    this.season.text = LocaleFormat('pinnacle.season', season);
  }
}

const historyItem = prefab(EternalPinnacleHistoryItems, f => (
  <Column width={150} gap={space.small} align="center">
    <Title bind={f.season} size="heading" tone="light" {...outlined} />
    <VacantPodium tier={0} />
  </Column>
));

/** The past seasons, a few to a page. */
export class EternalPinnacleHistoryView extends TabPanelComp {
  contents!: Node;
  leftFlag!: Node;
  rightFlag!: Node;
  private readonly _lastSeason = drawNumber();
  private _page: readonly number[] = [];

  override start(): void {
    this.goTo(drawNumber(this._lastSeason));
  }

  onClick_BtnPrev(): void {
    this.goTo(this._page[0] - 1);
  }

  onClick_BtnNext(): void {
    this.goTo(this._page[0] + PAGE_SIZE);
  }

  private goTo(season: number): void {
    if (season < 1 || season > this._lastSeason) return;
    this._page = seasonPage(season, this._lastSeason, PAGE_SIZE);
    UpdateLayoutItemList(this.contents, historyItem, this._page, (node, shown) =>
      node.getComponent(EternalPinnacleHistoryItems)!.updateSeasonView(shown),
    );
    this.leftFlag.active = !this._page.includes(1);
    this.rightFlag.active = !this._page.includes(this._lastSeason);
  }
}

export const historyView = prefab(EternalPinnacleHistoryView, f => (
  <Fill>
    <Row name="Seasons" bindNode={f.contents} gap={space.tight} />
    <SignButton name="BtnPrev" bindNode={f.leftFlag} sign="left" left={0} />
    <SignButton name="BtnNext" bindNode={f.rightFlag} sign="right" right={0} />
  </Fill>
));
