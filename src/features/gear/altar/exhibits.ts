import { EWindowType, EGuiZhenTanShowType as Tab } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { WindowKit } from '#ui/kit/WindowKit';

const on = (tab: Tab) => () => WindowKit.instance.OpenWindow(EWindowType.GUI_ZHEN_TAN, tab);

export const exhibits: Exhibits = {
  AltarWashing: { open: on(Tab.ROLE_WASH), taps: ['Entries 0'] },
  AltarRebirth: { open: on(Tab.ROLE_REBIRTH), taps: ['Entries 1'] },
  AltarDismissal: { open: on(Tab.ROLE_BINGJIE), taps: ['BtnKs'] },
  AltarEquipment: { open: on(Tab.EQUIP), taps: ['Entries 0', 'Entries 2'] },
  AltarGrids: { open: on(Tab.DESTINY_GRID), taps: ['Entries 0'] },
  AltarSuits: { open: on(Tab.DESTINY_GRID), taps: ['BtnShowSuit'] },
  DESTINY_GRID_FAST_SELECT: { open: on(Tab.DESTINY_GRID), taps: ['BtnFastSelect'] },
};
