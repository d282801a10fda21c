import { dal } from '#core/dal';
import type { ESevenDayType } from '#enums';
import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';
import { absoluteDay, CHALLENGES, ESevenDayMainTab, PAGES } from './rules';

function hasClaimInChallenge(type: ESevenDayType): boolean {
  const { mission, sevenDayChallenge, tploader } = dal;
  if (sevenDayChallenge.getPhase(type) !== 'running') return false;
  return [ESevenDayMainTab.NONE, ...PAGES]
    .flatMap(page => mission.getSevenChallengeTasksBySevenType(type, page))
    .some(task => task.isClaimable && tploader.sevenChallengeTaskTpl.getTpl(task.id).day() <= sevenDayChallenge.day);
}

function hasClaimOnDay(type: ESevenDayType, day: number, pages: readonly ESevenDayMainTab[]): boolean {
  const { sevenDayChallenge } = dal;
  if (absoluteDay(type, day) > sevenDayChallenge.day) return false;
  return pages.some(page => sevenDayChallenge.getDayTasks(type, day, page).some(task => task.isClaimable));
}

/** "sevenDayChallenge", narrowed by "-TYPE", "-DAY" and "-PAGE": red while a task whose day has come can be claimed. */
export class RedPointSevenDayChallenge extends RedPointCompBase {
  protected override onInitRedPoint(): void {
    if (this.hasClaim()) this.callRedPoint();
  }

  private hasClaim(): boolean {
    const [type, day, page] = this.typeStrList.slice(1).map(Number);
    if (type === undefined) return CHALLENGES.some(hasClaimInChallenge);
    if (day === undefined) return hasClaimInChallenge(type);
    return hasClaimOnDay(type, day, page === undefined ? PAGES : [page]);
  }
}
