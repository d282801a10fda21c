import type { tpl } from '#config/schema';
import { DAY } from '#core/time/units';

/** The tabs of the window. */
export enum GiftTab {
  DAILY = 1,
  INTEGRAL = 2,
  RISES = 3,
  RECRUITS = 4,
  RAFFLE = 5,
  SPECIAL = 6,
  SPENDING = 7,
}

/** The rows of "limitTaskOpen" that have a list of their own. The raffle's is found by its type. */
export const TaskLine = { RISES: 1, RECRUITS: 2, SPENDING: 38 } as const;

/** The limited tasks that bring a ticket of the raffle each day. */
export const TicketTask = { CAME: 137, BOUGHT: 138 } as const;

/** The `type` of a row of "dailyGift". */
export const DailyKind = { GIFT: 1, SPECIAL: 3, DEAL: 4, SUPER_DEAL: 5 } as const;

export const DEAL_KINDS: readonly number[] = [DailyKind.DEAL, DailyKind.SUPER_DEAL];

/** The constant that says what a payment must reach to count for the integral gift. */
export const INTEGRAL_PRICE = 'integral.gift.pay.times.price';

export const isPaid = (gift: tpl.DailyGiftTpl): boolean => gift.rechargeId() > 0;

export const isSoldOut = (gift: tpl.DailyGiftTpl, bought: number): boolean =>
  gift.limit() >= 0 && bought >= gift.limit();

/** The day of the integral gift's period, which has one day for each row. */
export const integralDay = (rows: number, endTime: number, now: number): number =>
  rows - Math.floor((endTime - now) / DAY);

/** What a task of the rises asks for. */
export interface RiseGoal {
  /** 0 takes any role of the genius or above. */
  readonly roleId: number;
  readonly genius: number;
  readonly quality: number;
  readonly count: string;
}

export function riseGoalOf(task: tpl.LimitTaskTpl): RiseGoal | undefined {
  const [roleId, genius, quality, count] = (task.condition() ?? '').split('_');
  if (count === undefined) return undefined;
  return { roleId: Number(roleId), genius: Number(genius), quality: Number(quality), count };
}
