import { Configure } from '#core/settings/Configure';
import { SystemFunctionIdDefine as System, EMenuFrameTabType as Tab } from '#enums';
import { functionOfRoad } from '#ui/kit/nav/functions';

export interface TabConfig {
  readonly tabType: Tab;
  /** The function that unlocks it. */
  readonly systemId: System;
  readonly name: string;
  readonly normalIcon: string;
  readonly selectedIcon: string;
  readonly badgeCustomKey: readonly string[];
  /** The panel: its bundle first, the name of its prefab last. */
  readonly contentPrePath?: string;
  readonly scriptsBundle?: string;
  /** A tap goes to the frame, which decides what it shows. */
  readonly onlyClick?: boolean;
  readonly isHide?: boolean;
}

/** Captions and pictures are numbered like the tabs. */
const tab = (tabType: Tab, settings: Partial<TabConfig>): TabConfig => ({
  tabType,
  systemId: System.NONE,
  name: `menu_tab_${tabType}`,
  normalIcon: `main_btn${tabType}_1`,
  selectedIcon: `main_btn${tabType}_2`,
  badgeCustomKey: [],
  ...settings,
});

/** The tabs of the running edition, from left to right. */
export const MenuFrameTabConfigList = (): readonly TabConfig[] => [
  tab(Tab.DONG_TIAN, {
    systemId: System.DONG_TIAN,
    badgeCustomKey: ['preachArea', 'recruit', 'roleUpQuality', 'xianyuanbang', 'shuiyuedongtian', 'homeSecret'],
    contentPrePath: 'DongTian/Prefabs/DongTianWindow',
  }),
  tab(Tab.FACTION, {
    systemId: System.FACTION,
    badgeCustomKey: ['exerciseLand', 'factionMadal', 'xianZuBiYou'],
    contentPrePath: 'Faction/Prefabs/FactionWindow',
    onlyClick: true,
  }),
  tab(Tab.XIU_XING, {
    systemId: System.XIU_XING,
    badgeCustomKey: ['adventureNews', 'climb', 'equipBoss'],
    contentPrePath: 'XiuXing/Prefabs/XiuXingWindow',
  }),
  tab(Tab.ENDLESS_TOWER, {
    contentPrePath: 'EndlessTower/Prefabs/EndlessTowerWindow',
    isHide: !Configure.isEndlessTowerModel,
  }),
  tab(Tab.LI_LIAN, {
    systemId: functionOfRoad(),
    badgeCustomKey: ['fateTravel'],
    contentPrePath: 'LiLian/Prefabs/LiLianWindow',
  }),
  tab(Tab.LUN_JIAN, {
    systemId: System.LUN_JIAN,
    badgeCustomKey: ['lunjianfeng', 'arenaLegend', 'honorHouse', 'demonBoss'],
    contentPrePath: 'LunJianWindow/Prefabs/LunJianWindow',
  }),
  tab(Tab.MINI_GAMES, { badgeCustomKey: ['miniGame'], onlyClick: true, isHide: !Configure.enableMiniGame }),
  tab(Tab.ROLE, { badgeCustomKey: ['role'], contentPrePath: 'Role/Prefabs/RoleWindow' }),
  tab(Tab.CHAT, {
    badgeCustomKey: ['redPointChat'],
    contentPrePath: 'NewChat/Prefabs/ChatWindow',
    scriptsBundle: 'NewChatScripts',
  }),
];

/** Where the player stands after the login. */
export const firstTab = (): Tab => (Configure.isEndlessTowerModel ? Tab.ENDLESS_TOWER : Tab.LI_LIAN);
