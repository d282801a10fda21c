import type { IconEffectInfo, ItemIconParamsInfo } from '#config/values';
import { BundleDefine } from '#core/assets/BundleDefine';
import type { Picture } from '#engine';
import { EGeniusType, EQualityType } from '#enums';
import { art } from './art';
import { tileOf } from './records';

// Frames and lights round icons.

/** The mark of a choice, 124 wide where the icon is 112. */
export const chosenMark = (record: ItemIconParamsInfo): Picture => art.chosen(...tileOf(record));

const frame = (name: string, animation: string): IconEffectInfo => ({
  bundle: BundleDefine.RES_BUNDLE,
  path: `spine/ui/common/${name}`,
  animation,
});

/** Flashes once round something that was just gained. */
export const gainedEffect: IconEffectInfo = { ...frame('icon_effect', 'huode'), isloop: false };

/** Shines round a reward of a high grade, and not at all round a plain one. */
export const shineOf = ({ localQuality }: ItemIconParamsInfo): IconEffectInfo =>
  frame('gaojijianglikuang', localQuality >= EQualityType.ZHUHUN ? `pinzhi_${localQuality}` : '');

/** From the third quality on. */
const EQUIP_COLORS = ['blue', 'purple', 'purple', 'yellow', 'yellow', 'red', 'red', 'white'];

/** The finest equipment always shines, the rest once it is fully hardened. */
export function equipFrame(quality: EQualityType, isLevelFull: boolean): IconEffectInfo | undefined {
  if (quality >= EQualityType.YUPU) return frame('ui_pinzhikuang_white', 'white');
  const color = EQUIP_COLORS[quality - EQualityType.NINGQI];
  return isLevelFull && color ? frame(`ui_pinzhikuang_${color}`, color) : undefined;
}

/** From the fourth quality on. */
const ROLE_COLORS = ['purple', 'purple2', 'yellow', 'yellow2', 'red', 'red2', 'white', 'white2'];

/** Gifted roles shine early, the others only in the last realm. */
export function roleFrame(quality: EQualityType, genius = EGeniusType.NONE): IconEffectInfo | undefined {
  if (genius >= EGeniusType.CHAO_JIA && quality >= EQualityType.ZHUHUN) {
    return frame('Role_kuang', ROLE_COLORS[Math.min(quality - EQualityType.ZHUHUN, ROLE_COLORS.length - 1)]);
  }
  return quality >= EQualityType.GUIYI ? frame('Role_kuang', 'white') : undefined;
}
