import { EFightType } from '#enums';
import type { FightHurtInfo } from '#protocol/fight';
import { BattleConfig } from '../sim/BattleConfig';
import type { BeginRecord } from '../sim/BeginRecord';

/** Whether a lost wave ends the battle. In all other modes every wave is fought, whoever wins it. */
export const endsAtLostWave = (fightType: EFightType): boolean =>
  fightType === EFightType.PVE || fightType === EFightType.TYPE_RES_FIGHT;

/** A wave without one is won without a fight. */
export const hasLivingEnemy = ({ rolelist }: BeginRecord): boolean =>
  rolelist.some(({ posindex, maxhp }) => maxhp > 0 && !BattleConfig.isSelfGrid(posindex));

export interface WaveEnd {
  readonly isWin: boolean;
  readonly hurtInfo: readonly Pick<FightHurtInfo, 'posindex' | 'alive' | 'attack'>[];
}

/** Whether the attacker has won a whole battle, given the waves that were fought. */
export function hasWonBattle(fightType: EFightType, waves: readonly WaveEnd[]): boolean {
  const lost = waves.filter(({ isWin }) => !isWin).length;
  const won = waves.length - lost;
  if (fightType === EFightType.HONOR) return won === lost ? winsTie(waves) : won > lost;
  if (fightType === EFightType.TYPE_LEGEND_ARENA || fightType === EFightType.WAN_XIAN_ZHENG_DAO) return won > lost;
  return won > 0 && lost === 0;
}

/** More survivors win, then more damage. */
function winsTie(waves: readonly WaveEnd[]): boolean {
  let [survivors, damage] = [0, 0];
  for (const { posindex, alive, attack } of waves.flatMap(({ hurtInfo }) => hurtInfo)) {
    if (!BattleConfig.isRoleGrid(posindex)) continue;
    const sign = BattleConfig.isSelfGrid(posindex) ? 1 : -1;
    if (alive) survivors += sign;
    damage += sign * attack;
  }
  return (survivors || damage) > 0;
}
