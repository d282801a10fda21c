import { EGuideTipsType, type EMenuFrameTabType, type ENoviceStepType, type EXiuXingType } from '#enums';
import type { StepConfig } from './records';
import { doorSpot, type Spot, tabSpot } from './Spot';

// Short forms for the step tables. Texts are named without the "guide." of their keys.

/** The indexes of each step, from 0. All but the last lead to the next one by themselves. */
export type StepTable = { readonly [Step in ENoviceStepType]?: readonly StepConfig[] };

const saying = (tipsType: EGuideTipsType, text?: string): StepConfig =>
  text ? { tipsType, tipsText: `guide.${text}` } : {};

/** The player can tap nothing else. */
export const press = (spot: Spot, text?: string, more?: StepConfig): StepConfig => ({
  spot,
  isStrong: true,
  isScaleAni: true,
  ...saying(EGuideTipsType.TIPS_BOX, text),
  ...more,
});

/** A hand that the player may overlook. */
export const hint = (spot: Spot, text?: string, more?: StepConfig): StepConfig => ({
  spot,
  ...saying(EGuideTipsType.TIPS_POPUP, text),
  ...more,
});

/** The guide's figure, the spirit of a wick, says something on a screen. A touch anywhere goes on. */
export const talk = (spot: Spot, text: string, more?: StepConfig): StepConfig => ({
  spot,
  isStrong: true,
  isTextAni: true,
  ...saying(EGuideTipsType.TIPS_SPINE, text),
  ...more,
});

/** Out of all windows and to a tab; passed over while that tab is selected. */
export const toTab = (tab: EMenuFrameTabType, text?: string): StepConfig =>
  press(tabSpot(tab), text, { way: ['close'] });

export const door = (type: EXiuXingType, text?: string): StepConfig => press(doorSpot(type), text);

/** An empty index, so that those after it keep their numbers. */
export const unused: StepConfig = {};

/** For a last tap that does not finish its step yet: a battle has to be won first. */
export const unfinished: StepConfig = { isNotStep: true };

export const raising = (nextStep: ENoviceStepType): StepConfig => ({ nextStep, nextStepWeak: true });

/** Returns the indexes with more settings for the last one. */
export const endingWith = (more: StepConfig, indexes: readonly StepConfig[]): StepConfig[] =>
  indexes.map((config, i) => (i === indexes.length - 1 ? { ...config, ...more } : config));
