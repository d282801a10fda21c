import { dal } from '#core/dal';
import type { Node } from '#engine';
import { roleIcon } from '#roles/views';
import { updateItemIconList } from '#ui/items/icon';
import { npcRow } from '../rules/enemies';

/** Fills a row with the heads of a line-up of npcs. Empty places are left out, and so are npcs without a row. */
export function showEnemyIcons(row: Node, npcIds: readonly number[], scale: number): void {
  const npcs = npcIds.filter(id => id > 0).flatMap(id => npcRow(dal.tploader, id) ?? []);
  updateItemIconList(
    row,
    npcs.map(npc => roleIcon(npc.roleId(), { quality: npc.quality(), level: npc.level(), scale })),
  );
}
