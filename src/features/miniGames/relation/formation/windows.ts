/*
 * Registers the formation puzzle and its level editor as full windows of one bundle. The imports
 * sit inside functions, so a window's code is fetched when its function is called.
 */
import { BundleDefine } from '#core/assets/BundleDefine';
import { EWindowType } from '#enums';
import { fullWindow, windowTable } from '#ui/kit/WindowTable';

export default windowTable(
  BundleDefine.Formation,
  {
    [EWindowType.MINI_GAME_FORMATION]: fullWindow(() => import('./MiniGameFormationWindow')),
    [EWindowType.FORMATION_RELATION_EDITOR]: fullWindow(() => import('../editor/FormationRelationEditorWindow')),
  },
  () => import('./bundle'),
);
