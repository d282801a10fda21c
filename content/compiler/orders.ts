import type { ConfigFile } from '#config/configFiles';
import type { Row } from './Feature';

/** A field that must not fall from row to row, among the rows that share the values of `within`. */
interface Order<F extends ConfigFile> {
  readonly by: keyof Row<F> & string;
  readonly within?: readonly (keyof Row<F> & string)[];
  /** The rows are ranges that end with this field, and each begins right behind the one before. */
  readonly until?: keyof Row<F> & string;
  /** No value may be left out: the first row has this one, or any for `true`. */
  readonly gapless?: number | true;
}

/** What the game relies on when it takes the first, the last or the next row. */
export const orders: { readonly [F in ConfigFile]?: readonly Order<F>[] } = {
  activityBadgeLoginGift: [{ by: 'day', within: ['activityId'], gapless: 1 }],
  adventureNews: [{ by: 'level', gapless: 1 }],
  arenaGrade: [
    { by: 'grade', gapless: 1 },
    { by: 'minScore', until: 'maxScore', gapless: 0 },
  ],
  climb: [
    { by: 'id', within: ['type'], gapless: true },
    { by: 'layer', within: ['type'], gapless: 1 },
  ],
  climbAchievement: [{ by: 'id' }],
  climbAttr: [{ by: 'id' }],
  destinyGridResolve: [{ by: 'level', within: ['resolveId'], gapless: 1 }],
  endlessTower: [{ by: 'showLayer', within: ['level'], gapless: 1 }],
  equipBossGroup: [{ by: 'page', gapless: 1 }],
  exerciseLandBossGroup: [{ by: 'id', gapless: 1 }],
  fateTravel: [{ by: 'rewardType', within: ['rewardGroupID'], gapless: 1 }],
  fateTravelReward: [
    { by: 'taskGroupID', gapless: 0 },
    { by: 'rewardType', within: ['taskGroupID'], gapless: 1 },
  ],
  firstRecharge: [{ by: 'day', within: ['giftId'], gapless: 1 }],
  gatePass: [{ by: 'progress', within: ['type', 'period'] }],
  godWareSoul: [{ by: 'level', within: ['godWareId'], gapless: true }],
  guiGuFreelyFight: [{ by: 'stageId', within: ['activityId'], gapless: 1 }],
  guiGuFreelyPassPort: [{ by: 'level', within: ['activityId'], gapless: 1 }],
  guild: [{ by: 'id', gapless: 1 }],
  guildExorcismAward: [{ by: 'hurt', within: ['stepId', 'mark'] }],
  guildMission: [{ by: 'guildTarget', within: ['badgeId'] }],
  guildWishAttr: [{ by: 'level', gapless: 0 }],
  honorHouseRankReward: [{ by: 'beginRank', until: 'endRank', gapless: 1 }],
  integralGift: [{ by: 'times', gapless: 1 }],
  league: [{ by: 'level', gapless: 1 }],
  legendArenaRankReward: [{ by: 'beginRank', until: 'endRank', within: ['grade'], gapless: 1 }],
  lunjiantaiDw: [{ by: 'id', gapless: 1 }, { by: 'needScore' }],
  miniGameStage: [{ by: 'stageOrder', within: ['chapterId'], gapless: 1 }],
  monthFundRewards: [{ by: 'day', within: ['type'], gapless: 1 }],
  mystical: [{ by: 'stageId', gapless: 1 }],
  normalSign: [{ by: 'round', gapless: 1 }],
  noviceSignTime: [{ by: 'time' }],
  payGift: [{ by: 'id', gapless: 1 }, { by: 'targetValue' }],
  rankReward: [
    { by: 'id', within: ['type'] },
    { by: 'param', within: ['type'] },
  ],
  reclaimCollect: [{ by: 'needCount' }],
  reclaimStageData: [{ by: 'id' }],
  recruitAchievement: [{ by: 'id' }],
  returnStage: [{ by: 'id' }],
  returnWave: [{ by: 'waveId', within: ['stageId'], gapless: 1 }],
  roleBooks: [{ by: 'level', within: ['roleId'], gapless: true }],
  roleEquipIntensify: [{ by: 'level', within: ['intensifyId'], gapless: 0 }],
  roleEquipSuit: [{ by: 'level', gapless: 1 }, { by: 'enhanceLevel' }],
  stageData: [
    { by: 'id' },
    { by: 'id', within: ['mapid'], gapless: true },
    { by: 'stageid', within: ['mapid'], gapless: 1 },
  ],
  talentLevel: [{ by: 'level', within: ['pos'], gapless: 1 }],
  topRankGrade: [{ by: 'id', gapless: 1 }],
  unitExp: [{ by: 'level', gapless: 1 }],
  vipReward: [{ by: 'id', gapless: 0 }, { by: 'recharge' }],
  wishListRewardTpl: [{ by: 'beginRank', until: 'endRank', within: ['activityId'], gapless: 1 }],
  xuanyuanChapter: [{ by: 'minStage', until: 'maxStage', within: ['chapter', 'difficulty'], gapless: 1 }],
};
