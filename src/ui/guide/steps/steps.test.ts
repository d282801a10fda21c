import { afterEach, expect, test, vi } from 'vitest';
import { HubApi } from '#app/http/HubApi';
import { guideTexts } from '#content/main/guideTexts';
import { guideSteps, ENoviceStepType as Step } from '#enums';
import { setEdition } from '#testing/setEdition';
import { GuideAIReport } from '../reports';
import { checkGuideModelTipsText, GuideStepConfigMap, getGuideUtilsConfig, indexesOf } from './config';
import { isExcludeGuidModelStep, noviceChain } from './lists';

afterEach(() => setEdition());

test('every step has its indexes, and every text is written and used', () => {
  expect(guideSteps.filter(step => !GuideStepConfigMap[step])).toEqual([Step.ALL]);
  const used = new Set(guideSteps.flatMap(step => indexesOf(step).flatMap(({ tipsText }) => tipsText ?? [])));
  const ofTheOverlay = ['guide.name', 'guide.skip', 'guide.touchToGoOn', 'guide_tips_click'];
  expect([...used, ...ofTheOverlay].sort()).toEqual(Object.keys(guideTexts).sort());
});

test.each([
  [undefined, Step.BATTLE_STAGE_1_1, Step.FIRST_RECHARGE_2, Step.ENDLESS_LILIAN, 'guide.miniGame'],
  ['tower', Step.ENDLESS_DIALOG, Step.ENDLESS_LILIAN, Step.FUNCTION_RECRUIT, 'guide.miniGame'],
  ['dog', Step.MINI_GAME_1, Step.FIRST_RECHARGE_2, Step.FUNCTION_GUILD1_AI, 'guide.miniGameDog'],
] as const)('the chain of the edition %s leads from its first step to its last', (edition, first, last, left, text) => {
  setEdition(edition);
  const played: Step[] = [];
  for (let step: Step | undefined = first; step; step = getGuideUtilsConfig(step, -1).nextStep) played.push(step);
  expect(played).toEqual(noviceChain());
  expect(played.at(-1)).toBe(last);
  expect(isExcludeGuidModelStep(left)).toBe(true);
  expect(checkGuideModelTipsText(getGuideUtilsConfig(Step.MINI_GAME_1).tipsText!)).toBe(text);
});

test('milestones are reported by their numbers, in the tower edition only', () => {
  const report = vi.spyOn(HubApi, 'reportJsonData').mockImplementation(() => {});
  const reportAll = () => {
    GuideAIReport.reportStepIdx(Step.ENDLESS_BATTLE_1_1, 0, 'open');
    GuideAIReport.reportStepIdx(Step.ENDLESS_BATTLE_1_1, 0, 'close');
    GuideAIReport.reportStage(1, 'battle', 'win');
    GuideAIReport.reportStage(3, 'battle', 'win');
    GuideAIReport.reportStepIdx(Step.FUNCTION_FATE_TRAVEL, 1, 'close');
    GuideAIReport.reportStepIdx(Step.FUNCTION_EQUIP_BOSS, 3, 'close');
    GuideAIReport.reportKeyStr('none');
  };
  reportAll();
  setEdition('tower');
  reportAll();
  expect(report.mock.calls.map(([{ data }]) => JSON.parse(data).id)).toEqual([4, 75, 101, 139]);
});
