/*
 * Picks the sentence for a capture notice: first by whether the building had a holder before, then
 * by which side took it, then by whether the player did it.
 */
import { dal } from '#core/dal';
import { LocaleFormat } from '#core/text/Locale';
import type { LeagueHegemonyStageBuildNotice } from '#protocol/leagueHegemonyStage';
import { isSelf } from '#ui/people/isSelf';
import { isOwnSide } from '../match/ownSide';

/** What the own side has taken or lost, as a rich text. */
export function captureText(notice: LeagueHegemonyStageBuildNotice): string {
  const { pointId, playerId, leagueId, serverId, name, oldLeagueId, oldName } = notice;
  const building = dal.league.buildings.allBuildingDatas.get(pointId)?.buildingName ?? '';
  // League 0 as the former holder means there is no loser to name, so the building is enough.
  if (oldLeagueId === 0) return LocaleFormat(isSelf(playerId) ? 'slg.jiebao.self' : 'slg.jiebao.other', building);
  if (!isOwnSide(leagueId)) return LocaleFormat('slg.bazhan.yoo', building, serverId, name);
  // The notice's own server is the taker's; the loser's has to be looked up by league.
  const oldServerId = dal.league.buildings.getLeaguesDataInfo(oldLeagueId)?.serverId ?? '';
  return LocaleFormat(isSelf(playerId) ? 'slg.bazhan.you' : 'slg.bazhan.other', oldServerId, oldName, building);
}
