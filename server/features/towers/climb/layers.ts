import { mountains } from '#battle/rules/mountains';
import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { Trigger } from '#content/ids';
import type { RewardItem } from '#core/text/rewards';
import { ECampType, EClimbType, EFightType, EFunctionOpenId, ErrorCode } from '#enums';
import { isOpenOn, winsLeft } from '#features/towers/climb/rules';
import { ClimbService } from '#protocol/climb';
import { fightMode, lineUp, npcs, type Side } from '#server/fights';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { pushPower } from '#server/owned/power';
import { findRole, rowOfRole } from '#server/owned/roles';
import { gain, toThings } from '#server/owned/things';
import { reachDeed } from '#server/rules/deeds';
import { allowOpen } from '#server/rules/opening';
import { type LineUp, savedLineUp } from '../../roles/lineUps';
import { layerLists } from './ranks';
import { climbPasses } from './records';
import { climbs, isUnlocked, layersOf, pushClimb, today } from './state';

export function layerRow(player: Player, climbId: number): tpl.ClimbTpl {
  const row = player.server.content.climbTpl.getTplById(climbId);
  allow(row !== null, ErrorCode.ERROR_PARAMETER);
  return row;
}

const isNext = (player: Player, row: tpl.ClimbTpl): boolean => row.layer() === layersOf(player)(row.type()) + 1;

/** Puts the player on a layer, without what lies on the way. */
export function reachLayer(player: Player, type: EClimbType, layer: number): void {
  climbs(player).mountains[type].layer = layer;
  layerLists.get(type)!.feed(player, player.id, layer);
  if (type === EClimbType.BUZHOU) reachDeed(player, Trigger.CLIMB_LAYERS, layer);
  // The mastery of all camps follows the layers by itself.
  else pushPower(player);
}

function winLayer(player: Player, row: tpl.ClimbTpl): RewardItem[] {
  const things = toThings(elements(row, 'dropResource'));
  today(player).wins[row.type()]++;
  reachLayer(player, row.type(), row.layer());
  gain(player, things);
  pushClimb(player);
  return things;
}

const climbFight = fightMode<{ id: number; skip: boolean }>(EFightType.CLIMB, (player, { id, skip }, outcome) => {
  const row = player.server.content.climbTpl.getTplById(id);
  if (!row || !outcome.isWin || !isNext(player, row)) return { id };
  const itemlist = winLayer(player, row);
  climbPasses.record(player, outcome, { id });
  const service = player.service(ClimbService);
  if (skip) service.FastChallengeClimbResponse();
  else service.ChallengeClimbResponse();
  return { id, itemlist };
});

/** Refuses a line-up for a camp's mountain in which somebody of another camp stands. */
export function checkCamp(player: Player, { type, roleIds }: LineUp): void {
  const camp = Object.values(mountains).find(([formation]) => formation === type)?.[1] ?? ECampType.NONE;
  const roles = roleIds.flatMap(id => findRole(player, id) ?? []);
  const isFit = camp === ECampType.NONE || roles.every(role => rowOfRole(player, role.id).camp() === camp);
  allow(isFit, ErrorCode.CAMP_ERROR);
}

function teamFor(player: Player, type: EClimbType): Side {
  const [formation] = mountains[type];
  // One that was saved long ago may still be mixed.
  checkCamp(player, savedLineUp(player, formation));
  return lineUp(player, formation);
}

export function challengeLayer(player: Player, climbId: number, skip: boolean): void {
  const { server } = player;
  const row = layerRow(player, climbId);
  const type = row.type();
  const mountain = server.content.climbUnlockTpl.getTpl(type);
  allow(isNext(player, row), ErrorCode.ERROR_PARAMETER);
  allow(isUnlocked(player, type), ErrorCode.FUNCTION_NOT_UNLOCK);
  allow(isOpenOn(mountain, server.now()), ErrorCode.NOT_OPEN_TIME);
  allow(winsLeft(mountain, today(player).wins[type]) > 0, ErrorCode.NUMBER_NOT_ENOUGH);
  if (skip) allowOpen(player, EFunctionOpenId.SKIP_CLIMB);
  const wave = { own: teamFor(player, type), enemy: npcs(server.content, elements(row, 'npc')) };
  climbFight.begin(player, { id: climbId, skip }, [wave], { skip });
}
