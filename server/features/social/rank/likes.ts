import { elements } from '#config/elements';
import { PODIUM_PLACES } from '#core/opening/rankHall';
import { ERankType, ErrorCode } from '#enums';
import { type RankLikeInfo, RankV2Service } from '#protocol/rankV2';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { dailyState, playerState } from '#server/frame/state';
import { reward, toThings } from '#server/owned/things';
import { ageOf } from '#server/people/age';
import { Dice } from '#server/people/Dice';
import { listOf } from '#server/ranks/pages';

/** The lists whose screens have like buttons. */
const LIKED_LISTS: readonly ERankType[] = [ERankType.POWER, ERankType.HONOR_HOUSE];
/** What a computer-run leader gets a day from the others. */
const MADE_UP_LIKES = { least: 3, most: 9 };

const givenToday = dailyState('likesGiven', (): { readonly type: ERankType; readonly id: number }[] => []);
const received = playerState('likes', () => ({}) as { [type: number]: number | undefined });

function leadersOf(player: Player, type: ERankType): Player[] {
  const list = listOf(player, type);
  const podium = list.scores(list.boardOf(player)).slice(0, PODIUM_PLACES);
  return podium.map(({ id }) => player.server.player(id)!);
}

function likesOf(leader: Player, type: ERankType): number {
  const given = received(leader)[type] ?? 0;
  if (!leader.isComputerRun) return given;
  const daily = new Dice(leader.server.seed, 'likes', leader.id).between(MADE_UP_LIKES.least, MADE_UP_LIKES.most);
  return given + Math.floor(daily * (ageOf(leader) + 1));
}

function infoOf(player: Player, rankType: ERankType): RankLikeInfo {
  const liked = givenToday(player).flatMap(({ type, id }) => (type === rankType ? [id] : []));
  const likes = leadersOf(player, rankType).map(leader => likesOf(leader, rankType));
  return { rankType, num: liked.length, likes, liked };
}

export function pushLikes(player: Player): void {
  player.service(RankV2Service).RankLikeInfoMsg({ infos: LIKED_LISTS.map(type => infoOf(player, type)) });
}

/** Each of a list's first three once a day, from one allowance for all lists. */
export function like(player: Player, type: ERankType, id: number): void {
  allow(LIKED_LISTS.includes(type), ErrorCode.ERROR_PARAMETER);
  listOf(player, type).rules.checkLike?.(player);
  const leader = leadersOf(player, type).find(one => one.id === id);
  const row = player.server.content.rankConfigTpl.getTpl(type);
  const given = givenToday(player);
  allow(leader !== undefined, ErrorCode.RANK_NOT_ON_PODIUM);
  allow(given.length < row.dailyLikeTimes(), ErrorCode.RANK_NO_LIKES_LEFT);
  allow(!given.some(one => one.type === type && one.id === id), ErrorCode.RANK_LIKED_TODAY);
  given.push({ type, id });
  received(leader)[type] = (received(leader)[type] ?? 0) + 1;
  reward(player, toThings(elements(row, 'likeReward')));
  const service = player.service(RankV2Service);
  service.RankLikeRes();
  service.RankLikeMsg({ infos: [infoOf(player, type)] });
}
