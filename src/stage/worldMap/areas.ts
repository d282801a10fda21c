import type { tpl } from '#config/schema';
import type { TableSet } from '#config/TableSet';

/** A chapter of this type joins an area, but cannot open one. */
const FOLLOWER = 2;

export interface WorldAreaInfo {
  readonly area: number;
  /** The first one has opened the area, and gives it its name. */
  readonly list: tpl.StageMapInfoTpl[];
  starTotal: number;
  readonly isUnlock: boolean;
}

/** The parts of the world in their order, for somebody who fights next in that chapter. */
export function worldAreas(
  { stageMapInfoTpl, stageDataTpl }: Pick<TableSet, 'stageMapInfoTpl' | 'stageDataTpl'>,
  nextChapter: number,
): WorldAreaInfo[] {
  const areas = new Map<number, WorldAreaInfo>();
  for (const row of stageMapInfoTpl.getAllStageMapInfoTpl()) {
    const area = row.area();
    if (!areas.has(area) && row.type() === FOLLOWER) continue;
    const info = areas.get(area) ?? { area, list: [], starTotal: 0, isUnlock: nextChapter >= row.id() };
    info.list.push(row);
    info.starTotal += stageDataTpl.getWorldStarTotal(row.id());
    areas.set(area, info);
  }
  return [...areas.values()];
}
