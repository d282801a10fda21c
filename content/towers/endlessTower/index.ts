import type { Feature } from '#content/compiler/Feature';
import { endlessLevel } from './grades';
import { endlessTower, letters, towerPeople } from './layers';
import { endlessRecruits, recruit, recruitPool } from './recruits';
import { rule, texts } from './texts';

/** A tower that nobody has finished building, nor climbing. */
export const tower: Feature = {
  npcInstance: towerPeople,
  endlessTower,
  endlessLevel,
  recruit,
  recruitPool,
  goodsGiftPack: letters,
  rule,
  texts,
  constants: {
    'endlesstower.infinite.recruit.id': endlessRecruits,
    'endlesstower.max.zika.amount': 3,
    'endlesstower.free.redraws': 20,
  },
};
