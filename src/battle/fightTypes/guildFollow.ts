import { dal } from '#core/dal';
import { EFormationType } from '#enums';
import type { PlayerFormation } from '#protocol/general';
import type { BattleCreateInfo } from '../setup/BattleCreateInfo';
import type { FightType } from '../setup/FightType';

/** `enemies` is the line-up of the challenged player or, if he follows somebody, of that player. */
export function setBattleConfigGuildFight(
  setUp: BattleCreateInfo,
  { playerId }: { readonly playerId: number },
  enemies: { formations: readonly PlayerFormation[] },
): void {
  setUp.formationTypeList = [EFormationType.MAIN];
  setUp.setBattleBgConfig();
  setUp.setFormationByMsg(enemies, setUp.formationTypeList);
  setUp.battleParam = { playerId };
}

export const guildFollow: FightType = {
  start: ({ battleParam }) => dal.guild.guildFollowerChallengeReq(battleParam?.playerId ?? 0),
  refresh: () => dal.guild.getGuildFollowersFightersReq(),
};
