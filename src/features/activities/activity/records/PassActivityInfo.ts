import { dal } from '#core/dal';
import { EActRewardState } from '#enums';
import { ActTreasureInfo, type GetActDataResp } from '#protocol/activity';
import type { ValueInfo } from '#protocol/records';
import { Base_ActivityInfo } from './Base_ActivityInfo';
import { EXP_PER_LEVEL } from './passport';

const { CLAIMABLE } = EActRewardState;

/** An activity with a passport. */
export class PassActivityInfo extends Base_ActivityInfo {
  treasure = new ActTreasureInfo();

  /** Whether the advanced line is bought. */
  get hasPass(): boolean {
    return this.treasure.bzBought !== 0;
  }

  /** The passport's rows, by rising level. */
  get levels() {
    return dal.tploader.guiGuFreelyPassportTpl.getPassportListForActivityId(this.actId);
  }

  get isAtLastLevel(): boolean {
    return this.treasure.bzlv === this.lastLevel;
  }

  /** How much more experience counts: the rest would be lost. */
  get room(): number {
    return EXP_PER_LEVEL * this.lastLevel - this.treasure.currExp;
  }

  get hasPassportAward(): boolean {
    const { bzAward, bzlv } = this.treasure;
    const isReached = (id: number) => dal.tploader.guiGuFreelyPassportTpl.getTpl(id).level() <= bzlv;
    return bzAward.some(({ v1, v2, v3 }) => (v2 === CLAIMABLE || (v3 === CLAIMABLE && this.hasPass)) && isReached(v1));
  }

  private get lastLevel(): number {
    return this.levels.at(-1)?.level() ?? 0;
  }

  override fill(data: GetActDataResp): void {
    super.fill(data);
    this.treasure = data.treasure ?? new ActTreasureInfo();
  }

  awardOf(passPortId: number): ValueInfo | undefined {
    return this.treasure.bzAward.find(({ v1 }) => v1 === passPortId);
  }
}
