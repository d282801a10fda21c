import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { ECampType, EHomeSecretPointType as Kind, EHomeGodResonanceType as Leaf } from '#enums';
import { SPECIAL_EXPLORE_KINDS } from '../rules/exploring';

/** Passed; beside a passed point; beside a lit one; a camp's point, which shows from afar; hidden. */
export type SecretPointState = 'Active' | 'Lock_CanLook' | 'Can_Watch_Lock' | 'Spcial_Active' | 'Lock';

export function SYDT_CheckSecretPointActive(point: tpl.HomeSecretPlacePointTpl): SecretPointState {
  const map = dal.secretPlace.mapInfo;
  const isPassed = (id: number) => map.checkPointCheckState(id) || map.getPointTpl(id)?.pointType() === Kind.BORN;
  if (isPassed(point.pointId())) return 'Active';

  const neighbours = elements(point, 'connectPoint');
  const missing = neighbours.find(id => !map.getPointTpl(id));
  if (missing !== undefined) {
    console.error('empty point data::', missing);
    return 'Lock';
  }
  if (neighbours.some(isPassed)) return 'Lock_CanLook';
  if (neighbours.some(id => map.checkActivePoint(id))) return 'Can_Watch_Lock';
  return SPECIAL_EXPLORE_KINDS.includes(point.pointType()) ? 'Spcial_Active' : 'Lock';
}

const pointPictures: Partial<Record<Kind, string>> = {
  [Kind.EMPTY]: 'sydt_img_ts_02',
  [Kind.BORN]: 'sydt_img_ts_rukou',
  [Kind.GENERAL_EXPLORE]: 'sydt_img_ts_01',
  [Kind.RELIC]: 'sydt_img_ts_yiji',
  [Kind.CAVERN]: 'sydt_img_ts_dongku',
  [Kind.WZ_EXPLORE]: 'sydt_img_ts_zy1',
  [Kind.CHAN_EXPLORE]: 'sydt_img_ts_zy2',
  [Kind.DT_EXPLORE]: 'sydt_img_ts_zy3',
  [Kind.RU_EXPLORE]: 'sydt_img_ts_zy4',
  [Kind.XIAN_HUANG_EXPLORE]: 'sydt_img_ts_zy5',
};

export const SYDT_getSecreAreaPointRes = (kind: Kind, isVisible: boolean): string =>
  isVisible ? (pointPictures[kind] ?? '') : 'sydt_img_ts_03';

export const campWords: Partial<Record<ECampType, string>> = {
  [ECampType.WARRIOR]: 'wu',
  [ECampType.ZEN]: 'chan',
  [ECampType.TAOISM]: 'dao',
  [ECampType.CONFUCIANIST]: 'ru',
  [ECampType.FAIRY_EMPEROR]: 'xianhuang',
};

export function SYDT_getNomralRes(kind: Leaf, camp: ECampType, isActive: boolean): string {
  const word = campWords[camp] ?? '';
  switch (kind) {
    case Leaf.EMPTY_GRID:
      return 'sydt_icon_01';
    case Leaf.BASE_HP:
    case Leaf.HIGH_HP:
      return `sydt_icon_${isActive ? word : ''}02`;
    case Leaf.BASE_ATTACK:
    case Leaf.HIGH_ATTACK:
      return `sydt_icon_${isActive ? word : ''}03`;
    case Leaf.CAMP_RESTRAIN:
      return `sydt_icon_${word}${isActive ? '04' : '05'}`;
    case Leaf.ROLE_SKILL:
      return `sydt_icon_${word}01`;
    default:
      return '';
  }
}

/** The picture of a point on either map. */
export const pointPath = (name: string): string => name && PathConfig.FSS_SecretPoint.setValues(name);
