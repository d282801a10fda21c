import { dal } from '#core/dal';
import { EFunctionOpenId, TaskEnum } from '#enums';
import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';
import { PAGE_FUNCTIONS } from './rules';

/** Keys that begin with "equipBoss": "reward", "mystical", and "challenge" with a tab, 0 for any that is open. */
export class RedPointEquipBoss extends RedPointCompBase {
  protected override onInitRedPoint(): void {
    if (this.isRed()) this.callRedPoint();
  }

  private isRed(): boolean {
    const [, part, ...rest] = this.typeStrList;
    if (part === undefined)
      return (
        this.isOpen(EFunctionOpenId.MYSTICAL) &&
        (dal.general.getMystaticlRed() || this.hasReward() || this.canChallenge(0))
      );
    if (rest.length === 0) return (part === 'mystical' && dal.general.getMystaticlRed()) || this.hasReward();
    return part === 'challenge' && rest.length === 1 && this.canChallenge(this.numberAt(2));
  }

  private hasReward(): boolean {
    return this.isOpen(EFunctionOpenId.EQUIP_BOSS) && dal.mission.getHaveFinish(TaskEnum.EQUIP_BOSS);
  }

  private canChallenge(tab: number): boolean {
    if (!this.isOpen(EFunctionOpenId.EQUIP_BOSS)) return false;
    if (tab > 0) return dal.equipBoss.IsChallengeByTab(tab);
    return PAGE_FUNCTIONS.some((id, index) => this.isOpen(id) && dal.equipBoss.IsChallengeByTab(index + 1));
  }
}
