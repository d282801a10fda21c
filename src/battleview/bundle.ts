import { displays } from '#content/battle/displays';
import { DISPLAYS } from './display/displayStore';
import battlePauseWindow from './pause/BattlePauseWindow';
import battleResultWindow from './result/BattleResultWindow';
import battleWindow from './scene/BattleWindow';

/** What a fight is shown with, to be loaded ahead. */
export default {
  prefabs: {
    BattleWindow: battleWindow,
    'Result/BattleResultWindow': battleResultWindow,
    'Pause/BattlePauseWindow': battlePauseWindow,
  },
  files: { [DISPLAYS]: displays },
};
