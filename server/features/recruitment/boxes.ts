import { elements } from '#config/elements';
import { ERecruitAchievementKind, ErrorCode } from '#enums';
import { RecruitService } from '#protocol/recruit';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { playerState } from '#server/frame/state';
import { reward, toThings } from '#server/owned/things';
import { normalTotal } from './counters';

/** Their ids count up from 1. */
export const boxes = playerState('recruitBoxes', () => ({ nextId: 1 }));

export function pushBoxes(player: Player): void {
  const total = normalTotal(player);
  const info = [{ kind: ERecruitAchievementKind.DRAWS, achievementId: boxes(player).nextId, progress: total, total }];
  player.service(RecruitService).GetRecruitAchievementMsg({ info });
}

/** In their order, each once. */
export function claimBox(player: Player, id: number): void {
  const state = boxes(player);
  const row = player.server.content.recruitAchievementTpl.getRecruitAchievementTpl(id);
  allow(row.id() > 0, ErrorCode.ERROR_PARAMETER);
  allow(id >= state.nextId, ErrorCode.REWARD_RECEIVE);
  allow(id === state.nextId && normalTotal(player) >= row.progress(), ErrorCode.CONDITIONS_NOT_MET);
  state.nextId++;
  reward(player, toThings(elements(row, 'rewards')));
  pushBoxes(player);
}
