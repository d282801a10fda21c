import type { Feature } from '#content/compiler/Feature';
import { destinyGridExtra, destinyGridMain } from './attributes';
import { fateBoxes, fatePacks } from './boxes';
import { destinyGrid, destinyGridResolve, gridItems } from './grids';
import { destinyGridSuit, suitSkills } from './suits';
import { rule, texts } from './texts';

/** The six hours of a fate, and what comes of it when four of them agree. */
export const destinyGrids: Feature = {
  item: [...gridItems, ...fateBoxes],
  goodsGiftPack: fatePacks,
  destinyGrid,
  destinyGridMain,
  destinyGridExtra,
  destinyGridResolve,
  destinyGridSuit,
  roleSkill: suitSkills,
  rule,
  texts,
};
