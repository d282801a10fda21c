import { CompBase } from '#core/CompBase';
import { Event1 } from '#core/Event';
import type { Node } from '#engine';
import type { GuideOverlay, GuideStep, NextStep } from './steps';

export class Guide extends CompBase {
  readonly evtNoviceGuideShowNext = new Event1<NextStep>(this);

  /** The first of some steps that is due. */
  getGuideStepTypeByList(_steps: readonly GuideStep[]): GuideStep | undefined {
    return undefined;
  }

  hasShowNoviceStepType(_step: GuideStep, _stepIdx?: number): boolean {
    return false;
  }

  showNextGuide(next: NextStep): void {
    this.evtNoviceGuideShowNext.trigger(next);
  }

  noviceConfigGuide(_overlay: GuideOverlay, _next?: NextStep, _parent?: Node, _stepIdx = 0): void {}

  closeNoviceGuide(_close: { readonly step: GuideStep; readonly isNotStep: boolean }): void {}
}
