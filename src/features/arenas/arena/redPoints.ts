import { SLOTS } from '#battle/rules/enemies';
import { dal } from '#core/dal';
import { EFormationType, EFunctionOpenId } from '#enums';
import type { GetArenaResponse } from '#protocol/arena';
import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';
import { isBoxWaiting } from './rules';

const canChallenge = (info: GetArenaResponse): boolean => isBoxWaiting(info) || dal.arena.freeChallengesLeft > 0;

const waitingGrades = ({ myScore, receiveGrades }: GetArenaResponse): number[] =>
  dal.tploader.lunJianFengGradeTpl
    .getLunJianFengGradeRewardList()
    .filter(row => row.minScore() <= myScore && !receiveGrades.includes(row.grade()))
    .map(row => row.grade());

function hasGapInDefence(): boolean {
  const ids = dal.role.lineUps.getFormationRoleUidList(EFormationType.pvp);
  return ids.slice(0, SLOTS).filter(id => id !== 0).length < SLOTS;
}

/** "lunjianfeng", and below it "challenge", "challenge-WINS", "grad-GRADE" and "fangshou". */
export class RedPointLunJianFeng extends RedPointCompBase {
  protected override onInitRedPoint(): void {
    if (!this.isOpen(EFunctionOpenId.ARENA)) return;
    const info = dal.arena.lunJianFengInfo;
    if (!info) this.askFor('arenaInfo', () => dal.arena.getArena());
    else if (this.isRed(info)) this.callRedPoint();
  }

  private isRed(info: GetArenaResponse): boolean {
    const [, ...parts] = this.typeStrList;
    const isChallenge = parts[0] === 'challenge';
    switch (parts.length) {
      case 0:
        return canChallenge(info) || waitingGrades(info).length > 0 || hasGapInDefence();
      case 1:
        return isChallenge ? canChallenge(info) : hasGapInDefence();
      case 2:
        return isChallenge ? isBoxWaiting(info, [this.numberAt(2)]) : waitingGrades(info).includes(this.numberAt(2));
      default:
        return false;
    }
  }
}
