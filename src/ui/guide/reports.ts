import { SDK } from '#app/channels/SDK';
import { HubApi } from '#app/http/HubApi';
import { Configure } from '#core/settings/Configure';
import type { ENoviceStepType } from '#enums';

/** Milestones of the tower edition; the report service knows each by its place. */
const guideAIReportIDList: readonly string[] = `
  none createUser enterGame firstDialog guide_close_102_0 guide_close_102_1 endless_enter_1 endless_win_1
  guide_close_103_0 none endless_win_2 guide_close_104_0 guide_close_104_1 guide_close_104_2 guide_close_105_2
  guide_close_106_2 guide_close_106_3 endless_enter_3 endless_win_3 guide_close_107_0 none endless_win_4
  guide_close_108_0 guide_close_108_1 guide_close_108_2 endless_enter_5 endless_win_5 guide_close_109_0
  endless_enter_6 endless_win_6 guide_close_110_0 endless_enter_7 endless_win_7 guide_close_112_1 none endless_win_8
  guide_close_113_0 guide_close_113_1 guide_close_113_2 guide_close_114_3 guide_close_114_4 endless_enter_9
  endless_win_9 endless_win_10 endless_win_11 endless_win_12 endless_win_13 endless_win_14 guide_close_116_0 none
  endless_win_15 guide_close_117_0 guide_close_117_1 guide_close_117_2 guide_close_118_3 guide_close_118_4
  guide_close_119_1 guide_close_119_2 endless_enter_16 endless_win_16 endless_win_17 endless_win_18 endless_win_19
  endless_win_20 endless_win_21 none none none none none guide_close_128_0 guide_close_129_0 guide_close_129_1
  guide_close_129_2 battle_enter_1 battle_win_1 guide_close_2082_1 guide_close_2082_2 guide_close_2082_3
  guide_close_2082_4 guide_close_2082_6 guide_close_2022_0 guide_close_2022_1 guide_close_2022_2 guide_close_2022_4
  guide_close_2032_1 guide_close_2042_0 guide_close_2042_1 guide_close_2042_2 guide_close_2042_3 guide_close_2042_4
  guide_close_2052_0 guide_close_2052_1 guide_close_2052_2 guide_close_2052_3 guide_close_2052_4 guide_close_2064_0
  guide_close_2064_1 guide_close_2064_2 guide_close_2063_1 guide_close_2063_2 guide_close_2072_0 guide_close_2072_1
  guide_close_2072_2 guide_close_2072_3 guide_close_2072_4 guide_close_2086_0 guide_close_2086_1 guide_close_2086_2
  guide_close_2086_3 guide_close_2086_4 guide_close_2092_0 guide_close_2092_1 guide_close_2092_2 guide_close_2092_3
`
  .trim()
  .split(/\s+/);

const NOVICE_END = 75;
const FUNCTION_START = 100;
/** Wins from this stage on are no milestones. */
const BIG_STAGE = 2;

abstract class Reporter {
  abstract reportKeyStr(key: string): void;

  reportStepIdx(step: ENoviceStepType, stepIdx: number, action: 'open' | 'close'): void {
    this.reportKeyStr(`guide_${action}_${step}_${stepIdx}`);
  }

  reportStage(stage: number, kind: string, result: string): void {
    if (kind === 'battle' && result === 'win' && stage >= BIG_STAGE) return;
    this.reportKeyStr(`${kind}_${result}_${stage}`);
  }
}

class KeyReporter extends Reporter {
  reportKeyStr(key: string): void {
    HubApi.reportJsonData({ eventName: 'GuideKey', data: JSON.stringify({ key }) });
  }
}

class MilestoneReporter extends Reporter {
  reportKeyStr(key: string): void {
    const place = guideAIReportIDList.indexOf(key);
    if (place > 0) this.reportId(place > NOVICE_END ? place - NOVICE_END + FUNCTION_START : place);
  }

  reportId(id: number): void {
    if (Configure.isEndlessTowerModel) HubApi.reportJsonData({ eventName: 'GuideStep', data: JSON.stringify({ id }) });
  }
}

class BothReporters extends Reporter {
  reportKeyStr(key: string): void {
    GuideReport.reportKeyStr(key);
    GuideAIReport.reportKeyStr(key);
  }
}

export const GuideReport = new KeyReporter();
export const GuideAIReport = new MilestoneReporter();
export const GuideReports = new BothReporters();

export function reportGuideEnd(how: { readonly isSkip?: true }): void {
  HubApi.reportJsonData({ eventName: 'guide_end', data: JSON.stringify(how) });
  SDK.applyPlatFormatReport(JSON.stringify({ eventName: 'new_finish', eventProtites: {} }));
}
