import type { Feature } from '../compiler/Feature';
import { homeGodResonanceMap, resonanceConstants } from './resonance';
import { insightSkills } from './secretInsights';
import { sapItems, sapWays } from './secretItems';
import { homeSecretPlaceMap, secretPlaceConstants } from './secretPlaces';
import { secretRules, secretTexts } from './secretTexts';

/** What lies behind the garden: the maps to explore, and the tree of resonance. */
export const secretPlace: Feature = {
  item: sapItems,
  resway: sapWays,
  roleSkill: insightSkills,
  homeGodResonanceMap,
  homeSecretPlaceMap,
  rule: secretRules,
  texts: secretTexts,
  constants: { ...resonanceConstants, ...secretPlaceConstants },
};
