import { ItemIconParamsInfo } from '#config/values';
import { dal } from '#core/dal';
import type { Node } from '#engine';
import { EHeadResType } from '#enums';
import { updateItemIconList } from '#ui/items/icon';

/** One of those who fight together. */
export interface Teammate {
  /** The id of the role in the tables. */
  readonly roleId: number;
  readonly level: number;
  readonly quality: number;
  readonly hasFallen?: boolean;
}

interface HeadOptions {
  readonly scale?: number;
  /** Marks what each role is good at (`outline`), in place of how gifted it is. */
  readonly hasOutline?: boolean;
}

function iconOf({ roleId, level, quality }: Teammate, { scale, hasOutline }: HeadOptions): ItemIconParamsInfo {
  const row = dal.tploader.roleTpl.getRoleTpl(roleId);
  const roleOptions = { camp: row?.camp(), ...(hasOutline ? { outline: row?.outline() } : { genius: row?.genius() }) };
  return new ItemIconParamsInfo(EHeadResType.ROLE, roleId, 1, { level, quality, roleOptions, canTouch: true, scale });
}

/** Fills a row or grid with a team's framed heads, each with level, quality and camp; the fallen are grey. */
export function showHeads(place: Node, team: readonly Teammate[], options: HeadOptions = {}): void {
  updateItemIconList(
    place,
    team.map(mate => iconOf(mate, options)),
  );
  for (const [index, { hasFallen = false }] of team.entries()) place.children[index].grayscale = hasFallen;
}
