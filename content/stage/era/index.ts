import type { Feature } from '#content/compiler/Feature';
import { mapEvent, mapResources, scriptFunc } from './map';
import { earCharacter, earReward, earStage, eraFightMap, remembered } from './stages';

/** The journey of the first keeper, to be walked once more. */
export const era: Feature = {
  npcInstance: remembered,
  earCharacter,
  earStage,
  earReward,
  eraFightMap,
  scriptFunc,
  mapEvent,
  mapResources,
  texts: { 'era.unlock.rewardnormal': '小宝箱', 'era.unlock.rewardbig': '大宝箱' },
};
