import { EFunctionOpenId, EOtherRechargeType, ErrorCode, SecretPlaceOperateType as Operate } from '#enums';
import { type SecretPlaceOperateMoveRequest, SecretPlaceService } from '#protocol/secretPlace';
import { at } from '#server/calendar/moments';
import { weekly } from '#server/calendar/schedules';
import { sells } from '#server/features/shop/purchases/sells';
import { Weekday } from '#server/frame/days';
import type { Feature } from '#server/frame/Feature';
import type { Player } from '#server/frame/Player';
import { allow, refuse } from '#server/frame/Refusal';
import { gain, reward } from '#server/owned/things';
import { allowOpen, whileOpen } from '#server/rules/opening';
import { dispatch, exploreAll, explorerReturns, findNextMap, pointOf, takeRelic, thingsOf, walk } from './moves';
import { beginRun, comeBack, endPeriod, unlockMap } from './runs';
import { place, pushPlace, runOf } from './state';

function operate(player: Player, { pointId, type, roleId }: SecretPlaceOperateMoveRequest) {
  const point = pointOf(player, pointId);
  switch (type) {
    case Operate.MOVE:
      return { isAutoPass: walk(player, point) };
    case Operate.DISPATCH:
      return { task: dispatch(player, point, roleId) };
    case Operate.REWARD:
      reward(player, takeRelic(player, point));
      return {};
    default:
      return refuse(ErrorCode.ERROR_PARAMETER);
  }
}

const tellOneKey = (player: Player): void =>
  player.service(SecretPlaceService).SecretPlaceOperateOneKeyUnlock({ oneKeyStatus: place(player).hasOneKey });

export const secretPlace: Feature = {
  playerMoments: () => [explorerReturns, at(weekly(Weekday.MONDAY), endPeriod)],

  sales: [
    sells(EOtherRechargeType.QUICK_EXPLORE, {
      check(player) {
        allowOpen(player, EFunctionOpenId.SECRET_PLACE);
        allow(!place(player).hasOneKey, ErrorCode.SOLD_OUT);
      },
      price: ({ server }) => server.content.constantTpl.getConstantValue('secret.place.one.key.cost'),
      name: () => 'secret.quick',
      deliver(player) {
        place(player).hasOneKey = true;
        tellOneKey(player);
        return [];
      },
    }),
  ],

  serve(player) {
    const service = player.service(SecretPlaceService);
    const guarded = whileOpen(player, EFunctionOpenId.SECRET_PLACE, SecretPlaceService);
    service.on('SecretPlaceGetInfoRequest', () => pushPlace(player));
    service.on('SecretPlaceOperateOneKeyUnlockRequest', () => tellOneKey(player));

    guarded.on('SecretPlaceLockMapRequest', ({ mapId }) => {
      unlockMap(player, mapId);
      service.SecretPlaceLockMap({ mapId });
    });

    guarded.on('SecretPlaceSelectMapRequest', ({ mapId }) => {
      const currentMap = beginRun(player, mapId);
      service.SecretPlaceSelectMap({ currentMap, count: place(player).begun.length });
    });

    guarded.on('SecretPlaceOperateMoveRequest', request => {
      const { type, pointId } = request;
      const outcome = operate(player, request);
      service.SecretPlaceOperateMove({ type, pointId, ...outcome, activeMapId: findNextMap(player) });
    });

    // The player has just looked at these goods, so no popup shows them again.
    guarded.on('SecretPlaceDispatchRewardRequest', () => {
      const goods = place(player).run?.goods.splice(0) ?? [];
      gain(player, thingsOf(goods));
      service.SecretPlaceDispatchReward({ goods });
    });

    guarded.on('SecretPlaceComeBackRequest', () => comeBack(player));

    guarded.on('SecretPlaceOperateOneKeyRequest', () => {
      allow(place(player).hasOneKey, ErrorCode.SECRET_NO_ONE_KEY);
      const found = exploreAll(player);
      service.SecretPlaceOperateOneKey({ currentMap: runOf(player), activeMapId: findNextMap(player) });
      if (found.length > 0) reward(player, found);
    });

    return () => pushPlace(player);
  },
};
