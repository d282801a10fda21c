/*
 * Finds bosses, awards, waves and grades for the battles that guilds fight. Some lookups go by
 * key, others choose a row by comparing a guild level or a damage value with thresholds in the
 * table. The exorcism awards mix several kinds of row, told apart by their mark, and the damage
 * goals are drawn from one kind alone.
 */
import { elements } from '../elements';
import { KeyedTable } from '../KeyedTable';
import { tpl } from '../schema';
import { nextStep } from './damageSteps';

export class KunLunTpl extends KeyedTable(tpl.KunLunDict, 'kunLun') {
  getKunLunBossById(id: number) {
    return this.guarded(id);
  }

  getAllList() {
    return this.allByKey();
  }

  getKunLunBossByDamage(id: number, damage: number) {
    return nextStep(elements(this.guarded(id), 'damageIcon'), damage);
  }

  /** The strongest boss that a guild can open. */
  getKunLunBossByGuildLevel(level: number) {
    // The filter makes a new array, so sorting it leaves the table's order alone. With bosses that
    // ask for levels 1, 3 and 5, a guild of level 4 gets the one for 3; a guild below all of them
    // gets null.
    const open = this.allByKey().filter(row => row.guildLevel() <= level);
    return open.sort((a, b) => b.guildLevel() - a.guildLevel())[0] ?? null;
  }
}

export class KunLunDamageRewardTpl extends KeyedTable(tpl.KunLunDamageDict, 'kunLunDamageReward') {
  getKunLunDamageRewardByBossId(bossId: number) {
    return this.guarded(bossId);
  }
}

export class GuildExorcismBossTpl extends KeyedTable(tpl.GuildExorcismBossDict, 'guildExorcismBoss') {
  getTpl(id: number) {
    return this.plain(id);
  }

  getList() {
    return this.all();
  }
}

/** Marks what a player earns alone, by damage. */
const OWN_DAMAGE = '-1';

export class GuildExorcismAwardTpl extends KeyedTable(tpl.GuildExorcismAwardDict, 'guildExorcismAward') {
  getTpl(id: number) {
    return this.plain(id);
  }

  getListByStage(stepId: number, mark: string) {
    return this.all(row => row.stepId() === stepId && row.mark() === mark);
  }

  getMaxStage() {
    // A table without awards gives stage 0.
    return Math.max(0, ...this.all().map(row => row.stepId()));
  }

  /** The damage that the player fights for; beyond the last goal, that one. */
  getCloseHurtNum(stepId: number, hurt: number) {
    const goals = this.goals(stepId);
    // A goal that is met exactly still counts as the current one. The first match is taken, so
    // goals must rise in table order: of 100, 500 and 900, a damage of 500 gives 500, 600 gives
    // 900, and 950 falls back to 900. A stage without goals gives 0.
    return goals.find(goal => goal >= hurt) ?? Math.max(0, ...goals);
  }

  getLeastHurt(stepId: number) {
    const goals = this.goals(stepId);
    // Math.min of nothing would be Infinity, so a stage without goals gives undefined.
    return goals.length > 0 ? Math.min(...goals) : undefined;
  }

  private goals(stepId: number) {
    return this.getListByStage(stepId, OWN_DAMAGE).map(row => row.hurt());
  }
}

export class ExerciseLandGroupTpl extends KeyedTable(tpl.ExerciseLandGroupDict, 'exerciseLandBossGroup') {
  getTpl(id: number) {
    return this.guarded(id);
  }

  getAllList() {
    return this.allByKey();
  }
}

/**
 * Has to match the table: with another number of waves in a group, the keys built below would miss
 * their rows.
 */
const WAVES_OF_A_GROUP = 9;

export class ExerciseLandBossTpl extends KeyedTable(tpl.ExerciseLandBossDict, 'exerciseLandBoss') {
  /** `wave` counts from 1 in each group, the file through all of them. */
  getTpl(group: number, wave: number) {
    // Wave 1 of group 2 is 1 + 9 × 1 = 10, so its key is 2.10. Wave 10 of that group asks for 2.19
    // and gets null if there is no such row.
    return this.guarded(`${group}.${wave + WAVES_OF_A_GROUP * (group - 1)}`);
  }

  /**
   * Counts the rows that the group really has and doesn't rely on the constant above.
   */
  getWaveMax(group: number) {
    return this.all(row => row.group() === group).length;
  }
}

export class ExerciseLandBuffTpl extends KeyedTable(tpl.ExerciseLandBuffDict, 'exerciseLandBuff') {
  getTpl(id: number) {
    return this.guarded(id);
  }

  getAllList() {
    return this.allByKey();
  }
}

/** The grades of the guilds' season. */
export class LunjiantaiDwTpl extends KeyedTable(tpl.LunjiantaiDwDict, 'lunjiantaiDw') {
  getTpl(id: number) {
    return this.plain(id);
  }

  getTplByStage(stage: number) {
    return this.first(row => row.id() === stage);
  }

  getTplList() {
    return this.all();
  }

  /**
   * Takes the id of the last row, so the highest grade must stand last in the table. An empty
   * table gives 0.
   */
  getMaxStage() {
    return this.rows().at(-1)?.id() ?? 0;
  }
}

export class LunjiantaiAwardTpl extends KeyedTable(tpl.LunjiantaiAwardDict, 'lunjiantaiAward') {
  getTpl(id: number) {
    return this.plain(id);
  }

  getListByMark(mark: string) {
    return this.all(row => row.mark() === mark);
  }
}

export class LunjiantaiWzTpl extends KeyedTable(tpl.LunjiantaiWzDict, 'lunjiantaiWz') {
  getTpl(id: number) {
    return this.plain(id);
  }
}
