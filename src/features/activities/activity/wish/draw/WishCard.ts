import { ModelPart } from '#core/CompBase';
import { Event } from '#core/Event';
import type { Recruit } from '#features/recruitment/recruit/Recruit';
import { WISH_DRAW_IDS } from '#features/recruitment/recruit/rules/draws';
import type { RecruitInfo } from '#protocol/recruit';

/** The card that the activity's draws are for. */
export class WishCard extends ModelPart<Recruit> {
  readonly evtRecruitWishActSelectRes = new Event(this);
  /** Triggered by the window where a card is picked. */
  readonly evtRecruitWishActSelectUpdate = new Event(this);

  /** The card that is picked in the window. */
  actSelectId = 0;
  /** The card that the server has confirmed. */
  actRecruitInfoSelectId = 0;

  override onServerConnect(): void {
    this.owner.recruitService.on('RecruitWishActSelectRes', ({ cardId }) => {
      this.actRecruitInfoSelectId = cardId;
      this.evtRecruitWishActSelectRes.trigger();
    });
  }

  /** The rows of draws name it, too: the last one that has arrived counts. */
  takeRows(rows: readonly RecruitInfo[]): void {
    const row = WISH_DRAW_IDS.flatMap(id => rows.filter(info => info.id === id)).at(-1);
    if (row) this.actRecruitInfoSelectId = row.selectId;
    this.actRecruitInfoSelectId ||= this.owner.getRecruitInfoById(WISH_DRAW_IDS[0])?.selectId ?? 0;
  }

  RecruitWishActSelectReq(cardId: number): void {
    this.owner.recruitService.RecruitWishActSelectReq({ cardId });
  }
}
