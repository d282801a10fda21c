import { roleIdeas } from '#content/battle';
import { Item, piecesOf, spiritBody } from '#content/ids';
import { packId, resourceBoxId } from '#content/items/boxes';
import { curioOf, fateShard } from '#content/items/curios';
import { ECampType, EHeadResType, EQualityType } from '#enums';
import { gain } from '#server/owned/things';
import type { Step } from '../Progress';

const one = (itemId: number, number: number) => ({ type: EHeadResType.GOODS, itemId, number });

/** What is left over from each stage, to be spent in the windows. */
const SAVINGS = [
  { type: EHeadResType.COIN, itemId: 0, number: 20_000 },
  { type: EHeadResType.ROLEEXP, itemId: 0, number: 20_000 },
  { type: EHeadResType.LING_SHI, itemId: 0, number: 200 },
  { type: EHeadResType.GOODS, itemId: Item.BREAKTHROUGH_PILL, number: 10 },
  { type: EHeadResType.GOODS, itemId: Item.RECRUIT_TICKET, number: 1 },
];

/** Found on the way and not used yet: something for every tab of the bag and every page of its tips. */
const FINDS = [
  ...[0, 1, 2, 3, 4, 5].map(kind => one(resourceBoxId(kind, kind % 4), 3)),
  ...[0, 1, 3, 4].map(pack => one(packId(pack), 2)),
  one(curioOf(1), 1),
  one(curioOf(2), 1),
  one(fateShard(2), 12),
  one(fateShard(4), 3),
  one(spiritBody(ECampType.NONE, EQualityType.DONGFU), 2),
  one(piecesOf(roleIdeas[0].id), 75),
  one(piecesOf(roleIdeas[1].id), 8),
];

export const items: Step = (player, { stage }) => {
  if (stage === 0) return;
  const savings = SAVINGS.map(thing => ({ ...thing, number: thing.number * stage }));
  gain(player, [...savings, ...FINDS]);
};
