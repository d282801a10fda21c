import { dal } from '#core/dal';
import { Configure } from '#core/settings/Configure';
import { UIRoot } from '#core/UIRoot';
import type { Vec2 } from '#engine';
import { EWindowType, EXiuXingType } from '#enums';
import type { GuideStep, NextStep } from '#ui/guide/steps';
import { WindowKit } from '#ui/kit/WindowKit';
import type { UnitIcon } from './UnitIcon';

/** The steps of the tutorial that point at an icon. Of those that are due, a tap closes the first one here. */
const STEPS: readonly GuideStep[] = [
  'RECRUIT',
  'ENDLESS_RECRUIT_1',
  'ENDLESS_RECRUIT_10',
  'ENDLESS_ROLE_UP_QUALITY',
  'FUNCTION_RECRUIT',
  'FUNCTION_ENDLESS_RECRUIT',
  'FUNCTION_ROLE_UP_QUALITY',
  'FUNCTION_BZS',
  'FUNCTION_EQUIP_BOSS',
  'FUNCTION_LJF',
  'FUNCTION_XYT',
  'FUNCTION_JI_YUAN_XUAN_SHANG',
  'FAIL_BZS_BATTLE',
  'FUNCTION_CHUAN_DAO_PING',
  'FUNCTION_SYDT',
  'FUNCTION_GXZD',
  'FUNCTION_KTHH',
];

/** The steps that lead to a mode, the hole over its icon, and which part of the step this is. */
interface Pointer {
  readonly steps: readonly GuideStep[];
  /** As large as the icon where it is not given. */
  readonly size?: number;
  readonly offset?: Vec2;
  readonly index?: number;
}

const pointers: { readonly [Type in EXiuXingType]?: Pointer } = {
  [EXiuXingType.ZHAO_MU]: {
    steps: ['RECRUIT', 'ENDLESS_RECRUIT_1', 'ENDLESS_RECRUIT_10', 'FUNCTION_RECRUIT', 'FUNCTION_ENDLESS_RECRUIT'],
    size: 200,
  },
  [EXiuXingType.PO_JING_TAI]: {
    steps: ['FUNCTION_ROLE_UP_QUALITY', 'ENDLESS_ROLE_UP_QUALITY'],
    size: 250,
    offset: { x: -30, y: 0 },
    index: 3,
  },
  [EXiuXingType.BU_ZHOU]: { steps: ['FUNCTION_BZS', 'FAIL_BZS_BATTLE'], size: 110, offset: { x: 20, y: 0 } },
  [EXiuXingType.SHANG_GU_RU_QING]: { steps: ['FUNCTION_EQUIP_BOSS'], size: 200, offset: { x: 0, y: 20 } },
  [EXiuXingType.LUN_JIAN_FENG]: { steps: ['FUNCTION_LJF'] },
  [EXiuXingType.XUAN_YUAN]: { steps: ['FUNCTION_XYT'], size: 150, offset: { x: 0, y: -50 } },
  [EXiuXingType.JI_YUAN_XUAN_SHANG]: {
    steps: ['FUNCTION_JI_YUAN_XUAN_SHANG'],
    size: 150,
    offset: { x: -10, y: 0 },
  },
  [EXiuXingType.CHUANG_DAO_PING]: { steps: ['FUNCTION_CHUAN_DAO_PING'], size: 150 },
  [EXiuXingType.SHUI_YUE_DONG_TIAN]: { steps: ['FUNCTION_SYDT'], size: 150 },
  [EXiuXingType.GUI_XU]: { steps: ['FUNCTION_GXZD'], size: 60, offset: { x: 20, y: 0 } },
  [EXiuXingType.KAI_TUO_HONG_HUANG]: { steps: ['FUNCTION_KTHH'], size: 120 },
};

/** The tap on the icon was all that this step asked for. */
const ENDS_WITH_TAP: GuideStep = 'FUNCTION_GXZD';
/** Seconds before an overlay opens, in builds that ask for it. */
const PAUSE = 2;

/** Points at an icon when one of its steps is due. */
export async function showGuide(icon: UnitIcon, next?: NextStep): Promise<void> {
  if (Configure.enableGuideTimeout) await pause(icon.node.name);
  const { guide } = dal;
  if (!icon.isValid) return;
  const { steps, size, offset, index = 1 } = pointers[icon.unitType] ?? { steps: [] };
  const step = guide.getGuideStepTypeByList(steps);
  if (!step) {
    if (icon.unitType === EXiuXingType.ZHAO_MU) hintAtRecruitment(icon, next);
    return;
  }
  const isRecruiting = WindowKit.instance.getWindow(EWindowType.RECRUIT_MAIN) !== undefined;
  if (icon.unitType === EXiuXingType.ZHAO_MU && next?.nextStepIdx === 1 && isRecruiting) {
    guide.showNextGuide({ nextStep: next.nextStep, nextStepIdx: 2 });
    return;
  }
  const maskSize = size ? { width: size, height: size } : icon.node.size;
  const overlay = { step, maskNode: icon.node, maskSize, maskPos: offset, window: UIRoot.instance.hub };
  guide.noviceConfigGuide(overlay, next, undefined, index);
}

/** The player has found the icon. */
export function closeGuide(): void {
  const { guide } = dal;
  const step = guide.getGuideStepTypeByList(STEPS);
  if (step) guide.closeNoviceGuide({ step, isNotStep: step !== ENDS_WITH_TAP });
}

/** Reminds players who have not recruited for long. */
function hintAtRecruitment(icon: UnitIcon, next?: NextStep): void {
  const { guide } = dal;
  const step = guide.getGuideStepTypeByList(['CUSTOM_RECRUIT']);
  if (!step || guide.hasShowNoviceStepType(step, 1)) return;
  guide.noviceConfigGuide({ step, window: UIRoot.instance.hub }, next, icon.node, 1);
}

/** The overlay takes over the touch block when it opens. */
async function pause(tag: string): Promise<void> {
  const root = UIRoot.instance;
  root.showNotTouchLayer2(true, tag);
  await new Promise<void>(resolve => root.after(PAUSE, resolve));
  root.showNotTouchLayer2(false, tag);
}
