import { EFormationRecommendType } from '#enums';
import { toggleLike } from '#server/features/roles/likes';
import { LATE_STAGE, type Step } from '../Progress';

const LIKED = 4;

export const lineUps: Step = (player, { stage }) => {
  if (stage < LATE_STAGE) return;
  const rows = player.server.content.formationRecommend.getListForType(EFormationRecommendType.RECURIT);
  for (const row of rows.slice(0, LIKED)) toggleLike(player, row.id());
};
