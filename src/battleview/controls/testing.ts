import type { BattleCreateInfo } from '#battle/setup/BattleCreateInfo';
import type { BeginRecord } from '#battle/sim/BeginRecord';
import { BattleMaxAnger } from '#battle/sim/battleRules';
import { randomFight } from '#content/battle/randomFight';
import { dal } from '#core/dal';
import { EFightType } from '#enums';
import { savePace } from './speed';

const ANGERS = [BattleMaxAnger, 40, BattleMaxAnger, 0, 75, 20];

/** Six against six, with two own fighters and the own joint spell ready to cast. */
export function readyFight(): BeginRecord {
  const begin = randomFight(3);
  const [ownSpell, enemySpell] = begin.otherRolelist;
  return {
    ...begin,
    rolelist: begin.rolelist.map(fighter => ({ ...fighter, anger: ANGERS[fighter.posindex] ?? 0 })),
    otherRolelist: [{ ...ownSpell, anger: BattleMaxAnger }, enemySpell],
  };
}

/** Plays a made-up wave with auto off. The server knows nothing of the fight. */
export function playReadyFight(fightType = EFightType.NODE, rules: Partial<BattleCreateInfo> = {}): void {
  savePace({ isAuto: false });
  dal.battle.openBattle(fightType, setUp => Object.assign(setUp, rules).setBattleBgConfig(), true);
  dal.battle.playLocalFight({ ...readyFight(), fighttype: fightType });
}
