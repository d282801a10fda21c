import { elements } from '#config/elements';
import { equipmentId, Item, spiritBody, stageId } from '#content/ids';
import { equipmentAt, levelAt, qualityAt } from '#content/stage/pace';
import { goods } from '#core/text/rewards';
import { ECampType, EFormationType, EOutlineType, EQualityType } from '#enums';
import { EQUIP_PLACES } from '#roles/rules/equipment';
import { levelCosts, ownMaxLevelAt } from '#roles/rules/levels';
import { ERiseMaterial, riseCosts } from '#roles/rules/rise';
import { wearAll } from '#server/features/gear/equip/wearing';
import { activateBooks } from '#server/features/roles/codex';
import { raiseRoleLevel } from '#server/features/roles/levels';
import { saveLineUp } from '#server/features/roles/lineUps';
import { raiseQuality } from '#server/features/roles/rise';
import { activateTalent, chooseTalentAttr, raiseTalentAttr } from '#server/features/roles/talents';
import type { Player } from '#server/frame/Player';
import { armoury } from '#server/owned/equipment';
import { pushPower } from '#server/owned/power';
import { gainRoles, type OwnedRole, rowOfRole } from '#server/owned/roles';
import { gain, toThings } from '#server/owned/things';
import { LATE_STAGE, type Step } from '../Progress';

/** By slot: two walls, two healers, and two who strike. */
const TEAM = [1026, 1002, 1013, 1015, 1005, 1003];
/** Who else has come by the third chapter. */
const BENCH = [1006, 1008, 1016, 1028, 1009, 1020, 1029];
/** And by the end: rare roles, and copies enough for single rises and for several at once. */
const LATE_BENCH = [
  1001, 1012, 1021, 1022, 1031, 1033, 1003, 1004, 1004, 1006, 1006, 1016, 1016, 1036, 1036, 1036, 1042, 1044,
];

/**
 * Qualities by which the team has risen further behind the fourth chapter. A team made at once lacks the arts that
 * others have learned by then, and this makes up for them.
 */
const RISES_FOR_ARTS = 3;
const wantedQuality = (stage: number): EQualityType => qualityAt(stage) + (stage > stageId(4, 10) ? RISES_FOR_ARTS : 0);

/** Hands over materials for the next rise. Copies of the role serve for every entry that takes roles. */
export function readyToRise(player: Player, role: OwnedRole) {
  const costs = riseCosts(player.server.content, rowOfRole(player, role.id), role.quality);
  const targetRoleIds = costs.flatMap(cost => {
    const units = (id: number) => Array.from({ length: cost.num() }, () => id);
    if (cost.subType() !== ERiseMaterial.SPIRIT_BODY)
      return gainRoles(player, units(role.id)).map(one => one.instanceId);
    const body = spiritBody(ECampType.NONE, cost.quality());
    gain(player, [goods(body, cost.num())]);
    return units(body);
  });
  return { roleId: role.instanceId, targetRoleIds };
}

export const riseOnce = (player: Player, role: OwnedRole): void => raiseQuality(player, readyToRise(player, role));

function raiseTo(player: Player, role: OwnedRole, wanted: number): void {
  const { content } = player.server;
  const level = Math.min(wanted, ownMaxLevelAt(content, role.quality));
  if (level <= role.level) return;
  gain(player, levelCosts(content, role.level, level) ?? []);
  raiseRoleLevel(player, role.instanceId, level - role.level);
}

/** Hands over a piece for each place; the plainer ones are made for everybody. */
function gainOutfit(player: Player, quality: EQualityType, outline: EOutlineType): number[] {
  const maker = quality > EQualityType.DONGFU ? outline : EOutlineType.NONE;
  const outfit = EQUIP_PLACES.map(place => goods(equipmentId(place, quality, maker)));
  gain(player, outfit);
  return armoury(player)
    .pieces.slice(-outfit.length)
    .map(piece => piece.instanceId);
}

/** The first slot only, so that the second one waits to be filled. */
function teachTalent(player: Player, { id, instanceId }: OwnedRole): void {
  activateTalent(player, instanceId, elements(rowOfRole(player, id), 'talentId')[0]);
  chooseTalentAttr(player, instanceId, 1, [1]);
  gain(player, toThings(elements(player.server.content.talentLevelTpl.getTpl(1, 1), 'cost')));
  raiseTalentAttr(player, instanceId, 1);
}

function giveLateThings(player: Player, team: readonly OwnedRole[]): void {
  for (const role of team) teachTalent(player, role);
  activateBooks(player, TEAM);
  gainRoles(player, LATE_BENCH);
  gainOutfit(player, EQualityType.JINDAN, EOutlineType.ATTACK);
  gainOutfit(player, EQualityType.ZHUHUN, EOutlineType.NONE);
  gain(player, [
    goods(Item.TALENT_DEW, 200),
    goods(spiritBody(ECampType.NONE, EQualityType.DONGFU), 3),
    goods(spiritBody(ECampType.WARRIOR, EQualityType.GUANHAI), 2),
  ]);
}

/** A team as strong as the stage expects, saved as the line-up of the campaign. */
export const roles: Step = (player, { stage }) => {
  if (stage === 0) return;
  const team = gainRoles(player, TEAM);
  for (const role of team) {
    while (role.quality < wantedQuality(stage)) riseOnce(player, role);
    raiseTo(player, role, levelAt(stage));
    const outline = rowOfRole(player, role.id).outline();
    wearAll(player, role.instanceId, gainOutfit(player, equipmentAt(stage), outline));
  }
  saveLineUp(player, { type: EFormationType.MAIN, roleIds: team.map(role => role.instanceId), jointSpellIds: [] });
  gainRoles(player, BENCH);
  if (stage >= LATE_STAGE) giveLateThings(player, team);
  pushPower(player);
};
