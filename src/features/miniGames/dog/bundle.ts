import { dogLevels } from '#content/miniGames/dogLevels';
import type { BundleContent } from '#engine';
import { BEE_SKELETON, beePuppet, DOG_SKELETON, dogPuppet } from './art/creatures';
import { dogLevelPath } from './level';

export default {
  files: Object.fromEntries(dogLevels.map(level => [dogLevelPath(level.level), level])),
  puppets: { [DOG_SKELETON]: dogPuppet, [BEE_SKELETON]: beePuppet },
} satisfies BundleContent;
