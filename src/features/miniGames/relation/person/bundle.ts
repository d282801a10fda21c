/*
 * Offers the relation levels under the paths by which the window loads them.
 */
import { relationLevels } from '#content/miniGames/relations';
import { byLevelPath } from '../level';

export default { files: byLevelPath(relationLevels) };
