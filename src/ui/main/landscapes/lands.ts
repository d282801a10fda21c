import { EFunctionOpenId as Func, EXiuXingType as Unit } from '#enums';
import type { DoorType } from '../art/doors';

/** A door, and the place of its foot from the middle of its land. */
export interface Site {
  readonly type: DoorType;
  readonly x: number;
  readonly y: number;
  readonly scale?: number;
  /** The function that opens it; 0 is always open. */
  readonly functionId: number;
  readonly redKeys?: readonly string[];
}

export interface Land {
  readonly width: number;
  /**
   * From the farthest to the nearest. The outermost ones stand so far out that no side column covers half of them before
   * the land is dragged.
   */
  readonly sites: readonly Site[];
  /** Between sites by their indexes, the farther one first. */
  readonly ways: readonly (readonly [from: number, to: number])[];
  /** The colour of what floats in the air. */
  readonly motes: number;
}

export const LAND_HEIGHT = 1600;

// biome-ignore format: one door a line reads better
const dwelling: Land = {
  width: 1440,
  motes: 0xffc4d0,
  sites: [
    { type: Unit.ZONG_MEN, x: -104, y: 262, functionId: Func.GUILD, redKeys: ['factionMadal'] },
    { type: Unit.XIAN_YUAN_BANG, x: -460, y: 150, functionId: Func.RANKS, redKeys: ['xianyuanbang'] },
    { type: Unit.PO_JING_TAI, x: 118, y: 146, functionId: Func.ROLE_UP_QUALITY, redKeys: ['roleUpQuality'] },
    { type: Unit.CHUANG_DAO_PING, x: 450, y: -110, functionId: Func.PREACH_AREA, redKeys: ['preachArea'] },
    { type: Unit.ZHAO_MU, x: -30, y: -140, scale: 1.2, functionId: Func.RECRUIT, redKeys: ['recruit'] },
    { type: Unit.WANG_BAO_GE, x: -450, y: -190, functionId: Func.SHOP },
    { type: Unit.GUI_ZHEN_TANG, x: 190, y: -390, functionId: Func.ALTAR },
    { type: Unit.SHUI_YUE_DONG_TIAN, x: -176, y: -380, functionId: Func.HOME, redKeys: ['shuiyuedongtian', 'homeSecret'] },
  ],
  ways: [[0, 1], [0, 2], [2, 3], [4, 5], [4, 6]],
};

// biome-ignore format: one door a line reads better
const cultivation: Land = {
  width: 1440,
  motes: 0xe6d4ff,
  sites: [
    { type: Unit.BU_ZHOU, x: -84, y: 226, scale: 1.2, functionId: Func.CLIMB, redKeys: ['climb'] },
    { type: Unit.ENDLESS_TOWER, x: 460, y: 200, functionId: Func.ENDLESS_TOWER },
    { type: Unit.XUAN_YUAN, x: 116, y: 50, functionId: Func.XUAN_YUAN, redKeys: ['xuanyuan'] },
    { type: Unit.JI_YUAN_SHI_KONG, x: -460, y: 20, functionId: Func.ERA, redKeys: ['redPointEra'] },
    { type: Unit.JI_YUAN_XUAN_SHANG, x: -120, y: -130, functionId: Func.ADVENTURE_NEWS, redKeys: ['adventureNews'] },
    { type: Unit.KAI_TUO_HONG_HUANG, x: 450, y: -230, functionId: Func.RECLAIM, redKeys: ['openRecalim'] },
    { type: Unit.SHANG_GU_RU_QING, x: 136, y: -330, functionId: Func.MYSTICAL, redKeys: ['equipBoss'] },
    { type: Unit.GUI_XU, x: -190, y: -374, functionId: Func.RETURN_RUINS, redKeys: ['returnRuins'] },
  ],
  ways: [[1, 2], [0, 3], [2, 4], [2, 5], [6, 7]],
};

// biome-ignore format: one door a line reads better
const contest: Land = {
  width: 880,
  motes: 0xffb060,
  sites: [
    { type: Unit.LUN_JIAN_FENG, x: -56, y: 204, scale: 1.3, functionId: Func.ARENA, redKeys: ['lunjianfeng', 'arenaLegend', 'honorHouse', 'godfight'] },
    { type: Unit.HEAVENEARTH, x: 118, y: -50, functionId: Func.SEATS },
    { type: Unit.TIAN_DI_LEI_TAI, x: -112, y: -220, scale: 1.1, functionId: Func.TIAN_DI_LEI_TAI },
    { type: Unit.ZHAN_YAO_TAI, x: 150, y: -384, scale: 1.1, functionId: Func.DEMON_BOSS, redKeys: ['demonBoss'] },
  ],
  ways: [[1, 2], [2, 3]],
};

export const lands = { dwelling, cultivation, contest };

export type LandName = keyof typeof lands;
