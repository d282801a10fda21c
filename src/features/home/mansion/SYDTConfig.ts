import { PathConfig } from '#core/PathConfig';
import type { Vec2 } from '#engine';
import { EFunctionOpenId, EHomeBuildID } from '#enums';
import { HomeEffect } from './art/effects';
import { BuildRes } from './HomeInfo';

export enum HomeTab {
  RAFFLE = '1',
  ARTS = '2',
  UPLIFT = '3',
  GARDEN = '4',
}

/** Loops over a picture. */
export interface PlaceEffect {
  readonly path: string;
  readonly animation: string;
  readonly scale: number;
  readonly y: number;
}

/** One of the four halls above the trees. */
export interface SpecialPlace {
  readonly key: number;
  readonly name: string;
  readonly res: `sydt_img_bg_${'jm' | 'xydf' | 'fss' | 'hdgj'}`;
  readonly position: Vec2;
  readonly zIndex: number;
  readonly redPointList: readonly string[];
  /** Where a tap leads; the mansion itself has a window instead. */
  readonly tab?: HomeTab;
  readonly systemFunctionId?: number;
  readonly effect?: PlaceEffect;
}

export const tabDots = {
  [HomeTab.RAFFLE]: ['shuiyuedongtian-xianyuandongfu'],
  [HomeTab.ARTS]: ['shuiyuedongtian-hedao'],
  [HomeTab.UPLIFT]: ['homeSecret'],
  [HomeTab.GARDEN]: ['shuiyuedongtian-storage', 'shuiyuedongtian-building', 'shuiyuedongtian-progress'],
};

export const SpacieIcon: readonly SpecialPlace[] = [
  {
    key: -1,
    name: 'sydt_build_name_1',
    res: 'sydt_img_bg_jm',
    position: { x: 300, y: 1352 },
    zIndex: 0,
    redPointList: ['shuiyuedongtian-building'],
  },
  {
    key: -2,
    name: 'sydt_build_name_3',
    res: 'sydt_img_bg_xydf',
    position: { x: 111, y: 1214 },
    zIndex: 1,
    redPointList: tabDots[HomeTab.RAFFLE],
    tab: HomeTab.RAFFLE,
    effect: { path: HomeEffect.GROTTO, animation: 'animation', scale: 0.7, y: 20 },
  },
  {
    key: -3,
    name: 'sydt_build_name_4',
    res: 'sydt_img_bg_fss',
    position: { x: 546, y: 1263 },
    zIndex: 2,
    redPointList: tabDots[HomeTab.UPLIFT],
    tab: HomeTab.UPLIFT,
    systemFunctionId: EFunctionOpenId.SECRET_PLACE,
    effect: { path: 'spine/ui/zhujue/dazuo', animation: 'dazuo', scale: 0.26, y: 0 },
  },
  {
    key: -4,
    name: 'sydt_build_name_2',
    res: 'sydt_img_bg_hdgj',
    position: { x: 346, y: 1107 },
    zIndex: 3,
    redPointList: tabDots[HomeTab.ARTS],
    tab: HomeTab.ARTS,
  },
];

const treeEffects: { readonly [Kind in EHomeBuildID]?: readonly [path: string, y: number] } = {
  [EHomeBuildID.PANTAO]: [HomeEffect.BLUE_TREE, 40],
  [EHomeBuildID.PUTI]: [HomeEffect.GREEN_TREE, 40],
  [EHomeBuildID.WUTONG]: [HomeEffect.GREEN_TREE, 70],
  [EHomeBuildID.ZHAOCAI]: [HomeEffect.YELLOW_TREE, 40],
};

export function SYDTGetBuildUnityEffectConfig(kind: EHomeBuildID): PlaceEffect | undefined {
  const effect = treeEffects[kind];
  return effect && { path: effect[0], y: effect[1], animation: 'lanshu', scale: 0.6 };
}

export const treePicture = (kind: EHomeBuildID): string => PathConfig.HOME_IMG_RES.setValues(BuildRes(kind) ?? '');

/** The two who cast a main skill, the one in front first. */
const casters: Readonly<Record<number, readonly number[]>> = {
  1: [1001, 1003],
  6: [1021, 1018],
  11: [1012, 1024],
  16: [1011, 1016],
  21: [1022, 1004],
};

export const SYDTHeDaoGetRoleBGList = (mainSkillId: number): readonly number[] => casters[mainSkillId] ?? [];
