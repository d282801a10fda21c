import type { Feature } from '../compiler/Feature';
import { artRules, homeSkill } from './arts';
import { homeAchievemen, homeBuild, names } from './buildings';
import { homeRaffle, homeRaffleAward, raffleOdds, res, strength } from './raffle';
import { mansionRules, mansionTexts } from './texts';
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
  resway,
  rule: [...artRules, ...mansionRules],
  texts: { ...names, ...mansionTexts },
  constants: {
    'home.raffle.odds': raffleOdds,
    'home.skill.star.level': 5,
  },
};
