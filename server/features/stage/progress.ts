import type { tpl } from '#config/schema';
import { ExperienceService } from '#protocol/experience';
import { FightService } from '#protocol/fight';
import type { Player } from '#server/frame/Player';
import { playerState } from '#server/frame/state';
import { mapAfter } from '#stage/rules/road';

export const ALL_STARS = 0b111;

export const campaign = playerState('stage', () => ({
  stageId: 0,
  /** The bits of the conditions met, by stage id. */
  stars: {} as { [stageId: number]: number },
}));

/** The last stage that the player has cleared; 0 for none. */
export const clearedStage = (player: Player): number => campaign(player).stageId;

export const clearedRow = (player: Player): tpl.StageDataTpl | null =>
  player.server.content.stageDataTpl.getStageDataTpl(clearedStage(player));

/** None where the road has ended. */
export const nextRow = (player: Player): tpl.StageDataTpl | null =>
  player.server.content.stageDataTpl.getStageDataTpl(clearedStage(player) + 1);

/** Stars only grow: a condition that was met once stays met. */
export function earnStars(player: Player, stageId: number, star: number): void {
  const { stars } = campaign(player);
  stars[stageId] = (stars[stageId] ?? 0) | star;
  player.service(ExperienceService).StageStars({ stageInfo: [{ stageId, star: stars[stageId] }] });
}

export function pushStars(player: Player): void {
  const stageInfo = Object.entries(campaign(player).stars).map(([id, star]) => ({ stageId: Number(id), star }));
  player.service(ExperienceService).StageStars({ stageInfo });
}

export function pushStage(player: Player): void {
  const stageId = clearedStage(player);
  player.service(FightService).GetStageMsg({ infos: [{ stageId }], stageId, nextStageId: stageId + 1 });
}

/** Puts the player on the next stage's map. Not after a win: whoever ends a chapter walks through its gate himself. */
export function pushMap(player: Player): void {
  player.service(ExperienceService).GetExperienceMsg({ mapId: mapAfter(player.server.content, clearedStage(player)) });
}
