/*
 * Offers the formation levels under the paths by which the window loads them.
 */
import { formationLevels } from '#content/miniGames/formations';
import { byLevelPath } from '../level';

export default { files: byLevelPath(formationLevels) };
