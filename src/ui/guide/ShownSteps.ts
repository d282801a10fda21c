import { CompBase } from '#core/CompBase';
import { Event, Event1 } from '#core/Event';
import type { ENoviceGuideType, ENoviceStepType as Step } from '#enums';
import { getGuideType } from './steps/lists';
import type { CloseRecord, ScrollRecord } from './steps/records';

export interface ShownStep {
  readonly step: Step;
  readonly stepIdx: number;
}

export const overlayKey = ({ step, stepIdx }: ShownStep): string => `${step}-${stepIdx}`;

/** The part of the guide's model that knows the overlays which show or are on their way. */
export abstract class ShownSteps extends CompBase {
  readonly evtNoviceGuideTouch = new Event(this);
  /** Without a record every overlay closes. */
  readonly evtNoviceGuideClose = new Event<[record?: CloseRecord]>(this);
  readonly evtEnableScrolling = new Event1<ScrollRecord>(this);
  private _shown: readonly ShownStep[] = [];

  getShowNoviceStepTypeList(): readonly ShownStep[] {
    return this._shown;
  }

  addShowNoviceStepType(step: Step, stepIdx: number): void {
    this._shown = [...this._shown, { step, stepIdx }];
  }

  removeShowNoviceStepType(step: Step, stepIdx: number): void {
    this._shown = this._shown.filter(one => one.step !== step || one.stepIdx !== stepIdx);
  }

  hasShowNoviceStepType(step: Step, stepIdx?: number): boolean {
    return this._shown.some(one => one.step === step && one.stepIdx === (stepIdx ?? one.stepIdx));
  }

  /** Whether an overlay shows that has none of these kinds and keys. */
  hasShowNoviceExcludeGuideType(kinds: readonly ENoviceGuideType[], keys: readonly string[] = []): boolean {
    return this._shown.some(one => !kinds.includes(getGuideType(one.step)) && !keys.includes(overlayKey(one)));
  }

  /** Takes overlays away; nothing is finished and nothing follows. */
  closeCustomGuide(steps: readonly Step[]): void {
    for (const step of steps) this.evtNoviceGuideClose.trigger({ step, isNotStep: true, isNotNext: true });
  }
}
