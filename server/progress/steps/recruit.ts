import { campTicket, Item, stageId } from '#content/ids';
import { goods, resource } from '#core/text/rewards';
import { ECampType, EHeadResType } from '#enums';
import { DrawId } from '#features/recruitment/recruit/rules/draws';
import { boxes } from '#server/features/recruitment/boxes';
import { counterOf } from '#server/features/recruitment/counters';
import { changeWishes } from '#server/features/recruitment/wishes';
import type { Player } from '#server/frame/Player';
import { goodsAmount } from '#server/owned/goods';
import { gain, pay } from '#server/owned/things';
import type { Step } from '../Progress';

const FIRST_DRAWS = stageId(2, 1);
const CARDS_PER_STAGE = 3.5;
const WISHED = 1003;

const SAVINGS = [
  goods(campTicket(ECampType.WARRIOR), 12),
  goods(campTicket(ECampType.TAOISM), 3),
  resource(EHeadResType.FRIEND_RECRUIT, 240),
  resource(EHeadResType.SELECT_CAMP, 300),
];

/** Counts normal cards without giving them. The last box that they reach waits to be claimed. */
export function haveDrawn(player: Player, cards: number): void {
  const { recruitTpl, recruitAchievementTpl } = player.server.content;
  const row = recruitTpl.getRecruitTpl(DrawId.ONE);
  Object.assign(counterOf(player, row), { totalNum: cards, floorNum: cards % row.genius3Num(0)! });
  const isReached = (id: number) => {
    const box = recruitAchievementTpl.getRecruitAchievementTpl(id);
    return box.id() > 0 && box.progress() <= cards;
  };
  const state = boxes(player);
  while (isReached(state.nextId + 1)) state.nextId++;
}

/**
 * Has drawn cards. The roles that these and the choice of the first chapter would have brought come from the step
 * `roles`, which leaves nothing to luck.
 */
export const recruit: Step = (player, { stage }) => {
  if (stage < FIRST_DRAWS) return;
  pay(player, [goods(Item.ROLE_BOX, goodsAmount(player, Item.ROLE_BOX))]);
  haveDrawn(player, Math.floor(stage * CARDS_PER_STAGE));
  changeWishes(player, [WISHED, 0, 0]);
  gain(player, SAVINGS);
};
