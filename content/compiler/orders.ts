import type { ConfigFile } from '#config/schema';
import type { Row } from './Feature';

/** A field that must not fall from row to row, among the rows that share the values of `within`. */
interface Order<F extends ConfigFile> {
  readonly by: keyof Row<F> & string;
  readonly within?: readonly (keyof Row<F> & string)[];
  /** No value may be left out: the first row has this one, or any for `true`. */
  readonly gapless?: number | true;
}

/** What the game relies on when it takes the first, the last or the next row. */
export const orders: { readonly [F in ConfigFile]?: readonly Order<F>[] } = {
  climbAchievement: [{ by: 'id' }],
  climbAttr: [{ by: 'id' }],
  equipBossGroup: [{ by: 'page', gapless: 1 }],
  exerciseLandBossGroup: [{ by: 'id', gapless: 1 }],
  fateTravel: [{ by: 'rewardType', within: ['rewardGroupID'], gapless: 1 }],
  gatePass: [{ by: 'progress', within: ['type', 'period'] }],
  guild: [{ by: 'id', gapless: 1 }],
  legendArenaRankReward: [{ by: 'beginRank', within: ['grade'] }],
  lunjiantaiDw: [{ by: 'id' }],
  mystical: [{ by: 'stageId', gapless: 1 }],
  reclaimStageData: [{ by: 'id' }],
  recruitAchievement: [{ by: 'id' }],
  returnStage: [{ by: 'id' }],
  roleBooks: [{ by: 'level', within: ['roleId'] }],
  stageData: [
    { by: 'id' },
    { by: 'id', within: ['mapid'], gapless: true },
    { by: 'stageid', within: ['mapid'], gapless: 1 },
  ],
  topRankGrade: [{ by: 'id' }],
  unitExp: [{ by: 'level', gapless: 1 }],
  vipReward: [{ by: 'id', gapless: 0 }],
};
