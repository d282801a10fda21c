import { expect, test } from 'vitest';
import { stageWaves } from '#battle/rules/enemies';
import { mountains } from '#battle/rules/mountains';
import { elements } from '#config/elements';
import { stageId } from '#content/ids';
import { levelAt, qualityAt } from '#content/stage/pace';
import { series } from '#content/write';
import { ECampType, EClimbType, EFightType, EOutlineType } from '#enums';
import { fightOut, npcs, powerOfSide, type Side, sideOf } from '#server/fights';
import { startEngine } from '#testing';
import { joinServer } from '#testing/joinServer';
import { makeFighter } from '../features/roles/fighter';
import type { GameServer } from '../frame/GameServer';
import { type Candidate, castOf } from '../people/Candidate';
import { populationOf } from '../people/Population';

const { DEFENSE, ATTACK } = EOutlineType;

/**
 * Line-ups of one school, or of all: five for each stage, with its levels, qualities and equipment, also beyond the
 * last stage.
 */
function teamsOf(server: GameServer, camp: ECampType): Side[] {
  const { content } = server;
  const population = populationOf({ server, realm: server.realms[0] });
  const people = castOf(content).filter(one => camp === ECampType.NONE || one.camp === camp);
  const raise = (role: Candidate, stage: number) => {
    const quality = Math.max(role.firstQuality, Math.min(qualityAt(stage), role.lastQuality));
    const grown = { id: role.id, level: levelAt(stage), quality, instanceId: role.id };
    return makeFighter(content, grown, [population.outfit(role.outline, stage)]);
  };
  return series(0, 4, first => {
    const turned = [...new Set(people.map((_, i) => people[(3 * i + first) % people.length]))];
    const front = turned.filter(({ outline }) => outline === DEFENSE || outline === ATTACK).slice(0, 3);
    const six = [...front, ...turned.filter(one => !front.includes(one)).slice(0, 3)];
    return series(10, 260, stage => sideOf(six.map(role => raise(role, stage))));
  }).flat();
}

interface Named {
  readonly name: string;
  readonly npcIds: readonly number[];
  readonly power: number;
}

const bossesOf = ({ content }: GameServer, type: EClimbType): Named[] =>
  series(5, 13, i => content.climbTpl.getTpl(type, 5 * i)!).map(row => ({
    name: `layer ${row.layer()}`,
    npcIds: elements(row, 'npc'),
    power: row.recommendPower(),
  }));

const wavesAt = ({ content }: GameServer, id: number): Named[] =>
  stageWaves(content.stageDataTpl.getStageDataTpl(id)!).map((wave, i) => ({ name: `wave ${i + 1}`, ...wave }));

test.each([
  ['the mountain of the warriors', mountains[EClimbType.WARRIOR][1], bossesOf, EClimbType.WARRIOR],
  ['the mountain of the monks', mountains[EClimbType.ZEN][1], bossesOf, EClimbType.ZEN],
  ['the mountain of the Taoists', mountains[EClimbType.TAOISM][1], bossesOf, EClimbType.TAOISM],
  ['the mountain of the scholars', mountains[EClimbType.CONFUCIANIST][1], bossesOf, EClimbType.CONFUCIANIST],
  ['8-10', ECampType.NONE, wavesAt, stageId(8, 10)],
  ['10-10', ECampType.NONE, wavesAt, stageId(10, 10)],
])('a fifth more power than %s names mostly wins', (_, camp, fights, key) => {
  startEngine();
  const server = joinServer();
  const teams = teamsOf(server, camp);
  const odds = fights(server, key).map(({ name, npcIds, power }) => {
    const enemy = npcs(server.content, npcIds);
    const fit = teams.filter(team => Math.abs(powerOfSide(team) / (1.2 * power) - 1) < 0.03);
    const won = fit.filter(
      (own, seed) => server.run(() => fightOut(server, EFightType.CLIMB, [{ own, enemy }], { seed })).isWin,
    );
    return { name, power, won: won.length, fit: fit.length };
  });
  expect(odds.filter(({ won, fit }) => won * 2 <= fit)).toEqual([]);
});
