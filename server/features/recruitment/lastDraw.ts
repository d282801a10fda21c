import type { RewardItem } from '#core/text/rewards';
import { EGeniusType, type ERecruitType, ESystemNoticeType } from '#enums';
import { gradeOf } from '#features/recruitment/recruit/rules/draws';
import type { Player } from '#server/frame/Player';
import { playerState } from '#server/frame/state';
import { announce } from '#server/rules/announce';

/** The only result that the player may share. */
export const lastDraw = playerState('lastDraw', () => ({ cards: [] as RewardItem[] }));

/** Keeps a result for sharing, and tells the realm of its rare roles. */
export function noteDraw(player: Player, kind: ERecruitType, cards: readonly RewardItem[]): void {
  lastDraw(player).cards = [...cards];
  const rare = cards.filter(card => gradeOf(player.server.content, card) >= EGeniusType.JIA);
  for (const roleId of new Set(rare.map(({ itemId }) => itemId))) {
    announce(ESystemNoticeType.RECRUIT, player, `${roleId}_${kind}`);
  }
}
