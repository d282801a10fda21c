import type { Drawing } from '#engine';
import { ERankType } from '#enums';
import type { Material } from '../emboss';
import type { GlyphName } from '../glyphs';
import { emblem } from './emblems';

const signs = new Map<ERankType, readonly [GlyphName, Material]>([
  [ERankType.POWER, ['crossedSwords', 'gold']],
  [ERankType.ROLES, ['friends', 'rose']],
  [ERankType.CAMPAIGN, ['summits', 'azure']],
  [ERankType.CLIMB, ['climber', 'jade']],
  [ERankType.RETURN_RUINS, ['gate', 'silver']],
  [ERankType.RECLAIM, ['vortex', 'violet']],
  [ERankType.ENDLESS_TOWER, ['pagoda', 'gold']],
]);

/** The medallion of a list of the rank hall. */
export const rankEmblem = (type: ERankType): Drawing => emblem(signs.get(type) ?? ['trophy', 'gold']);
