import { Configure } from '#core/settings/Configure';
import { ENoviceGuideType, guideSteps, ENoviceStepType as Step } from '#enums';

const STEPS_OF_A_KIND = 1000;

export const getGuideType = (step: Step): ENoviceGuideType => Math.floor(step / STEPS_OF_A_KIND);

export const stepsOfKind = (kind: ENoviceGuideType): Step[] => guideSteps.filter(step => getGuideType(step) === kind);

/** Hints give way to every other overlay. */
export const hintKinds: readonly ENoviceGuideType[] = [ENoviceGuideType.CUSTOM, ENoviceGuideType.WEAK];

/** By stage id, from 1. */
export const stageStepList: readonly Step[] = [
  Step.BATTLE_STAGE_1_1,
  Step.BATTLE_STAGE_1_2,
  Step.BATTLE_STAGE_1_3,
  Step.BATTLE_STAGE_1_4,
  Step.BATTLE_STAGE_1_5,
];

/** The first layers of the tower's first grades. */
// biome-ignore format: a grade a line
export const endlessBattleSteps: readonly (readonly Step[])[] = [
  [
    Step.ENDLESS_BATTLE_1_1, Step.ENDLESS_BATTLE_1_2, Step.ENDLESS_BATTLE_1_3, Step.ENDLESS_BATTLE_1_4,
    Step.ENDLESS_BATTLE_1_5, Step.ENDLESS_BATTLE_1_6, Step.ENDLESS_BATTLE_1_7,
  ],
  [Step.ENDLESS_BATTLE_2_1, Step.ENDLESS_BATTLE_2_2],
  [Step.ENDLESS_BATTLE_3_1, Step.ENDLESS_BATTLE_3_2],
];
export const endlessBattleStepList: readonly Step[] = endlessBattleSteps.flat();
export const endlessBattleStepNumList: readonly number[] = endlessBattleSteps.map(steps => steps.length);
export const endlessLiLianBattleStepList: readonly Step[] = [Step.ENDLESS_LILIAN];

/** By stage id, from 1. */
// biome-ignore format: a plain row of numbers
export const miniGameStepList: readonly Step[] = [
  Step.MINI_GAME_1, Step.MINI_GAME_2, Step.MINI_GAME_3, Step.MINI_GAME_4,
  Step.MINI_GAME_5, Step.MINI_GAME_6, Step.MINI_GAME_7, Step.MINI_GAME_8,
];

/** The last steps of the two chains for newcomers. */
export const noviceFinishStepList: readonly Step[] = [Step.FIRST_RECHARGE_2, Step.ENDLESS_LILIAN];

export const failFinishStepList: readonly Step[] = [
  Step.FAIL_ROLE_BREAK,
  Step.FAIL_ENDLESS_ROLE_BREAK,
  Step.FAIL_BZS_BATTLE,
  Step.FAIL_BZS_BOSS_EXIT,
];

/** The last step of the chain that a step after a defeat belongs to. */
export const failFinishOf = (step: Step): Step => failFinishStepList.find(last => last >= step) ?? Step.NONE;

/** Where several tours could begin, the first one does. */
export const functionStartStepList: readonly Step[] = [
  Step.FUNCTION_FATE_TRAVEL_START,
  Step.FUNCTION_FAST_HANG_UP_START,
  Step.FUNCTION_RECRUIT_START,
  Step.FUNCTION_ROLE_UP_QUALITY_START,
  Step.FUNCTION_BZS_START,
  Step.FUNCTION_LJF_START,
  Step.FUNCTION_ROLE_BOOKS_START,
  Step.FUNCTION_GUILD_START,
  Step.FUNCTION_XYT_START,
  Step.FUNCTION_JI_YUAN_XUAN_SHANG_START,
  Step.FUNCTION_EQUIP_BOSS_START,
  Step.FUNCTION_CHUAN_DAO_PING_START,
  Step.FUNCTION_SYDT_START,
  Step.FUNCTION_GXZD_START,
  Step.FUNCTION_KTHH_START,
];

/** Nothing leads to these: they wait until the player comes by, and hold up no other step. */
export const waitingSteps: readonly Step[] = [
  Step.ROLE_SELECT_1,
  Step.ROLE_SELECT_2,
  Step.ENDLESS_FIRST_POSITION,
  Step.FUNCTION_GUILD2,
  Step.FAIL_BZS_RESULT_CLOSE,
  Step.FAIL_RESULT_CLOSE,
  Step.FAIL_ENDLESS_RESULT_CLOSE,
  Step.FAIL_BZS_BOSS_DIALOG_CLOSE,
];

const notInTower: readonly Step[] = [
  Step.FUNCTION_RECRUIT_START,
  Step.FUNCTION_RECRUIT,
  Step.FUNCTION_ROLE_UP_QUALITY_START,
  Step.FUNCTION_ROLE_UP_QUALITY,
  Step.FUNCTION_GUILD_START,
  Step.FUNCTION_GUILD1,
  Step.FUNCTION_GUILD2,
  Step.FUNCTION_GUILD1_AI,
];

/** Whether the running edition leaves the step out. */
export function isExcludeGuidModelStep(step: Step): boolean {
  const isMiniGame = step >= Step.MINI_GAME_1 && step <= Step.MINI_GAME_REWARD_2;
  if (isMiniGame && !Configure.enableMiniGameGuide) return true;
  if (Configure.isEndlessTowerModel)
    return (step > Step.NONE && step < Step.ENDLESS_DIALOG) || notInTower.includes(step);
  return (step >= Step.ENDLESS_DIALOG && step < Step.ALL) || step === Step.FUNCTION_GUILD1_AI;
}

const noviceSteps = stepsOfKind(ENoviceGuideType.NOVICE);

/** What a newcomer of the running edition plays, in order. */
export const noviceChain = (): Step[] =>
  noviceSteps.filter(step => step !== Step.ALL && !waitingSteps.includes(step) && !isExcludeGuidModelStep(step));
