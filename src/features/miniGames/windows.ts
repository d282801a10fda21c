import { BundleDefine } from '#core/assets/BundleDefine';
import { EWindowType } from '#enums';
import { fullWindow, windowTable } from '#ui/kit/WindowTable';

export default windowTable(
  BundleDefine.MiniGame,
  {
    [EWindowType.MINI_GAME_LEVEL_SELECT]: fullWindow(() => import('./map/MiniGameLevelSelectWindow')),
    [EWindowType.MINI_GAME_RESULT]: fullWindow(() => import('./visit/MiniGameResultWindow')),
    [EWindowType.MINI_GAME_DOG_HEAD]: fullWindow(() => import('./dog/game/MiniGameDogHeadWindow')),
    [EWindowType.MINI_GAME_DOG_EDITOR]: fullWindow(() => import('./dog/editor/MiniGameDogHeadEditorWindow')),
  },
  () => import('./dog/bundle'),
);
