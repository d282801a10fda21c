import { dropRecord } from '#server/fights';
import { fighterOf } from './messages';
import { type Army, matchPath } from './state';
import type { War } from './War';

/** An army's list holds its latest fights. */
const MOST_REPORTS = 30;

interface Report {
  readonly opponentId: number;
  readonly isAttack: boolean;
  readonly win: boolean;
  readonly challengeTime: number;
  readonly pointId: number;
  /** Empty if strength alone has decided the fight. */
  readonly recordId: string;
}

const pathOf = (war: War) => `${matchPath(war.match.id)}/reports`;

const reportsOf = (war: War, army: Army) => war.server.store.borrow<Report[]>(`${pathOf(war)}/${army.id}`, () => []);

const recordIdsOf = (war: War) => war.server.store.borrow<string[]>(`${pathOf(war)}/records`, () => []);

export function writeReports(war: War, attacker: Army, defender: Army, winner: Army, recordId: string): void {
  const write = (army: Army, opponent: Army) => {
    const reports = reportsOf(war, army);
    const sides = { opponentId: opponent.id, isAttack: army === attacker, win: army === winner };
    reports.push({ ...sides, challengeTime: war.now, pointId: army.at, recordId });
    if (reports.length > MOST_REPORTS) reports.shift();
  };
  write(attacker, defender);
  write(defender, attacker);
  if (recordId) recordIdsOf(war).push(recordId);
}

/** The own guild's armies, the asker's first. */
export function reportList(war: War, own: Army) {
  const fellows = war.rankedArmies.filter(army => army.guildId === own.guildId && army !== own);
  return [own, ...fellows].map(army => ({
    players: fighterOf(war, army),
    killCount: army.deeds.kills,
    attackBuildCount: army.deeds.strikes,
  }));
}

export const reportDetail = (war: War, army: Army) => ({
  player: fighterOf(war, army),
  reports: reportsOf(war, army).map(report => ({ ...report, player: fighterOf(war, war.army(report.opponentId)!) })),
});

/** They are read on the map only, so they go with it. */
export function dropReports(war: War): void {
  for (const recordId of recordIdsOf(war)) dropRecord(war.server, recordId);
  war.server.store.delete(pathOf(war));
}
