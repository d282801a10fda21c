import { ErrorCode } from '#enums';
import { RoleService } from '#protocol/role';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { playerState, realmState } from '#server/frame/state';

/** By recommended line-up, how many players of the realm like it. */
const counts = realmState('lineUpLikes', (): { [id: number]: number } => ({}));
const liked = playerState('likedLineUps', (): number[] => []);

const infoOf = (player: Player, id: number) => ({
  id,
  count: player.server.content.formationRecommend.getTpl(id).defaultCount() + (counts(player)[id] ?? 0),
});

/** A second like takes the first back. */
export function toggleLike(player: Player, id: number): void {
  const { constantTpl, formationRecommend } = player.server.content;
  allow(id > 0 && formationRecommend.getTpl(id).id() === id, ErrorCode.ERROR_PARAMETER);
  const own = liked(player);
  const like = !own.includes(id);
  allow(!like || own.length < constantTpl.getConstantValue('formation.like.max.num'), ErrorCode.NUMBER_NOT_ENOUGH);
  if (like) own.push(id);
  else own.splice(own.indexOf(id), 1);
  counts(player)[id] = (counts(player)[id] ?? 0) + (like ? 1 : -1);
  player.service(RoleService).FormationLikeUpdate({ info: infoOf(player, id), like });
}

export function pushLikes(player: Player): void {
  const infos = Object.keys(counts(player)).map(id => infoOf(player, Number(id)));
  player.service(RoleService).FormationLikeInfoRes({ infos, likeIds: liked(player) });
}
