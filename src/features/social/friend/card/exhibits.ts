import { dal } from '#core/dal';
import { EViewOthersType } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { computerRunId } from '#server/people/ids';
import { newcomer } from '#server/progress/Progress';
import { openPlayerCard } from '#ui/people/openPlayerCard';

export const exhibits: Exhibits = {
  FRIEND_INFO: { open: () => openPlayerCard(computerRunId(1, 0)) },
  CardForGodFight: { open: () => openPlayerCard(computerRunId(1, 1), EViewOthersType.GodFight) },
  CardWithoutTeam: { as: newcomer, open: () => openPlayerCard(dal.session.playerInfo!.playerId) },
};
