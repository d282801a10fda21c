import { ActivityService } from '#protocol/activity';
import type { Player } from '#server/frame/Player';
import { loginAwardInfo, weekCardInfo } from './parts/days';
import { treasureOf } from './parts/passport';
import { purchases } from './parts/purchases';
import { taskInfos } from './parts/tasks';
import type { Run } from './runs';

/** Sends all that the player has in a run. */
export function pushActivity(player: Player, run: Run): void {
  const { kind } = run;
  player.service(ActivityService).GetActDataResp({
    actId: run.id,
    activityBaseInfo: run,
    gift: purchases(player, run),
    taskList: taskInfos(player, run),
    loginAwardInfo: kind.loginDays && loginAwardInfo(player, run),
    wkcardInfo: kind.weekCard && weekCardInfo(player, run),
    treasure: kind.passport && treasureOf(player, run),
    ...kind.record?.(player, run),
  });
}
