import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { isCleared } from './rules';

const LINE_UPS = ['npc', 'npc2', 'npc3'] as const;

/** The boss of one of a stage's enemy teams, from 0. */
export function bossOf(stage: tpl.EquipBossTpl, team = 0): tpl.NpcInstanceTpl {
  const place = elements(stage, 'bossIndex')[team] - 1;
  return dal.tploader.npcInstance.getTpl(elements(stage, LINE_UPS[team])[place]);
}

/** Groups with days of their own close at midnight. */
export const isGroupOpen = (stage: tpl.EquipBossTpl): boolean =>
  dal.equipBoss.getEquipBossInfo(stage.group())?.open === true;

/** The place of the stage to beat in its group; −1 when all are cleared. */
export function indexToBeat(groupId: number): number {
  const progress = dal.equipBoss.getProgress(groupId);
  return dal.tploader.equipBossTpl.getTplList(groupId).findIndex(stage => !isCleared(stage, progress));
}

/** The stage to beat; the last one when all are cleared. */
export function currentStage(groupId: number): tpl.EquipBossTpl {
  const stages = dal.tploader.equipBossTpl.getTplList(groupId);
  return stages[indexToBeat(groupId)] ?? stages[stages.length - 1];
}

/** `level` counts from 0. */
export const stageTitle = (level: number): string =>
  `${Locale('xuanyuantai_game_38')}${level + 1}${Locale('bzs.level.name')}`;
