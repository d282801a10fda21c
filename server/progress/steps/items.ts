import { Item } from '#content/ids';
import { EHeadResType } from '#enums';
import { gain } from '#server/owned/things';
import type { Step } from '../Progress';

/** What is left over from each stage, to be spent in the windows. */
const SAVINGS = [
  { type: EHeadResType.COIN, itemId: 0, number: 20_000 },
  { type: EHeadResType.ROLEEXP, itemId: 0, number: 20_000 },
  { type: EHeadResType.LING_SHI, itemId: 0, number: 200 },
  { type: EHeadResType.GOODS, itemId: Item.BREAKTHROUGH_PILL, number: 10 },
  { type: EHeadResType.GOODS, itemId: Item.RECRUIT_TICKET, number: 1 },
];

export const items: Step = (player, { stage }) => {
  if (stage === 0) return;
  const savings = SAVINGS.map(thing => ({ ...thing, number: thing.number * stage }));
  gain(player, savings);
};
