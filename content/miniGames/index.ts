import type { Feature } from '../compiler/Feature';
import { dogPoints } from './dogPieces';
import { dialog, memoryPeople, mystical } from './mystical';
import { relationTexts } from './relationTexts';
import { miniGameSpell, puzzlePeople } from './spells';
import { mapConfig, miniGameChapter, miniGameStage, miniGameStageProgressReward, stageMapInfo } from './stages';
import { texts } from './texts';

/** Puzzles about people, dogs under bees, and fights in which both sides are given. */
export const miniGames: Feature = {
  miniGameChapter,
  miniGameStage,
  miniGameStageProgressReward,
  miniGameSpell,
  mystical,
  dialog,
  npcInstance: [...puzzlePeople, ...memoryPeople],
  dogPoints,
  stageMapInfo,
  mapConfig,
  texts: { ...texts, ...relationTexts },
};
