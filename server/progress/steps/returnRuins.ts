import { FULL_HEALTH } from '#battle/rules/wounds';
import { resource } from '#core/text/rewards';
import { EFormationType, EFunctionOpenId, EHeadResType } from '#enums';
import { savedLineUp, saveLineUp } from '#server/features/roles/lineUps';
import { descent, firstClears } from '#server/features/towers/returnRuins/state';
import { nextWave, passWave } from '#server/features/towers/returnRuins/waves';
import { takeBuff } from '#server/features/towers/run';
import { gain } from '#server/owned/things';
import { isOpen } from '#server/rules/opening';
import type { Step } from '../Progress';

const WAVES_PER_STAGE = 0.25;
const SILVER = 600;
/** How much more health each place of the line-up has lost than the one before it. */
const WOUND = FULL_HEALTH / 10;

/** Stands in the middle of a stage, somewhat hurt. The reward of the stage before it waits. */
export const returnRuins: Step = (player, { stage }) => {
  if (!isOpen(player, EFunctionOpenId.RETURN_RUINS)) return;
  const state = descent(player);
  for (let won = 1; won <= stage * WAVES_PER_STAGE; won++) {
    passWave(player, nextWave(player)!);
    if (state.run.offer.length > 0) takeBuff(state.run, state.run.offer[0]);
  }
  for (let id = 1; id < state.stageId - 1; id++) firstClears(player).stageIds.push(id);
  const team = savedLineUp(player, EFormationType.MAIN);
  for (const [slot, id] of team.roleIds.entries())
    if (id) state.run.wounds[id] = { health: FULL_HEALTH - slot * WOUND, anger: 15 * slot };
  saveLineUp(player, { ...team, type: EFormationType.RETURN_RUINS });
  gain(player, [resource(EHeadResType.RUINS_SILVER, SILVER)]);
};
