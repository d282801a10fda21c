import { EItemType } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { atRole, champion } from '../equip/testing';
import { suited } from './testing';

const atGrids = (...taps: string[]) => atRole(suited, 'BtnGrids', ...taps);
const atLevelUp = (...taps: string[]) => atGrids('DestinyGridWindow Place1', 'Tips1 BtnUp', ...taps);

export const exhibits: Exhibits = {
  DESTINY_GRID: atGrids(),
  GridsNoneWorn: atRole(champion, 'BtnGrids', 'DestinyGridWindow Tabs TabItem2'),
  GridAttributes: atGrids('DestinyGridWindow Tabs TabItem2'),
  GridSuitFilter: atGrids('Filter Pill2'),
  GridsOfEmptyPlace: atGrids('Filter Pill2', 'Suits 2', 'DestinyGridWindow Place4'),
  GridsRecommended: atGrids('BtnRecommend'),
  DESTINY_GRID_EQUIP_TIPS: atGrids('DestinyGridWindow Place1'),
  GridsCompared: atGrids('Grids 0'),
  DESTINY_GRID_SUIT_TIPS: atGrids('DestinyGridWindow BtnSuit'),
  DESTINY_GRID_LEVEL_UP: atLevelUp(),
  GridAwakening: atLevelUp('DestinyGridLevelUpWindow Tabs TabItem2'),
  DESTINY_GRID_FAST_LEVEL_UP: atLevelUp('BtnFast'),
  DESTINY_GRID_LEVEL_UP_RESULT: atLevelUp('BtnFast', 'BtnConfirm'),
  GridsInBag: { prepare: suited, taps: ['Side_BAG', `TabItem${EItemType.DESTINY}`] },
};
