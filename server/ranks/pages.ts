import { RANK_PAGE_SIZE } from '#core/opening/rankHall';
import { ERankChange, type ERankType } from '#enums';
import type { GetRankInfoV2, RankV2Entry, RankValInfo } from '#protocol/rankV2';
import type { Draft } from '#protocol/wire';
import type { GameServer } from '../frame/GameServer';
import type { Player } from '../frame/Player';
import type { InRealm } from '../frame/state';
import { cardOf } from '../people/cards';
import { type Board, type Placed, RankList } from './RankList';

export const rankListsOf = ({ features }: GameServer): RankList[] =>
  features.flatMap(feature => feature.rankLists ?? []);

/** A list that no feature keeps is an empty one. */
export const listOf = ({ server }: InRealm, type: ERankType): RankList =>
  rankListsOf(server).find(list => list.type === type) ?? new RankList(type);

function changeOf({ place, was }: Placed): ERankChange {
  if (!was || was === place) return ERankChange.NONE;
  return place < was ? ERankChange.UP : ERankChange.DOWN;
}

function entryOf({ rules }: RankList, board: Board, placed: Placed): Draft<RankV2Entry> {
  const { id, place, value, time } = placed;
  const holder = rules.holderOf ? undefined : board.server.player(id);
  const player = holder && { ...cardOf(holder), time, serverName: holder.realm.name };
  return { id, rank: place, value, change: changeOf(placed), info: { player, ...rules.infoOf?.(board, placed) } };
}

/** Pages count from 1. Only the holders that it shows are read. */
export function pageOf(player: Player, rankType: ERankType, page: number): Draft<GetRankInfoV2> {
  const list = listOf(player, rankType);
  const board = list.boardOf(player);
  const scores = list.scores(board);
  const shown = scores.slice(0, player.server.content.rankConfigTpl.getTpl(rankType).showAmount() || undefined);
  const first = (page - 1) * RANK_PAGE_SIZE;
  const ranks = shown
    .slice(first, first + RANK_PAGE_SIZE)
    .map((score, index) => entryOf(list, board, { ...score, place: first + index + 1 }));
  return { rankType, page, ranks, my: entryOf(list, board, list.placed(board, list.holderOf(player), scores)) };
}

/**
 * A player's place and value in a list, for the morning's news. Without a place there is no `playerInfo`, and the news
 * leaves the list out.
 */
export function standingOf(player: Player, rankType: ERankType): Draft<RankValInfo> {
  const list = listOf(player, rankType);
  const { place, value } = list.placed(list.boardOf(player), list.holderOf(player));
  return { rankType, rank: place, value, playerInfo: place > 0 ? cardOf(player) : undefined };
}
