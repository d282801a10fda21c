import type { tpl } from '#config/schema';

type Trial = tpl.GuiGuFreelyFightTpl;

/** `currId` is the last one passed. Nothing once all are. */
export const nextTrial = (trials: readonly Trial[], currId: number): Trial | undefined =>
  trials.find(row => (currId === 0 ? row.stageId() === 1 : row.id() === currId + 1));
