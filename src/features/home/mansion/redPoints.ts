import { dal } from '#core/dal';
import { timestampMs } from '#core/time/serverTime';
import { EFunctionOpenId, KnownItem } from '#enums';
import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';
import { HOME_DOT } from './HomeEventManager';
import { achievements, isArtRaisable, isMansionRaisable, isTreeRaisable } from './HomeInfo';
import { MAIN_BUILDING } from './rules';

/** More raffle power than this is worth a dot. */
const MUCH_POWER = 40;

function canRaiseBuilding(index: number): boolean {
  if (index === MAIN_BUILDING) return isMansionRaisable();
  const tree = dal.home.getHomeBuildInfoForBuildID(index);
  return tree !== undefined && isTreeRaisable(tree);
}

const canRaiseAnyBuilding = (): boolean => dal.home.getAllSubBuild().some(isTreeRaisable) || isMansionRaisable();

const hasAchievement = (): boolean => achievements().some(({ isReached, isClaimed }) => isReached && !isClaimed);

const canRaiseFamily = (mainSkillId: number): boolean =>
  dal.home.getSkillInfoForID(mainSkillId)?.subSkill.some(({ skillId }) => isArtRaisable(skillId)) ?? false;

/**
 * "shuiyuedongtian", and below it "storage", "building", "building-INDEX", "progress", "hedao", "hedao-SKILL",
 * "hedao-mainSkill-SKILL" and "xianyuandongfu".
 */
export class RedPointShuiYueDongTian extends RedPointCompBase {
  protected override onInitRedPoint(): void {
    if (!this.isOpen(EFunctionOpenId.HOME)) return;
    if (!dal.home.homeInfo) this.askFor('homeInfo', () => dal.home.OpenHome());
    else if (this.isRed()) this.callRedPoint();
  }

  private isRed(): boolean {
    const { length } = this.typeStrList;
    if (length === 1) return this.isStoreFull() || canRaiseAnyBuilding() || hasAchievement() || this.canRaiseAnyArt();
    if (length === 4) return canRaiseFamily(this.numberAt(3));
    switch (this.typeStrList[1]) {
      case 'storage':
        return this.isStoreFull();
      case 'building':
        return length === 2 ? canRaiseAnyBuilding() : canRaiseBuilding(this.numberAt(2));
      case 'progress':
        return hasAchievement();
      case 'hedao':
        return length === 2 ? this.canRaiseAnyArt() : isArtRaisable(this.numberAt(2));
      case 'xianyuandongfu':
        return (dal.res.getInfoByResId(KnownItem.RAFFLE_POWER)?.value ?? 0) > MUCH_POWER;
      default:
        return false;
    }
  }

  private isStoreFull(): boolean {
    const fullAt = Math.min(...dal.home.getAllSubBuild().map(tree => tree.fullAt));
    if (Number.isFinite(fullAt)) this.announceAt(HOME_DOT, fullAt);
    return fullAt <= timestampMs();
  }

  private canRaiseAnyArt(): boolean {
    return (
      this.isOpen(EFunctionOpenId.HOME_ARTS) && dal.home.getSkillList().some(({ skillId }) => canRaiseFamily(skillId))
    );
  }
}
