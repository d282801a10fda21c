import type { Node, Size, Vec2 } from '#engine';

export type GuideStep =
  | 'RECRUIT'
  | 'ENDLESS_RECRUIT_1'
  | 'ENDLESS_RECRUIT_10'
  | 'ENDLESS_ROLE_UP_QUALITY'
  | 'FUNCTION_RECRUIT'
  | 'FUNCTION_ENDLESS_RECRUIT'
  | 'FUNCTION_ROLE_UP_QUALITY'
  | 'FUNCTION_BZS'
  | 'FUNCTION_EQUIP_BOSS'
  | 'FUNCTION_LJF'
  | 'FUNCTION_XYT'
  | 'FUNCTION_JI_YUAN_XUAN_SHANG'
  | 'FAIL_BZS_BATTLE'
  | 'FUNCTION_CHUAN_DAO_PING'
  | 'FUNCTION_SYDT'
  | 'FUNCTION_GXZD'
  | 'FUNCTION_KTHH'
  | 'CUSTOM_RECRUIT';

export interface NextStep {
  readonly nextStep: GuideStep;
  readonly nextStepIdx: number;
}

export interface GuideOverlay {
  readonly step: GuideStep;
  readonly window: Node;
  readonly maskNode?: Node;
  readonly maskSize?: Size;
  readonly maskPos?: Vec2;
}
