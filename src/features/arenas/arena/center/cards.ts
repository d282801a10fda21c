import { elements } from '#config/elements';
import { dal } from '#core/dal';
import { timestampMs, zeroTime } from '#core/time/serverTime';
import type { Picture } from '#engine';
import { EFightActivityType, ELegendArenaGradeType } from '#enums';
import type { Thing } from '#ui/items/icon';
import { isFunctionOpen } from '#ui/kit/nav';
import { GOD_FIGHT_FUNCTION } from '../../godFight/rules';
import { HONOR_FUNCTION, HONOR_OPENING_DAY } from '../../honorHouse/rules';
import { LEGEND_FUNCTION } from '../../legendArena/rules';
import { centerArt } from '../art';

export interface CardEntry {
  readonly type: EFightActivityType;
  readonly bg: () => Picture;
  /** A language key. */
  readonly title: string;
  readonly crossFlag: boolean;
  readonly redList: readonly string[];
  readonly functionId: number;
  readonly hotFlag?: boolean;
  readonly rewards?: () => readonly Thing[];
}

const areanItemsConfig: readonly CardEntry[] = [
  {
    type: EFightActivityType.WanXianZhengDao,
    bg: centerArt.jjzx_img_wxzd,
    title: 'arenaCenter.tournament',
    crossFlag: true,
    redList: ['godfight'],
    functionId: GOD_FIGHT_FUNCTION,
  },
  {
    type: EFightActivityType.ChuanQiLunJianFeng,
    bg: centerArt.jjzx_img_cqljf,
    title: 'arenaCenter.legend',
    crossFlag: false,
    redList: ['arenaLegend-mission', 'arenaLegend-free'],
    functionId: LEGEND_FUNCTION,
    rewards: () =>
      elements(dal.tploader.legendArenaGradeTpl.getLegendArenaGradeTpl(ELegendArenaGradeType.SUPERIOR), 'showReward'),
  },
  {
    type: EFightActivityType.LunJianFeng,
    bg: centerArt.jjzx_img_ljf,
    title: 'peak.title',
    crossFlag: false,
    redList: ['lunjianfeng'],
    functionId: 1023,
  },
  {
    type: EFightActivityType.HONOR_HOUSE,
    bg: centerArt.jjzx_img_rydt,
    title: 'honor.title',
    crossFlag: false,
    redList: ['honorHouse'],
    functionId: HONOR_FUNCTION,
  },
];

function hasHonorDayCome(): boolean {
  const day = dal.tploader.constantTpl.getConstantValue(HONOR_OPENING_DAY);
  return timestampMs() > zeroTime(dal.session.playerInfo?.openTime ?? 0, day - 1);
}

/** The legend arena shows what is to come; the others hide while they are closed. */
function isShown({ functionId }: CardEntry): boolean {
  if (functionId === LEGEND_FUNCTION) return true;
  return isFunctionOpen(functionId) && (functionId !== HONOR_FUNCTION || hasHonorDayCome());
}

export const shownCards = (): CardEntry[] => areanItemsConfig.filter(isShown);
