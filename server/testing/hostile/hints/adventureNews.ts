import { ALL_STARS, ERefreshType, ESettingType, FIRST_ERRAND } from '#features/bosses/adventureNews/rules';
import { board } from '#server/features/bosses/adventureNews/board';
import { HOUR } from '#server/frame/days';
import type { Player } from '#server/frame/Player';
import { ownedRoles } from '#server/owned/roles';
import type { Hints } from '../Hints';

/** An errand that anybody can run, which ends at that time. */
function putUpEasy(player: Player, endTime = 0): number {
  const state = board(player);
  const instanceId = ++state.lastInstanceId;
  state.infos.push({ instanceId, id: FIRST_ERRAND, endTime, roleIds: [], lock: false });
  return instanceId;
}

export const hints: Hints = {
  fair: {
    DispatchAdventureNewsRequest: player => ({
      targets: [{ instanceId: putUpEasy(player), roleIds: [ownedRoles(player)[0].instanceId] }],
    }),
    ReceiveAdventureNewsRewardRequest: player => ({ instanceIds: [putUpEasy(player, player.server.now())] }),
    AdventureNewsCancel: player => ({ id: putUpEasy(player, player.server.now() + HOUR) }),
    AdventureNewsLock: player => ({ ids: [putUpEasy(player)] }),
    AdventureNewsSetRequest: () => ({ type: ESettingType.REFRESH, value: [ALL_STARS] }),
    FlushAdventureNewsRequest(player) {
      board(player).flushQuality = ALL_STARS;
      return { type: ERefreshType.STONES };
    },
  },
};
