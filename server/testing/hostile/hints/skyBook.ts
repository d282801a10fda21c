import { skyBookId } from '#content/ids';
import { carryBook } from '#server/features/gear/skyBook';
import type { Player } from '#server/frame/Player';
import { bookOf } from '#server/owned/books';
import { ownedRoles } from '#server/owned/roles';
import type { Hints } from '../Hints';

/** The veteran has it on the shelf. */
const godWareId = skyBookId(2);

const readerOf = (player: Player): number => ownedRoles(player)[0].instanceId;

export const hints: Hints = {
  fair: {
    GodWareUpLevelRequest: () => ({ godWareId }),
    GodWareUpEquipRequest: player => ({ godWareId, roleId: readerOf(player) }),
    GodWareUnEquipRequest(player) {
      if (!bookOf(player, readerOf(player))) carryBook(player, godWareId, readerOf(player));
      return { godWareId, roleId: readerOf(player) };
    },
  },
};
