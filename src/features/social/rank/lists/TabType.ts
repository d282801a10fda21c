import { ERankType } from '#enums';
import { checkRankFunctionOpenState } from '../Rank';
import { XianLingRank, XiuXingRank } from '../rankTexts';

/** The tabs of the window of all lists. */
export enum TabType {
  POWER = 'zhanli',
  XIU_XING = 'xiuxing',
  XIAN_LING = 'xianling',
  XIAN_LING_AMOUNT = 'xianlingshuliang',
}

export const openProgressLists = (): ERankType[] => XiuXingRank.filter(checkRankFunctionOpenState);

function listsOfTab(tab: TabType): readonly ERankType[] {
  if (tab === TabType.XIU_XING) return openProgressLists();
  if (tab === TabType.XIAN_LING) return XianLingRank;
  return [tab === TabType.POWER ? ERankType.POWER : ERankType.ROLES];
}

export const dotsOfTab = (tab: TabType): string[] => listsOfTab(tab).map(type => `xianyuanbang-${type}`);
