import { EBattleWinType } from '../sim/BattleInterface';
import type { BattleTables } from '../sim/BattleTables';
import type { BeginRecord } from '../sim/BeginRecord';
import { TwisterUtils } from '../sim/TwisterUtils';
import { prepareWave } from '../simulate';

/**
 * Plays a wave like a restless player on a slow phone: casts come at any moment, also from within the simulation's
 * events, auto goes on and off, and answers are late. It stops at the end, or when the turn `untilTurn` has begun.
 */
export function playByHand(
  begin: BeginRecord,
  tables: BattleTables,
  seed: number,
  untilTurn = Number.POSITIVE_INFINITY,
) {
  const random = new TwisterUtils(seed);
  const happens = (chance: number) => random.getRandom() < chance;
  let isAuto = happens(0.5);
  const prepared = prepareWave(begin, tables, { isAuto: () => isAuto, castsJointSpells: () => false });
  const { battleLogic: logic, hub, driver, wave, info } = prepared;

  function act(): void {
    if (happens(0.02)) isAuto = !isAuto;
    for (const fighter of logic.creatures)
      if (logic.canRequest(fighter) && happens(0.1)) logic.usePowerSpell(fighter.grid);
    for (const [grid, fighter] of hub.combinationVirtualHumanMap)
      if (logic.canRequest(fighter) && happens(0.3)) logic.useCombinationSKill(grid);
  }

  const { syncCreatureEvent, turnBeginEvent, buffUpdateEvent, actionBroadcastEvent, virtualHumanUpdateEvent } = hub;
  for (const event of [
    syncCreatureEvent,
    turnBeginEvent,
    buffUpdateEvent,
    actionBroadcastEvent,
    virtualHumanUpdateEvent,
  ])
    event.attach(act);
  let isWin = false;
  hub.settleEvent.attach(({ winType }) => {
    isWin = winType === EBattleWinType.WIN;
  });
  while (!logic.isEnded && logic.turnNum < untilTurn) {
    logic.tick();
    act();
    if (happens(0.6)) driver.answer();
  }

  const fighters = logic.creatures.map(({ grid, property }) => ({ grid, hp: property.hp, anger: property.mp }));
  wave.inputs = logic.inputs;
  wave.setEndRequest(isWin, fighters, info.killInfoMap.values());
  return { report: wave.endRequest, steps: logic.steps };
}
