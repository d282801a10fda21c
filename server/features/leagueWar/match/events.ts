import { LeagueHegemonyStageStatusType as Status } from '#enums';
import { isComputerRunId } from '#server/people/ids';
import { awaitOrders, revive, takeTheField } from './armies';
import { endDuel } from './duels';
import { arrive } from './marches';
import { timesOf } from './messages';
import type { Army } from './state';
import { endStrike, strike, whyNoStrike } from './strikes';
import { makeMove } from './tactics';
import { linesToAll } from './tell';
import type { War } from './War';

const turningPoints = (war: War) => [war.match.startTime, war.safeEndTime, war.endTime];

export function nextEventTime(war: War): number {
  const turningPoint = turningPoints(war).find(time => time > war.now) ?? Infinity;
  return war.match.armies.reduce((first, { until }) => (until > 0 ? Math.min(first, until) : first), turningPoint);
}

function endFight(war: War, attacker: Army): void {
  const defender = war.army(attacker.fight?.opponentId ?? 0);
  if (defender) endDuel(war, attacker, defender);
  else endStrike(war, attacker);
}

function actByItself(war: War, army: Army): void {
  if (isComputerRunId(army.id)) makeMove(war, army);
  else if (army.isAuto && !whyNoStrike(war, army)) strike(war, army);
  else awaitOrders(war, army);
}

/** What happens when an army's time has come. */
const events: Partial<Record<Status, (war: War, army: Army) => void>> = {
  [Status.WATCH]: takeTheField,
  [Status.GARRISONING]: actByItself,
  [Status.MOVING]: arrive,
  [Status.BATTLE]: endFight,
  [Status.REBIRTH_ING]: revive,
};

/** Plays all that happens up to a time, in order, and nothing once the match is decided. */
export function playUntil(war: War, time: number): void {
  const { match } = war;
  while (!war.isDecided && war.now < time) {
    match.reached = Math.min(time, nextEventTime(war));
    if (war.now === match.startTime || war.now === war.safeEndTime) {
      for (const line of linesToAll(war)) line.LeagueHegemonyStageTimeNotice(timesOf(war));
    }
    for (const army of match.armies) {
      if (army.until > 0 && army.until <= war.now) events[army.status]?.(war, army);
    }
  }
}
