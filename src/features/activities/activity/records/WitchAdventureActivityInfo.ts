import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { EActivityType } from '#enums';
import { ActAdventureInfo, type GetActDataResp } from '#protocol/activity';
import { FIRST_LEVEL, NO_CHOICE } from '../lanterns/rules';
import { Base_ActivityInfo } from './Base_ActivityInfo';

type Award = tpl.ActHuaDengStreetTurnAwardTpl;

const CLAIMED = 1;

const untouchedBoard = (): ActAdventureInfo =>
  Object.assign(new ActAdventureInfo(), { round: 1, selectIdx: NO_CHOICE });

export class WitchAdventureActivityInfo extends Base_ActivityInfo {
  override readonly type = EActivityType.WITCH_ADVENTURE;
  advInfo = untouchedBoard();

  override fill(data: GetActDataResp): void {
    super.fill(data);
    this.updateBoard(data.advInfo);
  }

  updateBoard(advInfo: ActAdventureInfo | null): void {
    this.advInfo = advInfo ?? untouchedBoard();
  }

  /** The row of a grid at its present level; none for the start square. */
  gridAt(gridIdx: number): tpl.ActHuaDengStreetGridTpl | null {
    const level = this.advInfo.gridLevels.find(({ v1 }) => v1 === gridIdx)?.v2 ?? FIRST_LEVEL;
    return dal.tploader.actHuaDengGirdTpl.getGridTpl(this.actId, gridIdx, level);
  }

  /** Of the present round, by rising stars. */
  get awards(): Award[] {
    return dal.tploader.actHuaDengTurnAwardTpl.getRoundListForActAndRound(this.actId, this.advInfo.round);
  }

  /** The stars that the round's last award takes. */
  get starGoal(): number {
    return this.awards.at(-1)?.starNumProgress() ?? 0;
  }

  /** No roll is taken until the round's awards are claimed. */
  get isRoundFull(): boolean {
    return this.advInfo.starNum >= this.starGoal && this.advInfo.status.some(({ v2 }) => v2 !== CLAIMED);
  }

  isClaimed(award: Award): boolean {
    return this.advInfo.status.some(({ v1, v2 }) => v1 === award.id() && v2 === CLAIMED);
  }

  isClaimable(award: Award): boolean {
    return this.advInfo.starNum >= award.starNumProgress() && !this.isClaimed(award);
  }
}
