import type { tpl } from '#config/schema';
import { Trigger } from '#content/ids';
import { decide, isMet, isTextMet, kindHasMessage } from '#core/opening/rules';
import type { Standing } from '#core/opening/Standing';
import { ErrorCode } from '#enums';
import { LAYERS } from '#features/towers/endlessTower/rules';
import type { Player } from '../frame/Player';
import { allow } from '../frame/Refusal';
import type { ServerEnd } from '../frame/serverEnd';
import { record, registDay } from '../owned/record';
import { openTime } from '../realms';

/** How far the player has come, as the features report it. What none of them reports counts as not begun. */
function standingOf(player: Player): Standing {
  const { server, realm } = player;
  const own: Standing = {
    now: () => server.now(),
    openTime: () => openTime(server, realm),
    level: () => record(player).level,
    registDay: () => registDay(player),
    stageId: () => 0,
    vipLevel: () => 0,
    guildLevel: () => undefined,
    climbedLayer: () => 0,
    tower: () => undefined,
    rechargeMax: () => 0,
    rolesOfQuality: () => 0,
    holdsCard: () => false,
    hasPassedMiniGame: () => false,
  };
  return Object.assign(own, ...server.features.map(feature => feature.standing?.(player)));
}

const conditionOf = (row: tpl.FunctionOpenConditionInfo) => ({
  type: row.type(),
  value: row.value(),
  value2: row.value2(),
});

/** Whether a function is open for the player, by the conditions that the client tests. */
export function isOpen(player: Player, functionId: number, standing = standingOf(player)): boolean {
  const { content, switches } = player.server;
  if (switches.functions.get(functionId) === false) return false;
  const { condition1, condition2 } = content.functionOpenTpl.getOpenCondition(functionId);
  const [all, any] = [condition1, condition2].map(conditions =>
    (conditions ?? []).map(one => ({ type: one.type(), isOpen: isMet(conditionOf(one), standing, content) })),
  );
  return decide(all, any, one => kindHasMessage(one.type, one.isOpen))?.isOpen ?? true;
}

/** Returns how the tower stood one layer ago. A new level of it begins without cleared layers. */
function towerBefore(now: Standing): ReturnType<Standing['tower']> {
  const tower = now.tower();
  if (!tower) return undefined;
  const { level, layers } = tower;
  return layers > 0 ? { level, layers: layers - 1 } : { level: level - 1, layers: LAYERS - 1 };
}

/** The deeds that can open functions, and for each of them how the player stood before it. */
const openers = new Map<number, (now: Standing) => Partial<Standing>>([
  [Trigger.STAGE, now => ({ stageId: () => now.stageId() - 1 })],
  [Trigger.CLIMB_LAYERS, now => ({ climbedLayer: () => now.climbedLayer() - 1 })],
  [Trigger.TOWER_LAYERS, now => ({ tower: () => towerBefore(now) })],
]);

/** Whether a deed can open functions. Features ask this in `onDeed` if something begins or is announced as they open. */
export const mayOpen = (trigger: number): boolean => openers.has(trigger);

/** In `onDeed`: whether it was this deed that has opened the function. */
export function hasJustOpened(player: Player, functionId: number, trigger: number): boolean {
  const before = openers.get(trigger);
  if (!before) return false;
  const standing = standingOf(player);
  return isOpen(player, functionId, standing) && !isOpen(player, functionId, { ...standing, ...before(standing) });
}

/** Whether the conditions in a row's text hold: "1_25&3_10". */
export const meets = (player: Player, conditions: string): boolean =>
  isTextMet(conditions, standingOf(player), player.server.content);

export const meetsCondition = (player: Player, condition: tpl.FunctionOpenConditionInfo): boolean =>
  isMet(conditionOf(condition), standingOf(player), player.server.content);

export const allowOpen = (player: Player, functionId: number): void =>
  allow(isOpen(player, functionId), ErrorCode.FUNCTION_NOT_OPEN);

interface Hearing {
  on(name: string, answer: (request: unknown) => void): unknown;
}

/** Hears the requests that change something, and refuses them while the function is closed. */
export function whileOpen<Service extends object>(player: Player, functionId: number, of: Service) {
  const service = player.service(of) as Hearing;
  const guarded: Hearing = {
    on(name, answer) {
      service.on(name, request => {
        allowOpen(player, functionId);
        answer(request);
      });
      return guarded;
    },
  };
  return guarded as unknown as Pick<ServerEnd<Service>, 'on' & keyof ServerEnd<Service>>;
}
