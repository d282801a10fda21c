import { EFunctionOpenId, ErrorCode } from '#enums';
import { ALL_STARS, ESettingType, LOWEST_SETTING, MOST_STARS } from '#features/bosses/adventureNews/rules';
import { AdventureNewsService } from '#protocol/adventureNews';
import type { Feature } from '#server/frame/Feature';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { mayOpen, whileOpen } from '#server/rules/opening';
import { board, pushBoard, updateBoard } from './board';
import { cancel, collect, dispatch, dispatchAll, flipLocks, isOnErrand, refresh } from './errands';

function saveSetting(player: Player, type: ESettingType, value: readonly number[]): void {
  const allUpTo = (most: number) => value.every(quality => quality >= LOWEST_SETTING && quality <= most);
  if (type === ESettingType.REFRESH) {
    allow(value.length === 1 && allUpTo(ALL_STARS), ErrorCode.ERROR_PARAMETER);
    board(player).flushQuality = value[0];
  } else {
    const isFair = type === ESettingType.ONE_KEY && allUpTo(MOST_STARS) && new Set(value).size === value.length;
    allow(isFair, ErrorCode.ERROR_PARAMETER);
    board(player).oneKeySet = [...value];
  }
}

/** Timed errands for roles. */
export const adventureNews: Feature = {
  serve(player) {
    const service = player.service(AdventureNewsService);
    whileOpen(player, EFunctionOpenId.ADVENTURE_NEWS, AdventureNewsService)
      .on('DispatchAdventureNewsRequest', ({ targets }) => {
        const named = targets.map(({ instanceId, roleIds }) => dispatch(player, instanceId, roleIds));
        service.DispatchAdventureNewsResponse({ infos: named.length > 0 ? named : dispatchAll(player) });
      })
      .on('ReceiveAdventureNewsRewardRequest', ({ instanceIds }) => {
        collect(player, instanceIds);
        service.ReceiveAdventureNewsRewardResponse({ instanceIds });
      })
      .on('FlushAdventureNewsRequest', ({ type }) => {
        // Errands of yesterday go by themselves.
        if (!updateBoard(player)) refresh(player, type);
        service.FlushAdventureNewsResponse({ infos: board(player).infos });
      })
      .on('AdventureNewsSetRequest', ({ type, value }) => {
        saveSetting(player, type, value);
        service.AdventureNewsSetResponse({ type, value });
      })
      .on('AdventureNewsUpLvEnter', () => {
        board(player).upLv = false;
        service.AdventureNewsUpLvEnterResponse({ upLv: false });
      })
      .on('AdventureNewsLock', ({ ids }) => service.AdventureNewsLockResponse({ updates: flipLocks(player, ids) }))
      .on('AdventureNewsCancel', ({ id }) => service.AdventureNewsCancelResponse({ update: cancel(player, id) }));

    return () => {
      updateBoard(player);
      pushBoard(player);
    };
  },
  onDeed(player, trigger) {
    if (player.isHere && mayOpen(trigger) && updateBoard(player)) pushBoard(player);
  },
  whyBusy: (player, role) => (isOnErrand(player, role.instanceId) ? ErrorCode.ROLE_ON_ERRAND : undefined),
};
