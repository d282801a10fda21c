import { dal } from '#core/dal';
import { EWindowType } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { traveller } from '#server/progress/Progress';
import { WindowKit } from '#ui/kit/WindowKit';
import { StageUsersEnum } from '../StageMap';

const users = () => dal.stageMap.getStageUsersDataMap(StageUsersEnum.ALL) ?? [];

const openUsers = () => WindowKit.instance.OpenWindow(EWindowType.STAGE_USERS, users()[0].stageId);

function compare(): void {
  dal.general.evtGetPlayerMsgSuccess.once(() => WindowKit.instance.OpenWindow(EWindowType.STAGE_USERS_POP, true), {});
  dal.general.getPlayerRequest(users()[0].playerId, 0);
}

export const exhibits: Exhibits = {
  STAGE_USERS: { as: traveller, open: openUsers },
  STAGE_USERS_POP: { open: openUsers, taps: ['Users 0'] },
  RivalsCompared: { as: traveller, open: compare },
};
