import type { Feature } from '#content/compiler/Feature';
import { endlessLevel } from './grades';
import { endlessTower, towerPeople } from './layers';
import { letters } from './letters';
import { endlessRecruits, recruit, recruitPool } from './recruits';
import { texts } from './texts';

/** A tower that nobody has finished building, nor climbing. */
export const tower: Feature = {
  npcInstance: towerPeople,
  endlessTower,
  endlessLevel,
  recruit,
  recruitPool,
  goodsGiftPack: letters,
  texts,
  constants: { 'endlesstower.infinite.recruit.id': endlessRecruits },
};
