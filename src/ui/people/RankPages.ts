import { dal } from '#core/dal';
import { RANK_PAGE_SIZE } from '#core/opening/rankHall';
import type { Component, Timer } from '#engine';
import type { GetRankInfoV2, RankV2Entry } from '#protocol/rankV2';
import type { ListView } from '#ui/kit/list';

/** Seconds after the last move of the list. */
const SCROLL_CHECK = 0.02;

/** A rank list's pages, joined. The next one is asked for when the player has scrolled to the end. */
export class RankPages {
  private readonly pages = new Map<number, GetRankInfoV2>();
  private check: Timer | undefined;

  constructor(private readonly panel: Component) {}

  get count(): number {
    return this.pages.size;
  }

  clear(): void {
    this.pages.clear();
  }

  /** Adds a page. Returns all places that have come until now. */
  join(page: GetRankInfoV2): RankV2Entry[] {
    this.pages.set(page.page, page);
    return [...this.pages.values()].flatMap(({ ranks }) => ranks).sort((a, b) => a.rank - b.rank);
  }

  /** Fills the list. When a further page comes, the list stays where the player has scrolled to. */
  show<Param>(list: ListView<RankV2Entry, Param>, entries: readonly RankV2Entry[], param: Param): void {
    const offset = this.count > 1 ? list.m_ScrollRect.offset.y : 0;
    list.InitWithNum(entries.length, entries, param);
    list.scrollTo(offset);
    list.SetScrollEvent(() => {
      this.check?.stop();
      this.check = this.panel.after(SCROLL_CHECK, () => list.getProgress() >= 1 && this.askForMore());
    });
  }

  private askForMore(): void {
    const type = this.pages.get(1)?.rankType;
    if (type === undefined) return;
    const shown = dal.tploader.rankConfigTpl.getTpl(type).showAmount();
    if (this.count * RANK_PAGE_SIZE < shown) dal.rank.openRankInfoV2(type, this.count + 1);
  }
}
