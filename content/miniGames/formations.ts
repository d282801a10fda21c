import type { Vec2 } from '#engine';
import type { FormationLevel } from '#features/miniGames/relation/level';
import { relationLevels } from './relations';
import { miniGameSpell } from './spells';

/** Moves places closer together vertically: the board shares the screen with the line-ups. */
const flattened = ({ x, y }: Vec2): Vec2 => ({ x, y: Math.round(0.8 * y) });

/**
 * The people of the relation puzzles once more, before a fight: nobody counts time or steps, and whoever stands in the
 * right place teaches the line-up something.
 */
export const formationLevels: readonly FormationLevel[] = relationLevels.map(
  ({ stageId, pointData, lineConfigDatas }, i) => {
    const { spellId = [] } = miniGameSpell[i];
    const hidden = pointData.filter(({ main }) => !main);
    return {
      stageId,
      pointData: pointData.map(point => {
        const place = hidden.indexOf(point);
        return {
          ...point,
          currentPos: flattened(point.currentPos),
          targetPos: point.targetPos.map(flattened),
          buffId: spellId[place] ?? 0,
          buffIdex: Math.max(place, 0),
          scale: 1,
        };
      }),
      lineConfigDatas,
    };
  },
);
