import { BundleDefine } from '#core/assets/BundleDefine';
import { formationLevels } from './formations';
import { relationLevels } from './relations';

const byPath = <T>(levels: readonly T[], path: (level: T) => string): Readonly<Record<string, T>> =>
  Object.fromEntries(levels.map(level => [path(level), level]));

/** Levels by their bundles and paths, as the games load them. */
export const levelFiles = {
  [BundleDefine.PersonRelation]: byPath(relationLevels, ({ stageId }) => `Data/stage${stageId}`),
  [BundleDefine.Formation]: byPath(formationLevels, ({ stageId }) => `Data/stage${stageId}`),
};
