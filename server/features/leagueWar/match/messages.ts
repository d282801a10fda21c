import { inSeconds, SECOND } from '#core/time/units';
import { LeagueHegemonyStageStatusType as Status } from '#enums';
import type * as Stage from '#protocol/leagueHegemonyStage';
import type { Draft } from '#protocol/wire';
import { field } from './field';
import type { Army } from './state';
import type { War } from './War';

const NOWHERE = { x: 0, y: 0 };

const cellOf = (siteId: number) => field().find(siteId)?.cell ?? NOWHERE;

const headOf = ({ id, card }: Army) => ({ playerId: id, iconId: card.useIcon, frameId: card.useFrame });

/** It fits every record of a player that the war's messages have. */
export function fighterOf(war: War, army: Army) {
  const { guildId, serverId, name } = war.partyOf(army);
  return { ...army.card, serverId, leagueId: guildId, leagueName: name };
}

export function armyInfo(war: War, army: Army): Draft<Stage.LeagueStagePlayer> {
  const isTimed = army.status === Status.MOVING || army.status === Status.REBIRTH_ING;
  return {
    player: fighterOf(war, army),
    leagueId: army.guildId,
    name: war.partyOf(army).name,
    status: army.status,
    currentPoint: cellOf(army.at),
    targetPointId: cellOf(army.target),
    startTime: army.setOutTime,
    endTime: isTimed ? army.until : 0,
    fastMove: army.hasteTime > 0,
    energy: army.energy,
    rebirthCount: army.rebirths,
    autoAttack: army.isAuto,
  };
}

/** Of an army that stands: a march to where it is, which has ended. */
export const marchInfo = (army: Army): Draft<Stage.LeagueStageMove> => ({
  simplePlayer: headOf(army),
  leagueId: army.guildId,
  currentPoint: cellOf(army.at),
  targetPoint: cellOf(army.target || army.at),
  startTime: army.setOutTime,
  endTime: army.target === 0 ? 0 : army.until,
  fastMove: army.hasteTime > 0,
});

export function buildingInfo(war: War, pointId: number): Draft<Stage.LeagueStageBuild> {
  const { guildId, hp } = war.building(pointId);
  const armies = war.standingAt(pointId);
  const battleIng = armies.some(({ fight }) => fight !== null);
  return { pointId, leagueId: guildId, hp, battleIng, simpleMsg: armies.map(headOf) };
}

function fightInfo(war: War, attacker: Army): Draft<Stage.LeagueStageBattle> {
  const defender = war.army(attacker.fight?.opponentId ?? 0);
  return {
    attack: fighterOf(war, attacker),
    defensive: defender && fighterOf(war, defender),
    isAttackBuild: !defender,
    battleEndTime: attacker.until,
  };
}

export function buildingDetail(war: War, pointId: number): Draft<Stage.LeagueHegemonyStagePointDetail> {
  const { guildId, hp } = war.building(pointId);
  const armies = war.standingAt(pointId);
  return {
    pointId,
    hp,
    leagueId: guildId,
    attackLink: armies.filter(army => army.guildId !== guildId).map(army => armyInfo(war, army)),
    defensiveLink: war.defendersOf(pointId).map(army => armyInfo(war, army)),
    battleLink: armies.filter(({ fight }) => fight?.isAttacker).map(army => fightInfo(war, army)),
    moveLink: war.match.armies.filter(({ target }) => target === pointId).map(marchInfo),
  };
}

/** A second that has begun is told as a whole one. */
const PART_OF_SECOND = SECOND - 1;

export const timesOf = ({ now, match, safeEndTime, endTime }: War) => ({
  gameStartTime: inSeconds(Math.max(0, match.startTime - now) + PART_OF_SECOND),
  safeEndTime: now < safeEndTime ? safeEndTime : 0,
  gameEndTime: endTime,
});

export const standingsOf = (war: War) => ({
  failLeagues: war.match.parties.filter(({ outTime }) => outTime > 0).map(({ guildId }) => guildId),
  rankMsg: war.rankedParties.map((party, index) => ({ ...party, rank: index + 1, score: war.scoreOf(party) })),
});

export function stageInfo(war: War, own: Army): Draft<Stage.LeagueHegemonyStageInfo> {
  const { id, armies, parties } = war.match;
  return {
    ...timesOf(war),
    ...standingsOf(war),
    matchId: id,
    energy: own.energy,
    rebirthCount: own.rebirths,
    formation: own.status !== Status.WATCH,
    players: armies.map(army => armyInfo(war, army)),
    builds: field().sites.map(site => buildingInfo(war, site.id)),
    leagues: parties.filter(({ outTime }) => outTime === 0).map(party => ({ ...party, leagueId: party.guildId })),
  };
}

/** Who has not scored has no place among the players. */
export function settlementOf(war: War, army: Army): Draft<Stage.LeagueStageSettleRow>[] {
  const party = war.partyOf(army);
  const { kills, captures, score } = army.deeds;
  const place = [
    { title: 'slg.settle.rank', val: war.rankedArmies.indexOf(army) + 1 },
    { title: 'slg.settle.score', val: score },
  ];
  return [
    { title: 'slg.settle.leagueRank', val: war.rankedParties.indexOf(party) + 1 },
    { title: 'slg.settle.leagueScore', val: war.scoreOf(party) },
    ...(score > 0 ? place : []),
    { title: 'slg.settle.kills', val: kills },
    { title: 'slg.settle.captures', val: captures },
  ];
}
