import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import type { TableSet } from '#config/TableSet';

/** The row of the recovering resources that holds the daily tries. */
export const TRIES_ROW = 11;

export const triesADay = (tables: TableSet): number =>
  tables.recoverResourceTpl.getRecoverResourceTpl(TRIES_ROW).init();

/** The lowest first. */
export const thresholdsOf = (tables: TableSet, bossId: number): tpl.DamageRewardInfo[] =>
  elements(tables.kunLunDamageRewardTpl.getKunLunDamageRewardByBossId(bossId), 'damageReward');

export const reachedThresholds = (tables: TableSet, bossId: number, hurt: number): tpl.DamageRewardInfo[] =>
  thresholdsOf(tables, bossId).filter(threshold => threshold.damage() <= hurt);
