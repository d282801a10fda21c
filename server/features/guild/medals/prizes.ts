import { elements } from '#config/elements';
import type { BenefitRule } from '#core/opening/sumBenefits';
import { type EnumVipBenefitCode, TaskEnum } from '#enums';
import { MEDAL_TYPES, medalLevel } from '#features/guild/hall/rules/medals';
import type { Player } from '#server/frame/Player';
import { toThings } from '#server/owned/things';
import type { TaskList } from '#server/tasks/TaskList';
import { guildOf } from '../hall/guilds';
import { medalProgressOf, medalTotals } from '../hall/medalProgress';

/** The progress is the guild's and the claim the player's, so no prize is had twice by changing guilds. */
export const medalTasks: TaskList = {
  kind: TaskEnum.GUILD_ACTIVE_BADGE,
  tasks(player) {
    const guild = guildOf(player);
    const totals = guild ? medalTotals(guild) : {};
    return MEDAL_TYPES.flatMap(type =>
      player.server.content.guildMissionTpl.getTplListByType(type).map(row => ({
        id: row.id(),
        target: row.guildTarget(),
        rewards: toThings(elements(row, 'rewards')),
        amount: totals[type] ?? 0,
      })),
    );
  },
};

/** Of each medal, those of its present level. */
export function medalBenefits(player: Player, code: EnumVipBenefitCode): (BenefitRule | null)[] {
  const { content } = player.server;
  const progress = medalProgressOf(guildOf(player));
  if (progress.length === 0) return [];
  return MEDAL_TYPES.flatMap(type => {
    const mission = content.guildMissionTpl.getTplListByType(type)[medalLevel(content, type, progress) - 1];
    const rules = Array.from(mission?.privilegeArray() ?? [], id => content.contractRuleTpl.getRuleForId(id));
    return rules.filter(rule => rule?.benefitCode() === code);
  });
}
