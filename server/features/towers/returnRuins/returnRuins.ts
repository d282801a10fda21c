import { EFormationType, EFunctionOpenId } from '#enums';
import { ReturnRuinsService } from '#protocol/returnRuins';
import { at } from '#server/calendar/moments';
import type { Feature } from '#server/frame/Feature';
import type { Player } from '#server/frame/Player';
import { playerState } from '#server/frame/state';
import { ownedRoles } from '#server/owned/roles';
import { whileOpen } from '#server/rules/opening';
import { takeBuff } from '../run';
import { depths } from './depths';
import { claimClears, mailClears, sweep } from './prizes';
import { buyGood } from './shop';
import { descent, leftToday, newDescent, playInfoOf, pushRuins, seasons } from './state';
import { fightWave, resetStage } from './waves';

/** Tells whether roles have come or gone, and not only grown. */
const knownRoster = playerState('returnRuinsRoster', () => ({ count: 0, lastId: 0 }));

function followRoster(player: Player): void {
  if (player.isComputerRun) return;
  const roles = ownedRoles(player);
  const now = { count: roles.length, lastId: roles.at(-1)?.instanceId ?? 0 };
  const known = knownRoster(player);
  if (known.count === now.count && known.lastId === now.lastId) return;
  Object.assign(known, now);
  if (player.isHere) pushRuins(player);
}

function endSeason(player: Player): void {
  mailClears(player);
  Object.assign(descent(player), newDescent());
  player.service(ReturnRuinsService).ReturnRuinsRestNotice();
}

/** Stages of waves, fought in a row with the wounds of the last. */
export const returnRuins: Feature = {
  serve(player) {
    const service = player.service(ReturnRuinsService);
    const push = () => pushRuins(player);

    whileOpen(player, EFunctionOpenId.RETURN_RUINS, ReturnRuinsService)
      .on('ReturnRuinsStartFight', ({ skip }) => {
        fightWave(player, skip);
        service.ReturnRuinsStartFightResult();
      })
      .on('ReturnRuinsSelect', ({ id }) => {
        takeBuff(descent(player).run, id);
        service.ReturnRuinsSelectResult({ update: { buffIds: descent(player).run.buffIds } });
        push();
      })
      .on('ReturnRuinsRest', () => {
        resetStage(player);
        service.ReturnRuinsRestResult({ update: { restNum: leftToday(player).resets } });
        push();
      })
      .on('ReturnRuinsSweep', () => {
        service.ReturnRuinsSweepResult(sweep(player));
        push();
      })
      .on('ReturnRuinsBuyGood', ({ id, num }) => {
        service.ReturnRuinsBuyGoodResult({ id, good: buyGood(player, id, num) });
        push();
      })
      .on('ReturnRuinsGetFirstReward', ({ stageIds }) => {
        service.ReturnRuinsGetFirstRewardResult({ stageIds: claimClears(player, stageIds) });
        push();
      });

    return push;
  },
  onRolesChanged: followRoster,
  onLineUpSaved(player, { type }) {
    if (type === EFormationType.RETURN_RUINS)
      player.service(ReturnRuinsService).ReturnRuinsStagePlayInfo(playInfoOf(player));
  },
  realmMoments: () => [at(seasons.ends, realm => depths.empty(realm))],
  playerMoments: () => [at(seasons.ends, endSeason)],
  rankLists: [depths],
};
