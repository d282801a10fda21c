import type { Drawing } from '#engine';
import { ERankType } from '#enums';
import type { Material } from '../emboss';
import type { GlyphName } from '../glyphs';
import { emblem } from './emblems';

const signs = new Map<ERankType, readonly [GlyphName, Material]>([
  [ERankType.TYPE102, ['crossedSwords', 'gold']],
  [ERankType.TYPE113, ['friends', 'rose']],
  [ERankType.TYPE201, ['summits', 'azure']],
  [ERankType.TYPE202, ['climber', 'jade']],
  [ERankType.TYPE_237, ['gate', 'silver']],
  [ERankType.TYPE_244, ['vortex', 'violet']],
  [ERankType.TYPE30001, ['pagoda', 'gold']],
]);

/** The medallion of a list of the rank hall. */
export const rankEmblem = (type: ERankType): Drawing => emblem(signs.get(type) ?? ['trophy', 'gold']);
