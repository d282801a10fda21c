import type { CellNodes } from './CellNodes';
import type { ListView } from './ListView';

/**
 * Lets the cells in view come in, one line or batch after the other. Settles with whether it came to its end: `isOver`
 * calls it off.
 */
export async function enterCells<Entry, Param>(
  list: ListView<Entry, Param>,
  cells: CellNodes,
  isOver: () => boolean,
): Promise<boolean> {
  const { m_useAnimType: kind, m_aniMoveTime, m_aniOffsetTime, m_aniZoomTime, m_aniZoomOffsetTime } = list;
  const batch = list.m_useAnimIsSingle ? 1 : list.m_useAnimOnceNum || list.m_Row;
  for (const [, cell] of cells.inView) cell.InitAnim(kind, list.m_aniOffsetPos);
  let entering: Promise<void>[] = [];
  for (let index = 0, cell = cells.get(0); cell; cell = cells.get(++index)) {
    entering.push(cell.startAnim(kind, m_aniMoveTime, m_aniOffsetTime, m_aniZoomTime, m_aniZoomOffsetTime));
    if (entering.length < batch) continue;
    await Promise.all(entering);
    if (isOver()) return false;
    entering = [];
  }
  await Promise.all(entering);
  if (isOver()) return false;
  // The player may have scrolled on before all had their turn.
  for (const [, cell] of cells.inView) cell.endAnim();
  return true;
}
