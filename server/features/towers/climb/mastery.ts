import { CAMP_MOUNTAINS, EMasteryKind } from '#config/tables/climb';
import { ECampType, ErrorCode } from '#enums';
import { averageLayer, masteriesInForce, masteryBonus } from '#features/towers/climb/rules';
import type { Bonus } from '#roles/rules/Bonus';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { pushPower } from '#server/owned/power';
import type { OwnedRole } from '#server/owned/roles';
import { climbs, layersOf } from './state';

/** The next level of a camp's mountain, or one of its talents. */
export function takeMastery(player: Player, kind: number, id: number): void {
  const { climbAttrTpl } = player.server.content;
  const row = climbAttrTpl.getTpl(id);
  allow(CAMP_MOUNTAINS.includes(row.type()) && row.proficientType() === kind, ErrorCode.ERROR_PARAMETER);
  const mountain = climbs(player).mountains[row.type()];
  allow(row.layer() <= mountain.layer, ErrorCode.CONDITIONS_NOT_MET);
  if (kind === EMasteryKind.LEVEL) {
    const [, next] = climbAttrTpl.getLayerTpl(row.type(), mountain.layer, mountain);
    allow(next?.id() === id, ErrorCode.ERROR_PARAMETER);
    mountain.climbAttrId = id;
  } else {
    allow(!mountain.talentIds.includes(id), ErrorCode.NOT_CHANGE);
    mountain.talentIds.push(id);
  }
  pushPower(player);
}

export function masteryBonusOf(player: Player): (role: OwnedRole) => Bonus {
  const { content } = player.server;
  const rows = masteriesInForce(content, Object.values(climbs(player).mountains), averageLayer(layersOf(player)));
  return role => ({ attributes: masteryBonus(rows, content.roleTpl.getRoleTpl(role.id)?.camp() ?? ECampType.NONE) });
}
