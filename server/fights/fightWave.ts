import { emptyRounds } from '#battle/flow/RecordedRounds';
import { hasLivingEnemy } from '#battle/rules/waves';
import type { BeginRecord } from '#battle/sim/BeginRecord';
import { type SimulatedFight, simulateLogged } from '#battle/simulate';
import type { Content } from '../frame/Content';
import type { PlannedWave } from './Plan';

const ON_AUTO = { inputs: [], steps: 0 };

/** The outcome of a wave that is won without a fight: everybody stands as at the beginning. */
export const unfought = ({ fighttype, rolelist }: BeginRecord): SimulatedFight => ({
  fighttype,
  isWin: true,
  turnNum: 0,
  round: emptyRounds(),
  inputs: [],
  killInfo: [],
  livelist: rolelist.map(({ posindex, maxhp: currhp, anger }) => ({ posindex, currhp, anger })),
  hurtInfo: rolelist.map(({ posindex, typeid, roleId, level, quality }) => {
    return { posindex, typeid, roleId, level, quality, alive: true, attack: 0, blood: 0, cure: 0 };
  }),
});

export function fightWave({ battleTables }: Content, { begin, log = ON_AUTO, isGiven }: PlannedWave): SimulatedFight {
  return isGiven || !hasLivingEnemy(begin) ? unfought(begin) : simulateLogged(begin, battleTables, log);
}
