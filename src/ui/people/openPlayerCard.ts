import { dal } from '#core/dal';
import { type EViewOthersType, EWindowType } from '#enums';
import { openAfter } from '#ui/kit/nav/openAfter';
import { WindowKit } from '#ui/kit/WindowKit';

/** Asks the server about a player, and shows the card when the answer is there. */
export const openPlayerCard = (playerId: number, viewType?: EViewOthersType): Promise<void> =>
  openAfter(
    () => dal.general.getPlayerRequest(playerId, 0),
    dal.general.evtGetPlayerMsgSuccess,
    info => info?.playerId === playerId,
    () => WindowKit.instance.OpenWindow(EWindowType.FRIEND_INFO, { playerId, viewType }),
  );
