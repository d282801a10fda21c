import { BOX_DRAWN, ENEMY_ANGER_SCALE, type NodePlace } from '#features/towers/xuanYuan/rules';
import { type XuanYuanNpcRole, XuanYuanService } from '#protocol/xuanYuan';
import type { Player } from '#server/frame/Player';
import { makeFighter } from '../../roles/fighter';
import { woundsIn } from '../run';
import { enemyWounds } from './enemies';
import { ascent, findNode, type PlatformNode, placeOfOffer, roundEnd, type Supporter } from './state';

function supporterInfo(player: Player, role: Supporter): XuanYuanNpcRole {
  const { instanceId, roleId, level, quality, power } = makeFighter(player.server.content, role);
  const { health, anger } = woundsIn(ascent(player).run, instanceId, 0);
  return { instanceId, roleId, level, quality, power, hp: health, anger };
}

export function partyOf(player: Player) {
  const { run, supporters } = ascent(player);
  const all = Object.entries(run.wounds).map(([id, { health, anger }]) => ({ id: Number(id), hp: health, anger }));
  return { roleHps: all.filter(({ id }) => id > 0), npcRoles: supporters.map(role => supporterInfo(player, role)) };
}

export const pushParty = (player: Player): void =>
  player.service(XuanYuanService).UpdateXuanYuanRoleHpMsg(partyOf(player));

function nodeInfo(player: Player, node: PlatformNode) {
  const { pos, status, type, npcId, arrayId } = node;
  const wounds = enemyWounds(player.server.content, node);
  const angers = wounds.map(({ anger }) => anger * ENEMY_ANGER_SCALE);
  return { pos, status, type, npcId, arrayId, hps: wounds.map(({ health }) => health), angers };
}

export function pushPlatform(player: Player): void {
  const { stageId, chapter, difficulty, isBoxDrawn, layers } = ascent(player);
  const offer = placeOfOffer(player);
  player.service(XuanYuanService).GetXuanYuanResponse({
    stageId,
    chapter,
    difficalty: difficulty,
    status: isBoxDrawn ? BOX_DRAWN : 0,
    infos: layers.map(({ layer, infos }) => ({ layer, infos: infos.map(node => nodeInfo(player, node)) })),
    endTime: roundEnd(player),
    buffLayer: offer.layer,
    buffPos: offer.pos,
  });
}

export function pushNodeContent(player: Player, { layer, pos }: NodePlace): void {
  const { goodsIds, soldIds, supporters = [] } = findNode(player, { layer, pos }) ?? {};
  const npcRoleInfos = supporters.map(role => supporterInfo(player, role));
  player.service(XuanYuanService).GetXuanYuanEventResponse({ layer, pos, goodsIds, soldIds, npcRoleInfos });
}
