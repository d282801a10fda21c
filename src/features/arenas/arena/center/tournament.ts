import { dal } from '#core/dal';
import { timestampMs } from '#core/time/serverTime';
import { EWindowType } from '#enums';
import type { FightCenterInfo } from '#protocol/arena';
import { openAfter } from '#ui/kit/nav';
import { openDoor, tellUnderRepair } from '#ui/kit/nav/openDoor';

// What the tournament's card does otherwise than the rest.

const SEASON_OVER = 7;
const GROUP_STAGE = 1;
const CHAMPION_MATCH = 3;

export const isSeasonOver = (info: FightCenterInfo | undefined): boolean =>
  (info?.godFightInfoV1?.progress ?? 0) >= SEASON_OVER;

/** Between two seasons it speaks of the next one. */
export function descriptionKey(info: FightCenterInfo | undefined): string {
  const isNextAhead = isSeasonOver(info) && (info?.startTime ?? 0) > timestampMs();
  const season = (dal.godFight.godFightInfo?.seasonId ?? 0) + Number(isNextAhead);
  if (season <= 1) return 'godfight_detail';
  return season === 2 ? 'godfight_detail2' : 'godfight_detail1';
}

/** The player's group of the running stage; from the champions' stage on, that of the first. */
function ownTournamentGroup() {
  const { godFight } = dal;
  const step = godFight.getCurrentSeasonStep(false);
  return godFight.getMySesonInfo(step < CHAMPION_MATCH ? step : GROUP_STAGE);
}

export function openTournament(): void {
  const group = ownTournamentGroup();
  const open = () => openDoor(EWindowType.GODFIGHT_MAIN);
  if (!group) {
    open();
    return;
  }
  const ask = () => dal.godFight.onApplyGodFightGroupInfo(group.groupId, group.crossId, group.type);
  openAfter(ask, dal.godFight.evtGodFightGroupUpdate, () => true, open);
}

export function openSeasonRewards(): void {
  const { godFight } = dal;
  if (!godFight.godFightInfo) {
    tellUnderRepair();
    return;
  }
  const zone = godFight.godFightInfo.myInfo[0]?.crossId ?? 0;
  openAfter(
    () => godFight.onApplyFightCrossServerRankInfo(zone),
    godFight.evtGodFightCrossRankUpdate,
    () => true,
    () => openDoor(EWindowType.GODFIGHT_SEASON_REWARD),
  );
}
