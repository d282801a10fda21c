import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import type { TableSet } from '#config/TableSet';

// What client and server both need to know about the reclaimed lands.

/** A stage's stars and a chapter's boxes are both numbered from 1. */
export const STARS = [1, 2, 3] as const;
export const BOXES = [1, 2, 3] as const;
export type BoxNumber = (typeof BOXES)[number];

const STARS_PER_BOX = 10;

export const starsForBox = (box: number): number => STARS_PER_BOX * box;

export const rewardsOfBox = (chapter: tpl.ReclaimStageChapterTpl, box: BoxNumber): tpl.RewardInfo[] =>
  elements(chapter, `rewards${box}`);

/** The highest tier of the collection for this number of stages with all stars. */
export const reachedTier = ({ reclaimCollectTpl }: TableSet, fullStages: number): tpl.ReclaimCollectTpl | undefined =>
  reclaimCollectTpl.getAllCollectList().findLast(row => row.needCount() <= fullStages);

export const collectionsPerDay = ({ constantTpl }: TableSet): number =>
  constantTpl.getConstantValue('gather.daily.times');
