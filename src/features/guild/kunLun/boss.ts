import type { tpl } from '#config/schema';
import { dal } from '#core/dal';

export const isWithinReach = (boss: tpl.KunLunTpl): boolean => dal.guild.myGuildLevel >= boss.guildLevel();

/** The one that an opening would bring. */
export const bossOnOffer = (): tpl.KunLunTpl | null =>
  dal.tploader.kunLunTpl.getKunLunBossByGuildLevel(dal.guild.myGuildLevel);

/** Who is shown as the boss, and the row of its role. */
export function shownUnitOf(boss: tpl.KunLunTpl) {
  const npc = dal.tploader.npcInstance.getTpl(boss.showId());
  return { npc, role: dal.tploader.roleTpl.getRoleTpl(npc.roleId()) };
}
