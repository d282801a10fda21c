import { roleIdeas } from '#content/battle';
import { Item, piecesOf, spiritBody } from '#content/ids';
import { packId, resourceBoxId } from '#content/items/boxes';
import { curioOf, fateShard } from '#content/items/curios';
import { goods, resource } from '#core/text/rewards';
import { ECampType, EHeadResType, EQualityType } from '#enums';
import { gain } from '#server/owned/things';
import type { Step } from '../Progress';

/** What is left over from each stage, to be spent in the windows. */
const SAVINGS = [
  resource(EHeadResType.COIN, 20_000),
  resource(EHeadResType.ROLEEXP, 20_000),
  resource(EHeadResType.LING_SHI, 200),
  goods(Item.BREAKTHROUGH_PILL, 10),
  goods(Item.RECRUIT_TICKET),
];

/** Found on the way and not used yet: something for every tab of the bag and every page of its tips. */
const FINDS = [
  ...[0, 1, 2, 3, 4, 5].map(kind => goods(resourceBoxId(kind, kind % 4), 3)),
  ...[0, 1, 3, 4].map(pack => goods(packId(pack), 2)),
  goods(curioOf(1), 1),
  goods(curioOf(2), 1),
  goods(fateShard(2), 12),
  goods(fateShard(4), 3),
  goods(spiritBody(ECampType.NONE, EQualityType.DONGFU), 2),
  goods(piecesOf(roleIdeas[0].id), 75),
  goods(piecesOf(roleIdeas[1].id), 8),
];

export const items: Step = (player, { stage }) => {
  if (stage === 0) return;
  const savings = SAVINGS.map(thing => ({ ...thing, number: thing.number * stage }));
  gain(player, [...savings, ...FINDS]);
};
