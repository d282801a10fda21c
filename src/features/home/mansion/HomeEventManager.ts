import { dal } from '#core/dal';
import { Event, Event1 } from '#core/Event';
import type { DoHomeRaffleResult, HomeSkillState } from '#protocol/home';
import type { Home } from './Home';

export const HOME_DOT = 'shuiyuedongtian';

export class HomeEventManager {
  readonly evtHomeInfoUpdate = new Event(this);
  readonly evtDoRaffleEvent = new Event1<DoHomeRaffleResult>(this);
  readonly evetSkillUnlock = new Event1<readonly HomeSkillState[]>(this);
  readonly evtStorageReward = new Event(this);
  readonly evtBuildUpgrade = new Event(this);
  readonly evtAchievementUpdate = new Event(this);
  readonly evtSkillUpgrage = new Event(this);
  readonly evtSkillReset = new Event(this);
  readonly evtPowerCostUpdate = new Event(this);
  /** From the home window: the reels are out of sight. */
  readonly evtStopRaffle = new Event(this);
  /** From the raided home: the reels may go on. */
  readonly evtAutoRaffle = new Event(this);

  constructor(readonly model: Home) {
    const withDots = [
      this.evtHomeInfoUpdate,
      this.evetSkillUnlock,
      this.evtStorageReward,
      this.evtBuildUpgrade,
      this.evtAchievementUpdate,
      this.evtSkillUpgrage,
      this.evtSkillReset,
    ];
    for (const event of withDots) event.attach(() => dal.redPoint.updateRedPoint([HOME_DOT]), model);
  }
}
