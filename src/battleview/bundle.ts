import { displays } from '#content/battle/displays';
import { DISPLAYS } from './display/displayStore';
import battlePauseWindow from './pause/BattlePauseWindow';
import battleResultWindow from './result/BattleResultWindow';
import battleWindow from './scene/BattleWindow';

/** What the bundle of a fight holds: its windows and its displays. It is loaded before the first fight. */
export default {
  prefabs: {
    BattleWindow: battleWindow,
    'Result/BattleResultWindow': battleResultWindow,
    'Pause/BattlePauseWindow': battlePauseWindow,
  },
  files: { [DISPLAYS]: displays },
};
