import { platformGrade, SLOTS } from '#battle/rules/enemies';
import { FULL_HEALTH } from '#battle/rules/wounds';
import { elements } from '#config/elements';
import { EXuanYuanEventType } from '#enums';
import { powerOf } from '#roles/rules/power';
import { amountsOf, sumOf } from '#roles/rules/sums';
import { type Fighter, type Side, sideOf, type Wounds, wounded } from '#server/fights';
import type { Content } from '#server/frame/Content';
import { makeFighter } from '../../roles/fighter';
import type { PlatformNode } from './state';

/** Role ids by team and slot; none where nobody fights. */
function teamsOf(content: Content, { type, arrayId }: PlatformNode): number[][] {
  if (!arrayId) return [];
  const row = content.xuanyuanNpcArray.getTpl(arrayId);
  const teams = [elements(row, 'npcs'), ...(type === EXuanYuanEventType.TWOMONSTER ? [elements(row, 'npcs2')] : [])];
  return teams.map(ids => Array.from({ length: SLOTS }, (_, slot) => ids[slot] ?? 0));
}

/** By slot, team after team. */
export const enemyWounds = (content: Content, node: PlatformNode): Wounds[] =>
  teamsOf(content, node)
    .flat()
    .map((id, slot) => node.wounds?.[slot] ?? { health: id ? FULL_HEALTH : 0, anger: 0 });

/** A role with its own skills, and with the numbers of its trade at the node's level. */
function enemy(content: Content, id: number, level: number): Fighter | null {
  const grade = platformGrade(content, id, level);
  if (!grade) return null;
  const attributes = sumOf(amountsOf(elements(grade, 'attribute')));
  const fighter = makeFighter(content, { id, level, quality: grade.quality() });
  return { ...fighter, attributes: [...attributes], power: powerOf(content, attributes) };
}

export function enemySides(content: Content, node: PlatformNode): Side[] {
  const level = content.xuanYuanNpcTpl.getTpl(node.npcId).level();
  const wounds = enemyWounds(content, node);
  return teamsOf(content, node).map((ids, team) =>
    wounded(sideOf(ids.map(id => enemy(content, id, level))), (_, slot) => wounds[team * SLOTS + slot]),
  );
}
