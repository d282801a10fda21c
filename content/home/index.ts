import type { Feature } from '../compiler/Feature';
import { artRules, homeSkill } from './arts';
import { homeAchievemen, homeBuild, names } from './buildings';
import { homeRaffle, homeRaffleAward, res, strength } from './raffle';
import { homeGodResonanceMap, resonanceConstants } from './resonance';
import { homeSecretPlaceMap, secretPlaceConstants } from './secretPlaces';
import { resway } from './ways';

/** The cave mansion: trees, arts, reels, and what lies behind the garden. */
export const home: Feature = {
  item: strength,
  res,
  homeBuild,
  homeAchievemen,
  homeSkill,
  homeRaffle,
  homeRaffleAward,
  homeGodResonanceMap,
  homeSecretPlaceMap,
  resway,
  rule: artRules,
  texts: names,
  constants: {
    'home.skill.star.level': 5,
    ...resonanceConstants,
    ...secretPlaceConstants,
  },
};
