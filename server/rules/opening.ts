import type { tpl } from '#config/schema';
import { decide, hasWord, isMet, isTextMet } from '#core/opening/rules';
import type { Standing } from '#core/opening/Standing';
import { ErrorCode } from '#enums';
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
  return decide(all, any, one => hasWord(one.type, one.isOpen))?.isOpen ?? true;
}

/** On the deed `Trigger.STAGE`: whether it was this stage that has opened the function. */
export function hasStageOpened(player: Player, functionId: number): boolean {
  const standing = standingOf(player);
  const before = { ...standing, stageId: () => standing.stageId() - 1 };
  return isOpen(player, functionId, standing) && !isOpen(player, functionId, before);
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
