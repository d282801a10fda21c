import type { Feature } from '../compiler/Feature';
import { constants } from './constants';
import { functionOpen } from './functions';
import { guideTexts } from './guideTexts';
import { unitExp } from './levels';
import { mission } from './missions';
import { profileTexts } from './profileTexts';
import { rule } from './rules';
import { texts } from './texts';
import { resway, reswayInfo } from './ways';

/** The main screen, the player, and the order in which the game opens. */
export const main: Feature = {
  unitExp,
  functionOpen,
  reswayInfo,
  resway,
  mission,
  rule,
  texts: { ...texts, ...guideTexts, ...profileTexts },
  constants,
};
