import { dal } from '#core/dal';
import { EWindowType } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { computerRunId } from '#server/people/ids';
import { newcomer } from '#server/progress/Progress';
import { WindowKit } from '#ui/kit/WindowKit';
import { openPlayerCard } from '#ui/people/openPlayerCard';

export const exhibits: Exhibits = {
  FRIEND_INFO: { open: () => openPlayerCard(computerRunId(1, 0)) },
  FRIEND_JUBAO: { open: () => WindowKit.instance.OpenWindow(EWindowType.FRIEND_JUBAO, computerRunId(1, 0)) },
  CardWithoutTeam: { as: newcomer, open: () => openPlayerCard(dal.session.playerInfo!.playerId) },
};
