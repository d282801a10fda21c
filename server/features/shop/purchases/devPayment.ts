import { buildSettings } from '#core/settings/buildSettings';
import { ErrorCode } from '#enums';
import type { GameServer } from '#server/frame/GameServer';
import { allow, Refusal } from '#server/frame/Refusal';
import { completePayment } from './flow';
import { takeOrder } from './orders';
import { untold } from './receipts';

function fieldsOf(body: string): Readonly<Record<string, unknown>> {
  try {
    return Object(JSON.parse(body));
  } catch {
    return {};
  }
}

/** Takes a development login's word that an order is paid. No money is involved. */
export function devPayment(server: GameServer, body: string): { code: ErrorCode } {
  const { validateCode, playerId, orderNum } = fieldsOf(body);
  try {
    server.run(() => {
      allow(validateCode === buildSettings.developmentCode, ErrorCode.USER_VAILD_FAIL);
      allow(typeof playerId === 'number' && Number.isSafeInteger(playerId), ErrorCode.ERROR_PARAMETER);
      allow(typeof orderNum === 'string', ErrorCode.ERROR_PARAMETER);
      const player = server.player(playerId);
      allow(player !== undefined, ErrorCode.ORDER_NOT_FOUND);
      const receipt = completePayment(player, takeOrder(player, orderNum));
      if (!player.isHere) untold(player).push(receipt);
    });
    return { code: ErrorCode.OK };
  } catch (fault) {
    if (fault instanceof Refusal) return { code: fault.code };
    throw fault;
  }
}
