import { ErrorCode } from '#enums';
import { FightService } from '#protocol/fight';
import { modes } from '#server/fights/modes';
import { leaveFight, takeReport, takeSkip } from '#server/fights/openFight';
import { listWaves, replay } from '#server/fights/records';
import { checkSavedTeams } from '#server/fights/teams';
import { fightClientData } from '#server/fights/workbench';
import type { Feature } from '#server/frame/Feature';
import { allow } from '#server/frame/Refusal';

/** The server computes the rounds itself. */
const dropFrame = () => {};

/** What all modes share once a fight has begun: report, skip, quit, and the records. */
export const fights: Feature = {
  serve(player) {
    const service = player.service(FightService);
    service.on('BattleRoundFrame', dropFrame);
    service.on('MultiBattleRoundFrame', dropFrame);
    service.on('FightEndRequest', report => takeReport(player, report));
    service.on('MultiFightEndRequest', ({ battleEnds }) => {
      allow(battleEnds.length === 1, ErrorCode.ERROR_PARAMETER);
      takeReport(player, battleEnds[0]);
    });
    service.on('SkipBattleRequest', request => takeSkip(player, request));
    service.on('QuitBattleRequest', () => {
      leaveFight(player);
      service.QuitBattleResponse();
    });
    service.on('FightRecordRequest', ({ fighttype, id }) => {
      service.FightRecordResp({ ...modes.get(fighttype)?.records?.(player, id), fighttype, id });
    });
    service.on('MultiBattleRecordReq', ({ fighttype, recordId }) => listWaves(player, fighttype, recordId));
    service.on('ClientDataBattleReq', ({ beginInfo }) => fightClientData(player, beginInfo));
    service.on('FightReplay', ({ fighttype, recordId }) => replay(player, fighttype, recordId));
  },
  onLogin: leaveFight,
  onLineUpSaved: checkSavedTeams,
};
