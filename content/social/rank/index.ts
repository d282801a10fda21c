import type { Feature } from '#content/compiler/Feature';
import { contractRule, topRankGrade, topRankTask } from './hall';
import { RankConfig, rankReward } from './lists';
import { rules } from './rules';
import { experienceRankMail } from './seasons';
import { texts } from './texts';
import { designation } from './titles';

/** Who is first, what it brings, and what the others may call themselves. */
export const ranks: Feature = {
  RankConfig,
  rankReward,
  topRankGrade,
  topRankTask,
  contractRule,
  experienceRankMail,
  designation,
  rule: rules,
  texts,
};
