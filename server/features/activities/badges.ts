import { elements } from '#config/elements';
import { Trigger } from '#content/ids';
import {
  EActivityType,
  EActRewardState,
  EBadgeActivityTaskType,
  EHeadResType,
  ErrorCode,
  EGuiGuFreelyGiftType as Gift,
  SystemFunctionIdDefine,
} from '#enums';
import { ActivityService } from '#protocol/activity';
import type { ValueInfo } from '#protocol/records';
import type { Feature } from '#server/frame/Feature';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { pay, reward, toThings } from '#server/owned/things';
import { countDeed } from '#server/rules/deeds';
import { loginAwardInfo, loginLine } from './parts/days';
import { Line } from './parts/Line';
import { hasPass } from './parts/purchases';
import { isTaskFinished } from './parts/tasks';
import { allowRun, type Run, runOfType, runState } from './runs';

const BADGES = EActivityType.SMELT_MEDAL;
const TRACK = EBadgeActivityTaskType.SMELT_MEDAL;

/** How often each row of the shop was exchanged. */
const exchanges = runState('shop', (): { [rowId: number]: number } => ({}));

const shopNum = (player: Player, run: Run) =>
  Object.entries(exchanges(player, run)).map(([id, times]) => ({ v1: Number(id), v2: times }));

export function badgeTrack(player: Player, run: Run): Line {
  const steps = player.server.content.guiGuFreelyTaskTpl.getTaskListForTypeActivityId(run.id, TRACK).map(row => ({
    id: row.taskId(),
    isDue: isTaskFinished(player, run, row),
    free: elements(row, 'rewards'),
    paid: elements(row, 'highRewards'),
  }));
  return new Line(player, run, 'track', steps, hasPass(player, run, Gift.BADGE_TRACK_PASS));
}

/** The track's messages only tell what is claimed: 1, or else 0. */
function blAward(player: Player, run: Run): ValueInfo[] {
  const mark = (state: EActRewardState) => Number(state === EActRewardState.CLAIMED);
  return badgeTrack(player, run).states.map(({ v1, v2, v3 }) => ({ v1, v2: mark(v2), v3: mark(v3) }));
}

function exchangeBadges(player: Player, run: Run, id: number, num: number): void {
  const row = player.server.content.activityBadgeShopTpl.getTpl(id);
  allow(row?.activityId() === run.id && num > 0, ErrorCode.ERROR_PARAMETER);
  const limit = Number(row.limit());
  const times = (exchanges(player, run)[id] ?? 0) + num;
  allow(!(limit > 0 && times > limit), ErrorCode.SOLD_OUT);
  exchanges(player, run)[id] = times;
  pay(player, toThings(elements(row, 'lostAward'), num));
  reward(player, toThings(elements(row, 'getAward'), num));
}

/** Tasks and login days pay badge points, which climb a track and are spent in a shop. */
export const badges: Feature = {
  activity: {
    type: BADGES,
    functionId: SystemFunctionIdDefine.SMELT_MEDAL,
    tasks: { track: TRACK },
    gifts: [Gift.BADGE_LOGIN_PASS, Gift.BADGE_TRACK_PASS, Gift.BADGE_GIFT],
    loginDays: { pass: Gift.BADGE_LOGIN_PASS },
    waitingPaid: (player, run) => badgeTrack(player, run).waitingPaid,
    record: (player, run) => ({
      blAward: blAward(player, run),
      blAwardPass: hasPass(player, run, Gift.BADGE_TRACK_PASS),
      shopNum: shopNum(player, run),
    }),
  },

  // The track counts what was gained in the run, so the shop does not lower it.
  onGain(player, things) {
    for (const { type, number } of things) {
      const run = type === EHeadResType.BADGE_POINTS ? runOfType(player, BADGES) : undefined;
      if (run) countDeed(player, Trigger.ACTIVITY_POINTS, number, run.id);
    }
  },

  serve(player) {
    const service = player.service(ActivityService);
    service.on('GetBadgeLoginAwardReq', ({ actId, ids }) => {
      const run = allowRun(player, actId, BADGES);
      loginLine(player, run).claim(ids);
      service.GetBadgeLoginAwardResp({ actId, info: loginAwardInfo(player, run) });
    });
    service.on('GetBaiLianBadgeAwardReq', ({ actId, ids }) => {
      const run = allowRun(player, actId, BADGES);
      badgeTrack(player, run).claim(ids);
      service.GetBaiLianBadgeAwardResp({ actId, blAward: blAward(player, run) });
    });
    service.on('BadgeShopExchangeReq', ({ actId, id, num }) => {
      const run = allowRun(player, actId, BADGES);
      exchangeBadges(player, run, id, num);
      service.BadgeShopExchangeResp({ actId, shopNum: shopNum(player, run) });
    });
  },
};
