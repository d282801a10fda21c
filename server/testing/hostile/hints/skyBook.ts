import { skyBookId } from '#content/ids';
import { carryBook } from '#server/features/gear/skyBook';
import type { Player } from '#server/frame/Player';
import { rolesByPower } from '#server/owned/power';
import type { Hints } from '../Hints';

/** The veteran has it on the shelf. */
const godWareId = skyBookId(2);

const readerOf = (player: Player): number => rolesByPower(player)[0].role.instanceId;

export const hints: Hints = {
  fair: {
    GodWareUpLevelRequest: () => ({ godWareId }),
    GodWareUpEquipRequest: player => ({ godWareId, roleId: readerOf(player) }),
    GodWareUnEquipRequest(player) {
      carryBook(player, godWareId, readerOf(player));
      return { godWareId, roleId: readerOf(player) };
    },
  },
};
