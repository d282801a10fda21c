import { miniGameProgress } from '#server/features/miniGames/miniGame';
import type { Step } from '../Progress';

const STAGES_A_GAME = 25;
const MOST = 3;

/** Has tried the first few, some way along the road. What they brought is spent; a progress reward may wait. */
export const miniGame: Step = (player, { stage }) => {
  const passed = Math.min(Math.floor(stage / STAGES_A_GAME), MOST);
  const stages = player.server.content.miniGameStageTpl.getAllTplList().slice(0, passed);
  miniGameProgress(player).stageIds = stages.map(row => row.id());
};
