import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';

export const isHighestLevel = (level: number): boolean => level >= dal.tploader.adventureNewsTpl.getMaxLevel();

/** The stage of the road that brings a level; nothing beyond the highest. */
export function stageOfLevel(level: number): { id: number; name: string } | undefined {
  const id = dal.tploader.adventureNewsTpl.getTpl(level).stage();
  const name = id > 0 ? dal.tploader.stageDataTpl.getStageDataTpl(id)?.stagename() : undefined;
  return name ? { id, name: Locale(name) } : undefined;
}

export const roadText = (stageName: string): string => `【${Locale('adventureRate_tips_adventurePre')}】${stageName}`;

export function shareText(weight: number, total: number): string {
  const percent = (100 * weight) / total;
  return `${Number.isInteger(percent) ? percent : percent.toFixed(1)}%`;
}
