/*
 * Keeps the latest notice list that the server has sent. Each response replaces the whole list and
 * then triggers an event; windows read the list through the getter.
 */
import { ModelPart } from '#core/CompBase';
import { Event, Event1 } from '#core/Event';
import type { GameNoticeInfo } from '#protocol/user';
import type { User } from '../User';

/** What the operators tell all players. */
export class UserNotices extends ModelPart<User> {
  /** The list has arrived. */
  readonly eventGameNotice = new Event(this);
  /** The notice window has opened. */
  readonly eventGameNotice1 = new Event(this);
  readonly noticeClickTabs = new Event1<{ data: GameNoticeInfo; selected: number }>(this);

  private _notices: readonly GameNoticeInfo[] = [];

  override onServerConnect(): void {
    this.owner.guideService.on('GetGameNoticeResponse', ({ infos }) => {
      // Stored before the trigger, so that a listener that asks for the list gets the new one.
      this._notices = infos;
      this.eventGameNotice.trigger();
    });
  }

  getNoticeListData(): readonly GameNoticeInfo[] {
    return this._notices;
  }
}
