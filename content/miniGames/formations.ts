import { relationLevels } from './relations';
import { miniGameSpell } from './spells';

/**
 * The same people once more, before a fight: nobody counts time or steps, and whoever stands in the right place teaches
 * the line-up something.
 */
export const formationLevels = relationLevels.map(({ stageId, pointData, lineConfigDatas }, i) => {
  const { spellId = [] } = miniGameSpell[i];
  const hidden = pointData.filter(({ main }) => !main);
  return {
    stageId,
    pointData: pointData.map(point => {
      const place = hidden.indexOf(point);
      return { ...point, buffId: spellId[place] ?? 0, buffIdex: Math.max(place, 0), scale: 1 };
    }),
    lineConfigDatas,
  };
});
