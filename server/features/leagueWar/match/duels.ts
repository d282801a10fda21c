import { FULL_HEALTH } from '#battle/rules/wounds';
import { inMilliseconds } from '#core/time/units';
import { EFightType, EFormationType, ErrorCode, LeagueHegemonyStageStatusType as Status } from '#enums';
import { savedLineUp } from '#server/features/roles/lineUps';
import { fightOut, keep, lineUp, type Side } from '#server/fights';
import { allow } from '#server/frame/Refusal';
import { isComputerRunId } from '#server/people/ids';
import { allowOrder, fall, station, strengthOf, vigourOf } from './armies';
import { fighterOf } from './messages';
import { writeReports } from './reports';
import type { Army } from './state';
import { lineToArmy, tellArmy, tellBuilding } from './tell';
import { isStanding, type War } from './War';

const KILL_SCORE = 20;
/** Between two computer-run armies, each counts for its strength times a throw in this range. */
const LUCK = [0.7, 1.3] as const;
/** Victories in a row that are told to everybody. */
const FAMOUS_RUN = 3;

interface Verdict {
  readonly isWin: boolean;
  readonly recordId: string;
}

export function challenge(war: War, attacker: Army, defender: Army): void {
  allowOrder(war, attacker);
  allow(defender.guildId !== attacker.guildId, ErrorCode.WAR_OWN_SIDE);
  allow(isStanding(defender) && defender.at === attacker.at, ErrorCode.WAR_NOT_THERE);
  allow(defender.fight === null, ErrorCode.WAR_ENEMY_BUSY);
  allow(attacker.energy >= war.rules.attackPlayerEnergy(), ErrorCode.WAR_NO_ENERGY);
  const battleEndTime = war.now + inMilliseconds(war.rules.attackPlayerTime());
  attacker.fight = { opponentId: defender.id, isAttacker: true };
  defender.fight = { opponentId: attacker.id, isAttacker: false };
  // The fight is the attacker's event.
  attacker.until = battleEndTime;
  defender.until = 0;
  for (const army of [attacker, defender]) {
    army.status = Status.BATTLE;
    lineToArmy(war, army)?.LeagueHegemonyStageAttackOther({ ...sidesOf(war, attacker, defender), battleEndTime });
    tellArmy(war, army);
  }
  tellBuilding(war, attacker.at);
}

const sidesOf = (war: War, attacker: Army, defender: Army) => ({
  attack: fighterOf(war, attacker),
  defensive: fighterOf(war, defender),
});

function decideByStrength(war: War, attacker: Army, defender: Army): Verdict {
  const dice = war.dice('duel', attacker.id);
  const [attack, defence] = [attacker, defender].map(army => strengthOf(war, army) * dice.between(...LUCK));
  return { isWin: attack > defence, recordId: '' };
}

/** Nothing for a player who has gone, or whose roles have. */
function teamOf(war: War, army: Army): Side | undefined {
  const player = war.server.player(army.id);
  if (!player || !savedLineUp(player, EFormationType.SLG).roleIds.some(id => id !== 0)) return undefined;
  const health = Math.round(FULL_HEALTH * vigourOf(war, army));
  const team = lineUp(player, EFormationType.SLG);
  return { ...team, slots: team.slots.map(fighter => fighter && { ...fighter, health }) };
}

function decideByFight(war: War, attacker: Army, defender: Army): Verdict {
  const [own, enemy] = [teamOf(war, attacker), teamOf(war, defender)];
  if (!own || !enemy) return { isWin: own !== undefined, recordId: '' };
  const outcome = fightOut(war.server, EFightType.SLG, [{ own, enemy }]);
  return { isWin: outcome.isWin, recordId: keep(war.server, outcome) };
}

function announce(war: War, attacker: Army, defender: Army, winner: Army): void {
  const isConcerned = ({ guildId }: Army) => guildId === attacker.guildId || guildId === defender.guildId;
  for (const hearer of war.match.watcherIds.flatMap(id => war.army(id) ?? [])) {
    if (winner.run < FAMOUS_RUN && !isConcerned(hearer)) continue;
    const result = { ...sidesOf(war, attacker, defender), winId: winner.id, num: winner.run };
    lineToArmy(war, hearer)?.LeagueHegemonyStageAttackOtherResult(result);
  }
}

/** Both fight with the energy that they brought; the winner pays for it afterwards. */
export function endDuel(war: War, attacker: Army, defender: Army): void {
  const decide = isComputerRunId(attacker.id) && isComputerRunId(defender.id) ? decideByStrength : decideByFight;
  const { isWin, recordId } = decide(war, attacker, defender);
  const [winner, loser] = isWin ? [attacker, defender] : [defender, attacker];
  writeReports(war, attacker, defender, winner, recordId);
  for (const army of [winner, loser]) army.energy = Math.max(0, army.energy - war.rules.attackPlayerEnergy());
  winner.run++;
  winner.deeds.kills++;
  winner.deeds.score += KILL_SCORE;
  station(war, winner);
  fall(war, loser);
  announce(war, attacker, defender, winner);
  tellArmy(war, winner);
  tellArmy(war, loser);
  tellBuilding(war, winner.at);
}
