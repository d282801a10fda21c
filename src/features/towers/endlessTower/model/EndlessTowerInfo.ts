import { dal } from '#core/dal';
import type { EndlessTowerAttr, EndlessTowerRole } from '#protocol/endlessTower';
import type { RewardItemInfo } from '#protocol/records';
import { powerOf } from '#roles/rules/power';
import { EEndlessType, ownPowerIn, unmetCondition } from '../rules';

/** The running round of one pool. */
export class RecruitPool {
  /** The saved batches, by slot from 1. */
  recruitsMap = new Map<number, readonly RewardItemInfo[]>();
  /** The batch that was drawn last. */
  newDecomposes: readonly RewardItemInfo[] = [];
  /** The last batch has been saved. */
  recruitStatus = false;
  /** The next draw costs a ticket. */
  useItem = false;
  /** A round has been claimed before. */
  firstRecruit = false;

  get hasBegun(): boolean {
    return this.newDecomposes.length > 0 || this.recruitsMap.size > 0;
  }
}

/** All that the server has told of the tower. */
export class EndlessTowerInfo {
  /** The grade; 0 until it is known. */
  level = 0;
  /** The layers won in it. */
  layerIdList: readonly number[] = [];
  /** Layers won in all. */
  myLayerNum = 0;
  /** What the tower adds to the team. */
  attrList: readonly EndlessTowerAttr[] = [];
  /** Who fights along in the tower. */
  roleList: readonly EndlessTowerRole[] = [];
  /** Roles that a draw has revealed before. */
  highQuaRoles: readonly number[] = [];
  /** The grade of the tower pool's next round; 0 when all are claimed. */
  nextRecruitLevel = 0;
  /** The endless pool's recruit, and its claimed rounds. */
  recruitId = 0;
  recruitCount = 0;
  readonly pools = { [EEndlessType.RECRUIT]: new RecruitPool(), [EEndlessType.TOWER]: new RecruitPool() };

  get nowLayerNum(): number {
    return this.layerIdList.length;
  }

  get attrPower(): number {
    return powerOf(dal.tploader, new Map(this.attrList.map(({ attrType, attrValue }) => [attrType, attrValue])));
  }

  /** What the layers' demands are compared with. */
  get myPower(): number {
    return ownPowerIn(dal.tploader, this.level, dal.user.power.userPower) + this.attrPower;
  }

  /** What keeps the player out of the grade. */
  get unmetCondition() {
    return unmetCondition(dal.tploader, this.level, this.myPower, dal.fight.stageId);
  }

  get isTowerRoundDue(): boolean {
    return this.nextRecruitLevel > 0 && this.level >= this.nextRecruitLevel;
  }

  addHighQuaRoleList(roleIds: readonly number[]): void {
    this.highQuaRoles = [...new Set([...this.highQuaRoles, ...roleIds])];
  }

  reset(type: EEndlessType): void {
    this.pools[type] = new RecruitPool();
  }
}
